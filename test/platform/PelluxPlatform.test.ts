/*
 * Takes the Pellux channel through a silent SDK, role reports, payment locks, a failing gateway
 * and a logout. All tests use one client and one simulated SDK, so each begins where the one
 * before ended; only the recorded calls and tips are cleared in between.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { platform } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { settings } from '#src/settings.ts'
import { GameTool } from '#utils/GameTool.ts'
import { game } from '../launch.ts'
import { LiveServer } from '../server/live.ts'
import { close, enter, inGame, offersServer, sees, start } from './login.ts'
import { PhoneSdk } from './PhoneSdk.ts'

const server = new LiveServer()
let phone: PhoneSdk
const toast = vi.spyOn(TipMgr, 'showTip')

beforeAll(async () => {
  await server.start()
  vi.spyOn(console, 'log').mockReturnValue()
  settings.developmentHosts = []
  phone = new PhoneSdk({ getplatformName: 'pellux' }, { startInit: () => ['loginServer', 'P1,1,SIGNED'] })
  // With no answer during the launch, the first test starts without an account.
  phone.manners = { startInit: { times: 0 } }
  game.launch(server)
  await game.pass(6)
})
afterAll(() => server.stop())
beforeEach(() => {
  phone.calls.length = 0
  toast.mockClear()
})

test('an SDK that did not answer is asked again by the next start, and its account then comes in', async () => {
  start()
  await game.pass(3)
  phone.manners = { startInit: { times: 2, after: 300 } }
  start()
  await offersServer()
  await enter()
  // Calls made during the launch were cleared, so these two belong to the two presses of start.
  // The doubled answer to the second one does no harm.
  expect(phone.called('startInit')).toHaveLength(2)
  expect(Global.openId).toBe('halvik_P1')
})

test('the role is reported from its second login on, which asks no gateway', async () => {
  expect(phone.called('setRoleInfo')).toEqual([])
  GameTool.changeServer()
  await game.pass(5)
  await enter()
  const { uId: id, userName: name, userLv: lv, gold } = UserModel.instance
  const { id: sid, name: sname } = Global.platform?.curserver ?? {}
  // Comparing the JSON text also fixes the order of the keys and whether a value is a number or a
  // text.
  expect(phone.called('setRoleInfo')).toEqual([JSON.stringify({ sid, sname, id, name, lv, gold })])
})

test('a product stays locked until the SDK has said how its payment ended', async () => {
  // Returns how many payments have reached the SDK so far, so an unchanged number means that this
  // order was held back. Every order is for product 1.
  const pay = async (orderId: string) => {
    Global.platform?.pay(1, orderId)
    await game.pass(0.3)
    return phone.called('pay').length
  }
  expect([await pay('o1'), await pay('o2')]).toEqual([1, 1])
  expect(toast).toHaveBeenCalledWith(DBMgr.getLang(1740))
  // Result 1 keeps the product locked and the count at 1. Result 2 frees it, so o4 makes 2; result
  // 0 frees it too, with a tip, so o5 makes 3.
  phone.say('payCallBack', 'o1,1')
  expect(await pay('o3')).toBe(1)
  phone.say('payCallBack', 'o1,2')
  expect(await pay('o4')).toBe(2)
  phone.say('payCallBack', 'o4,0')
  expect(toast).toHaveBeenLastCalledWith(DBMgr.getLang(1734))
  expect(await pay('o5')).toBe(3)
})

test('a lost gateway shows, and an ended account goes back to it', async () => {
  GameTool.changeServer(true)
  await game.pass(5)
  server.fault = 503
  start()
  await game.until(() => expect(sees('cntloading')).toBe(true))
  server.fault = undefined
  await game.pass(4)
  await offersServer()
  expect([Http.url, sees('cntloading')]).toEqual([Http.gateway, false])
  const ended = Global.platform?.gatewaydata
  // Spoiling the key on the client is enough to make the gateway treat the account as logged out.
  if (ended) ended.gameSessionKey = 'ended'
  await game.pass(3)
  await close(UIEnums.NOTICE)
  start()
  // The old object was changed in place, so the wait compares objects, not keys: it ends when a
  // whole new answer from the gateway has arrived.
  await game.until(() => expect([undefined, ended]).not.toContain(Global.platform?.gatewaydata))
  await game.pass(3)
  await enter()
  expect(inGame()).toBe(true)
})

test('a logout starts the client anew', () => {
  // Without the mock, the logout would really restart the client under the test.
  const restart = vi.spyOn(platform, 'restart').mockReturnValue()
  Global.platform?.loginout()
  phone.say('onLogoutSuccess')
  expect([phone.called('loginout').length, restart.mock.calls.length]).toEqual([1, 1])
})
