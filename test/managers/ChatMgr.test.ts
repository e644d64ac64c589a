/*
 * Plays two players against a local chat server: the client under test speaks through ChatMgr and
 * Http, while a friend uses a bare WebSocket and can send whatever a test likes. The answers come
 * back over the network, so most checks wait with until, and the faked timers are moved by hand to
 * cover flood limits and reconnect waits. Server, friend, session and chat history are shared, and
 * the tests depend on their order: the restart test still expects the private line 在吗 from the
 * first one.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { requestFrame } from '#koru/net/protocol.ts'
import { flog } from '#koru/utils/flog.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { LoginSnapshot } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { connectChat } from '#modules/mainui/chat.ts'
import { LiveServer } from '../server/live.ts'
import { useTables } from '../tables.ts'
import { until } from '../until.ts'

useTables()
/**
 * The folder outlives a stop and start of the server and goes only in afterAll, so the restart
 * test can find what was said before.
 */
const folder = mkdtempSync(join(tmpdir(), 'chat-'))
const server = new LiveServer({ folder })
const tip = vi.spyOn(TipMgr, 'showTip').mockReturnValue()
const log = vi.spyOn(flog, 'log')
/**
 * Channel 1 as pairs of name and formatted text. It gives undefined until that channel exists, so
 * waiting for an empty array proves that the channel has been set up, not just that nobody has
 * spoken.
 */
const world = () => ChatMgr.chats[1]?.map(line => [line.name, ChatMgr.format(line)])
let friend: Awaited<ReturnType<typeof connect>>

/**
 * Logs in twice: the gateway turns the code into an openId and a key, then the game server takes
 * the openId. Http.session is left at the gateway's key, so the caller has to put the right one in
 * place afterwards.
 */
async function enter(code: string): Promise<LoginSnapshot> {
  Object.assign(Http, { gateway: `http://${server.host}/gate/api/`, url: `http://${server.host}/s1/api/` })
  const account = await new Promise<{ openId: string; gameSessionKey: string }>(done =>
    Http.sendGateway(10001, { loginType: 'local', code }, done),
  )
  Http.session = account.gameSessionKey
  return new Promise(done => Http.send(10001, { loginType: 'local', code: account.openId, sId: 1 }, done))
}

/** Another player, whose client may send whatever it likes. */
async function connect(code: string) {
  // enter overwrites the one shared Http.session. Without putting the old value back, later
  // requests of the player under test would go out with the friend's key.
  const { session } = Http
  const { uId, gameSessionKey } = await enter(code)
  Http.session = session
  const socket = new WebSocket(`ws://${server.host}/s1/`)
  await new Promise(done => socket.once('open', done))
  const heard: unknown[] = []
  socket.on('message', frame => heard.push(JSON.parse(String(frame))))
  // The friend's own key is written into each frame, because Http.session belongs to the player
  // under test.
  const send = (id: number, data: object) => socket.send(requestFrame({ msgHead: { id, gameSessionKey }, data }))
  return { uId, heard, send }
}

beforeAll(async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'] })
  await server.start()
  friend = await connect('friend')
  // The login data and the game server's key have to be in place before connectChat, which opens
  // the connection under this player's name.
  UserModel.instance.logindata = await enter('me')
  Http.session = UserModel.instance.logindata.gameSessionKey
  connectChat()
  await until(() => expect(world()).toEqual([]))
})
afterAll(async () => {
  await server.stop()
  rmSync(folder, { recursive: true, force: true })
})
// This forgets recorded calls only; showTip stays silenced, and the call counts of each test start
// from zero.
afterEach(() => vi.clearAllMocks())

test('lines of others arrive under their own names and as plain text', async () => {
  const { uId, userName } = UserModel.instance
  // The friend claims the uId and name of the player under test. The line must still arrive under
  // the friend's own name, with the foreign tag escaped and {3} turned into a face.
  friend.send(12702, { content: '<size=99>大家好{3}', uId, name: userName, type: 1 })
  await until(() => expect(world()).toEqual([[`道友${friend.uId}`, "&lt;size=99&gt;大家好<img src='icon_bq3' />"]]))
  ChatMgr.send(12702, { content: '你好' })
  await until(() => expect(world()?.at(-1)).toEqual([userName, '你好']))

  friend.send(12705, { fId: uId, content: '在吗' })
  await until(() => expect(ChatMgr.chats[3][friend.uId]).toMatchObject([{ sendUId: friend.uId, content: '在吗' }]))
  expect(ChatMgr.privates[friend.uId]?.name).toBe(`道友${friend.uId}`)
  Http.send(12707, { fId: friend.uId })
  await until(() => expect(friend.heard.at(-1)).toMatchObject({ msgHead: { id: 2707 }, data: { fId: uId } }))
})

