/*
 * Follows a player of the TapTap channel from the agreement and the SDK login through the
 * real-name form into the game, then back out and to a logout. The tests form one continuous
 * session on a shared client, so they work only in this order.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { platform } from '#engine'
import { TipMgr } from '#managers/TipMgr.ts'
import { Global } from '#src/Global.ts'
import { settings } from '#src/settings.ts'
import { GameTool } from '#utils/GameTool.ts'
import { client } from '../client.ts'
import { game } from '../launch.ts'
import { LiveServer } from '../server/live.ts'
import { enter, inGame, offersServer, sees, start } from './login.ts'
import { PhoneSdk } from './PhoneSdk.ts'

const WINDOW = 'prefab/login/TapLogin'
const server = new LiveServer()
let phone: PhoneSdk
const toast = vi.spyOn(TipMgr, 'showTip')

/** Opens the login window, which a press of start does. */
async function open(): Promise<void> {
  start()
  await client.loaded()
  await game.pass(0.5)
}

beforeAll(async () => {
  await server.start()
  vi.spyOn(console, 'log').mockReturnValue()
  settings.developmentHosts = []
  phone = new PhoneSdk({ getplatformName: 'taptap' }, { login: () => ['loginServer', 'T1,张三'] })
  game.launch(server)
  client.tap('Canvas/authority/btn_denglu_tybjr')
  await game.pass(6)
})
afterAll(() => server.stop())

test('the SDK is asked once the player has agreed, and as often as it stays silent', async () => {
  await open()
  client.tap(`${WINDOW}:btn`)
  // Without the agreement, a press on the login button only brings up a tip, and the SDK is not
  // called.
  expect([phone.called('login'), toast.mock.lastCall]).toEqual([[], ['请先阅读并同意相关协议']])
  client.tap(`${WINDOW}:btn1`)
  phone.manners = { login: { times: 0 } }
  client.tap(`${WINDOW}:btn`)
  await game.pass(3)

  // The window opened anew has forgotten the tick, so btn1 is tapped again before the login.
  await open()
  client.tap(`${WINDOW}:btn1`)
  phone.manners = { login: { times: 2, after: 300 } }
  client.tap(`${WINDOW}:btn`)
  await game.until(() => expect(sees('pop/realname')).toBe(true))
  // The SDK answers twice, after 300 and 600 milliseconds, but the user is set once.
  expect([Global.playerId, Global.playerName, phone.called('setUser')]).toEqual(['T1', '张三', ['T1']])
})

test('the main screen waits for the game server', async () => {
  client.type('Canvas/pop/realname/editbox1/EditBox', '张三')
  client.type('Canvas/pop/realname/editbox2/EditBox', '11010519491231002X')
  client.tap('Canvas/pop/realname/btn_common_yellow')
  await offersServer()
  await game.pass(3)
  // The login alone does not open the main screen; that takes the entry into a chosen server.
  expect([Global.isLogin, inGame()]).toEqual([true, false])
  await enter()
})

test('back from the game the same account goes on at once, and a logout starts the client anew', async () => {
  phone.calls.length = 0
  GameTool.changeServer()
  await game.pass(5)
  await enter()
  const restart = vi.spyOn(platform, 'restart').mockReturnValue()
  Global.platform?.loginout()
  // The pattern matches login as well as loginout, so this also proves that the return to the game
  // asked for no new login.
  expect(phone.calls.filter(call => /^log/.test(call))).toEqual(['loginout'])
  expect(restart).toHaveBeenCalledOnce()
})
