/*
 * Drives the local channel against a live server: login at the gateway, choice of a server, login
 * there, test accounts from the address, and payment. The first three tests share one channel and
 * build on its session and server list, so their order matters. Requests are judged by what the
 * server has seen, results by the global login state and the tips shown.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { platform } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { LocalPlatform } from '#platform/LocalPlatform.ts'
import { servers } from '#server/features/servers.ts'
import { Global } from '#src/Global.ts'
import { readLaunch } from '#src/launch.ts'
import { LiveServer } from '../server/live.ts'
import { until } from '../until.ts'

const server = new LiveServer()
const toast = vi.spyOn(TipMgr, 'showTip').mockReturnValue()
let channel: LocalPlatform

beforeAll(async () => {
  await server.start()
  // The launch address carries the player id, so it is set before readLaunch runs, and the channel
  // is made last.
  Object.assign(platform, { launchAddress: `http://${server.host}/?playerId=li` })
  readLaunch()
  channel = new LocalPlatform()
})
afterAll(() => server.stop())

const logins = () => server.seen.map(({ url }) => decodeURIComponent(url)).filter(url => url.includes('"id":10001'))

async function logIn(): Promise<void> {
  channel.login()
  await until(() => expect(channel.gatewaydata && channel.servers).toBeTruthy())
  // Takes the place of the player's choice in the server window.
  channel.curserver = Object.values(channel.servers?.serverMap ?? {})[0]
}

test('the first tap logs in at the gateway, the second one at the chosen server', async () => {
  await until(() => expect(Object.keys(channel.notices?.noticeMap ?? {})).not.toHaveLength(0))
  channel.login()
  await until(() => expect(channel.servers).toBeTruthy())
  expect(channel.serverInfo.uId).toBe(1)
  channel.login()
  expect(logins()).toHaveLength(1)

  await logIn()
  channel.login()
  await until(() => expect(Global.isLogin).toBe(true))
  expect(UserModel.instance.userSeverId).toBe(1)
  expect(Http.url).toBe(`http://${server.host}/s1/api/`)
})

test('a server that takes nobody says why, and another one can be chosen', async () => {
  Global.isLogin = false
  const [first, second] = Object.values(channel.servers?.serverMap ?? {})
  // Status 3 makes the first server refuse the login with the maintenance tip. The second one is
  // not touched and can still be entered.
  const state = vi.spyOn(servers[0]!, 'status', 'get').mockReturnValue(3)
  channel.curserver = first
  channel.login()
  await until(() => expect(toast).toHaveBeenLastCalledWith('服务器正在维护'))
  state.mockRestore()
  expect(Global.isLogin).toBe(false)
  channel.curserver = second
  channel.login()
  await until(() => expect(Global.isLogin).toBe(true))
})

test('who logged in elsewhere meanwhile is back with two taps', async () => {
  Global.isLogin = false
  // A second channel with the same player logs in at the gateway, which ends the session that the
  // first channel still holds.
  const elsewhere = new LocalPlatform()
  elsewhere.loginGateway()
  await until(() => expect(elsewhere.gatewaydata).toBeTruthy())
  const ended = channel.gatewaydata?.gameSessionKey
  channel.login()
  // Waits for a key that is neither missing nor the old one; only then can the second tap log in
  // at the server.
  await until(() => expect([undefined, ended]).not.toContain(channel.gatewaydata?.gameSessionKey))
  channel.login()
  await until(() => expect(Global.isLogin).toBe(true))
})

test.each([
  ['?testid=1001234', '"loginType":"gm","code":"1001234","sId":100}'],
  ['?testid=1001234&logintype=ops', '"loginType":"ops","code":"1001234","sId":100}'],
])('a test account from %s logs in with one tap', async (query, expected) => {
  readLaunch(`http://${server.host}/${query}`)
  // The server still remembers the logins of earlier tests, so only the one added after this point
  // counts.
  const { length } = logins()
  new LocalPlatform().login()
  await until(() => expect(logins()).toHaveLength(length + 1))
  expect(logins().at(-1)).toContain(expected)
})

test('who has too few vouchers hears that there is no other way to pay', () => {
  channel.pay()
  expect(toast).toHaveBeenLastCalledWith(expect.stringContaining('代金符不足'))
})
