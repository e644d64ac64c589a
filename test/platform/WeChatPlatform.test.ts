/*
 * Runs the game against a mocked `wx` host and a local server, from login to the main screen, back
 * to the start scene, and through an update. One launch serves all the tests, so they depend on
 * their order: login calls and update handlers pile up in the mocks and are picked by index. The
 * tests play the host's part by calling back what the game has handed over.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { platform } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { launchMiniGame, type MiniGame } from '#platform/MiniGame.ts'
import { WeChatPlatform } from '#platform/WeChatPlatform.ts'
import { Global } from '#src/Global.ts'
import { GameTool } from '#utils/GameTool.ts'
import { client } from '../client.ts'
import { game } from '../launch.ts'
import { LiveServer } from '../server/live.ts'
import { enter, offersServer, start } from './login.ts'

const server = new LiveServer()
const updates = { onCheckForUpdate: vi.fn(), onUpdateReady: vi.fn(), onUpdateFailed: vi.fn(), applyUpdate: vi.fn() }
const host = {
  setKeepScreenOn: vi.fn(),
  showShareMenu: vi.fn(),
  onShareAppMessage: vi.fn(),
  onMemoryWarning: vi.fn(),
  triggerGC: vi.fn(),
  // The same object each time, so handlers that the game registers can be fetched from these
  // mocks.
  getUpdateManager: () => updates,
  showModal: vi.fn(),
  login: vi.fn<MiniGame['login']>(),
}
/**
 * Counts logins from 0 across the tests. If that login was not requested, nothing happens, and a
 * later expectation has to fail.
 */
const answer = (call: number, errMsg: string, code = '') => host.login.mock.calls[call]?.[0].success({ errMsg, code })

beforeAll(async () => {
  await server.start()
  vi.spyOn(console, 'log').mockReturnValue()
  // Has to precede the launch, so that the host is there when the game starts.
  Reflect.set(globalThis, 'wx', host)
  game.launch(server)
  await game.pass(6)
})
afterAll(() => server.stop())

test('the host gives a code for each login, which nobody gets to read or keep', async () => {
  start()
  answer(0, 'login:fail')
  await game.pass(3)
  start()
  await game.pass(3)
  start()
  // too late, and then twice
  answer(1, 'login:ok', 'CODE1')
  answer(2, 'login:ok', 'CODE2')
  answer(2, 'login:ok', 'CODE2')
  await offersServer()
  // The pattern fits both codes, so a request for the late CODE1 or the repeated CODE2 would make
  // it two.
  expect(server.seen.filter(({ url }) => /CODE/.test(url))).toHaveLength(1)
  expect(client.texts().join()).not.toContain('(CODE')
  await game.pass(3)
  await enter()
  expect(platform.storage.get(Global.xieyikey)).toBe(Global.openId)
})

test('back from the game the gateway is asked anew, at its own address', async () => {
  GameTool.changeServer()
  await game.pass(5)
  start()
  // The fourth login: the first test has used up calls 0 to 2.
  answer(3, 'login:ok', 'CODE2')
  await game.until(() => expect(Http.url).toBe(Http.gateway))
  await game.until(() => expect(Global.isLogin).toBe(true))
  await game.pass(3)
  await enter()
})

test('a new version is taken as soon as it is there, and the player hears when that can not be', () => {
  updates.onCheckForUpdate.mock.calls[0]?.[0]({ hasUpdate: true })
  updates.onUpdateReady.mock.calls[0]?.[0]()
  expect(updates.applyUpdate).toHaveBeenCalledOnce()
  updates.onUpdateFailed.mock.calls[0]?.[0]()
  expect(host.showModal).toHaveBeenLastCalledWith(expect.objectContaining({ title: '已经有新版本喽~' }))
  // The copy shares the `showModal` mock, so its last call is now the one for a host without an
  // update manager.
  launchMiniGame({ ...host, getUpdateManager: undefined })
  new WeChatPlatform()
  expect(host.showModal).toHaveBeenLastCalledWith(expect.objectContaining({ title: '溫馨提示' }))
})
