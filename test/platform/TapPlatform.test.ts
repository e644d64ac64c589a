import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { Global } from '../../src/Global.ts'
import { Http } from '../../src/koru/net/Http.ts'
import { TipMgr } from '../../src/managers/TipMgr.ts'
import { settings } from '../../src/settings.ts'
import { GameTool } from '../../src/utils/GameTool.ts'
import { client } from '../client.ts'
import { game } from '../launch.ts'
import { Phone } from '../phone.ts'
import { LiveServer } from '../server/live.ts'
import { enter, inGame, offersServer, sees, start } from './login.ts'

const WINDOW = 'prefab/login/TapLogin'
const server = new LiveServer()
const account = { name: 'T1,张三' }
let phone: Phone
const toast = vi.spyOn(TipMgr, 'showTip')

/** The login window that a press of start opens. */
async function open(): Promise<void> {
  start()
  await client.loaded()
  await game.pass(0.5)
}

/** Agrees there, and says who he is. */
async function logIn(): Promise<void> {
  client.tap(`${WINDOW}:btn1`)
  client.tap(`${WINDOW}:btn`)
  await game.until(() => expect(sees('pop/realname')).toBe(true))
  client.type('Canvas/pop/realname/editbox1/EditBox', '张三')
  client.type('Canvas/pop/realname/editbox2/EditBox', '11010519491231002X')
  client.tap('Canvas/pop/realname/btn_common_yellow')
  await offersServer()
  await game.pass(3)
}

beforeAll(async () => {
  await server.start()
  vi.spyOn(console, 'log').mockReturnValue()
  settings.developmentHosts = []
  Global.isNative = true
  phone = new Phone({ getplatformName: 'taptap' }, { login: () => ['loginServer', account.name] })
  game.launch(server)
  client.tap('Canvas/authority/btn_denglu_tybjr')
  await game.pass(6)
})
afterAll(() => server.stop())
beforeEach(() => {
  phone.calls.length = 0
  toast.mockClear()
})

test('the SDK is asked once the player has agreed, and the main screen waits for the game server', async () => {
  await open()
  client.tap(`${WINDOW}:btn`)
  expect([phone.called('login'), toast.mock.lastCall]).toEqual([[], ['请先阅读并同意相关协议']])
  await logIn()
  expect([Global.isLogin, inGame(), Global.playerId, Global.playerName]).toEqual([true, false, 'T1', '张三'])
  await enter()
  expect(phone.called('setUser')).toEqual(['T1'])
})

test('back from the game the same account goes on, and after a logout another one', async () => {
  GameTool.changeServer()
  await game.pass(5)
  await enter()
  expect(Global.openId).toBe('taptap_T1')
  account.name = 'T2,李四'
  Global.platform?.loginout()
  expect([inGame(), phone.called('loginout').length]).toEqual([false, 1])
  await game.pass(5)
  await open()
  await logIn()
  expect([Global.openId, Http.url]).toEqual(['taptap_T2', Http.gateway])
  await enter()
})
