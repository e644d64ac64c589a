/*
 * Tests the `game` harness itself: that it changes and reloads players, spots differences between
 * client and server, breaks requests on demand and moves the clock. Each test logs in first, which
 * gives it a new server and device. Requests travel only while the test waits, so it can still
 * change the server after sending one.
 */
import { expect, test, vi } from 'vitest'
import { Http } from '#koru/net/Http.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import { client } from './client.ts'
import { game } from './game.ts'

const user = UserModel.instance
const GOLD = 'Canvas/MainUI/topright/gold'

test('a prepared player sees what the server changes, and finds it again after a reload', async () => {
  await game.login({ items: { 4: 777 } }, { main: true })
  expect(client.read(GOLD)).toBe('777')
  await game.edit({ items: { 4: 5 } })
  expect(client.read(GOLD)).toBe('5')
  await game.reload()
  expect(client.read(GOLD)).toBe('5')
  game.expectInSync()
  await game.switchTo('other', { grown: true })
  expect(client.read(GOLD)).not.toBe('5')
  game.expectInSync()
})

test('the comparison finds what only the client changed, in the player and in a kept reply', async () => {
  await game.login()
  ChaosLabyrinthModel.rqstData()
  await game.settle()
  game.expectInSync()
  ChaosLabyrinthModel.rspdData!.dualNum++
  expect(game.expectInSync).toThrow()
  // The reload drops the altered reply, so the next failure can only come from the item count.
  await game.reload()
  expect(ChaosLabyrinthModel.rspdData).toBeUndefined()
  user.info.itemNumMap[3] = 1
  expect(game.expectInSync).toThrow()
})

test.each(['drop', 'lose'] as const)('%s: the client asks again by itself', async fault => {
  await game.login({ guides: 'all' })
  const answered = vi.fn()
  game.server[fault](10401)
  Http.send(10401, { num: 3 }, answered)
  await game.pass(2)
  // Two seconds are less than the three after which the client repeats, so nothing is answered
  // yet; only the lost reply has left its change on the server.
  expect([answered.mock.calls.length, game.player.info.baseInfo.guideNum]).toEqual([0, fault === 'lose' ? 3 : 0])
  await game.pass(2)
  // A fault hits one request only, so the repeat gets through. The link records both, even the
  // dropped one.
  expect([answered.mock.calls.length, game.server.asked(10401).length]).toEqual([1, 2])
  game.expectInSync()
})

test('a refused request changes nothing, and a held one waits', async () => {
  await game.login({ guides: 'all' })
  game.server.refuse(10401, 99, '不行')
  await expect(game.ask(10401, { num: 3 })).rejects.toThrow('不行')
  expect(client.sees('不行')).toBe(true)
  const release = game.server.hold(10401)
  Http.send(10401, { num: 3 })
  // The request must be sent before the release, which throws otherwise.
  await game.pass(1)
  expect(user.info.baseInfo.guideNum).toBe(0)
  release()
  await game.settle()
  expect(user.info.baseInfo.guideNum).toBe(3)
})

test('both clocks move together, and the push channel is open on the main screen', async () => {
  await game.login({ level: 30 }, { main: true })
  await game.skipTo(game.now + DAY_MS)
  expect(game.server.asked(10809)).toHaveLength(2)
  await game.pass(1)
  ChatMgr.send(12702, { content: '你好' })
  await game.settle()
  expect(ChatMgr.chats[1]?.at(-1)).toMatchObject({ content: '你好' })
})

test('what a callback throws, and a patch that nobody takes, are warnings', async () => {
  await game.login()
  Http.send(13712, {}, () => {
    throw new Error('oops')
  })
  await game.edit(({ replies }) => Object.assign(replies, { 19998: { count: 1 } }))
  // Taking the warnings keeps the check after each test from failing. The link warns of the patch
  // before it hands over the reply whose callback throws.
  expect(game.takeWarnings().join()).toMatch(/19998.*oops/s)
})