test('too long a line and a flood of lines are refused with a word to the sender', async () => {
  const before = world()?.length ?? 0
  // Ten seconds of quiet separate the flood below from the lines sent by the test before.
  await vi.advanceTimersByTimeAsync(10_000)
  ChatMgr.send(12702, { content: '长'.repeat(81) })
  await until(() => expect(tip).toHaveBeenLastCalledWith('输入的内容太长了'))
  for (let i = 0; i < 9; i++) ChatMgr.send(12702, { content: `${i}` })
  // One tip is for the line of 81 characters and six are for the flood: of nine short lines three
  // get through, which is also why the world channel grows by exactly 3.
  await until(() => expect(tip).toHaveBeenCalledTimes(7))
  expect(tip).toHaveBeenLastCalledWith('说话太快了，歇一歇再发')
  expect(world()).toHaveLength(before + 3)
})

test('a restarted server is tried again after 100 s; the session goes on, and nothing that was said is lost', async () => {
  await vi.advanceTimersByTimeAsync(10_000)
  await server.stop()
  await until(() => expect(ChatMgr.connected).toBe(false))
  await server.start()
  // The old socket went down with the server. The same code brings back the same uId, so the
  // private thread below goes on where it stopped.
  friend = await connect('friend')
  friend.send(12702, { content: '你去哪了' })
  friend.send(12705, { fId: UserModel.instance.uId, content: '人呢' })
  // 90 s bring no new attempt; the 10 s after them complete the 100 s, and the lines said in
  // between are then delivered.
  await vi.advanceTimersByTimeAsync(90_000)
  expect(ChatMgr.connected).toBe(false)
  await vi.advanceTimersByTimeAsync(10_000)
  await until(() => expect(world()?.at(-1)?.[1]).toBe('你去哪了'))
  await until(() => expect(ChatMgr.chats[3][friend.uId]?.map(line => line.content)).toEqual(['在吗', '人呢']))
  friend.send(12702, { content: '你回来了' })
  await until(() => expect(world()?.at(-1)?.[1]).toBe('你回来了'))
})

test('frames that are broken or too large are dropped and named, and the news after them count', () => {
  const hear = (id: number, data: object) => ChatMgr.message(JSON.stringify({ msgHead: { id }, data }))
  const user = UserModel.instance
  // These are cut JSON, an array without a msgHead, and a valid JSON text of over two million
  // characters. Each must be logged once and must not throw, or the news below would never be
  // heard.
  for (const frame of ['{"msgHead":', '[]', `"${'x'.repeat(2_000_000)}"`]) ChatMgr.message(frame)
  expect(log.mock.calls.map(([text]) => text)).toEqual(Array(3).fill('push channel error'))

  hear(100003, { ret: 0, slefMember: { guild: 7 }, lv: 3 })
  expect([user.inGang, user.guildLv]).toEqual([true, 3])
  hear(100002, { ret: 0 })
  expect([user.inGang, user.guildLv]).toEqual([false, 0])
  hear(100008, { ret: 0, pointNum: 5, headsTitle: 0 })
  expect([user.sagePoint, user.headTitle]).toEqual([5, 0])
  const paid = vi.fn()
  MsgMgr.on('RECHARGECB', paid)
  hear(100001, { ret: 0, orderId: '1-1' })
  // A ret other than 0 raises no RECHARGECB; its message goes to the player as a tip instead.
  hear(100001, { ret: 9, orderId: '1-2', message: '订单已关闭' })
  expect(paid.mock.calls).toEqual([[{ ret: 0, orderId: '1-1' }]])
  expect(tip).toHaveBeenCalledWith('订单已关闭')
})

test('it is tried every 100 s until the server is back; after the return to the login nothing is tried', async () => {
  await server.stop()
  await until(() => expect(ChatMgr.connected).toBe(false))
  for (let attempt = 0; attempt < 2; attempt++) {
    await vi.advanceTimersByTimeAsync(100_000)
    // The failed attempt has to end before the clock moves on, otherwise the next 100 s would be
    // counted while it is still connecting.
    await until(() => expect(ChatMgr.connecting).toBe(false))
  }
  await server.start()
  await vi.advanceTimersByTimeAsync(100_000)
  await until(() => expect(ChatMgr.connected).toBe(true))
  ChatMgr.clearAll()
  // the closing connection has one of its own for a moment
  await until(() => expect(vi.getTimerCount()).toBe(0))
  expect([ChatMgr.connected, ChatMgr.chats]).toEqual([false, { 3: {} }])
})
