/*
 * Starts a LiveServer on a temporary folder and talks to it over HTTP and WebSocket, so that
 * login, sessions, storage, pushes and size limits are tested from outside. A login has two steps:
 * the gate turns a code into an openId and a key, and the game server takes both and answers with
 * the session key that later requests carry. The small shop feature supplies the game logic, with
 * its coins under item 3. Each test gets a freshly started server, and the folder is removed
 * afterwards, so no player lives on into the next test.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { type Request, replyId, requestFrame, requestQuery } from '#koru/net/protocol.ts'
import { features } from '#server/features.ts'
import { defineFeature, routesOf } from '#server/handlers.ts'
import { Refusal } from '#server/refusal.ts'
import { LiveServer } from './live.ts'

/**
 * Declaration merging adds 19981 to the known messages, so that the shop's handler is typed like
 * those of the game.
 */
declare module '#types' {
  interface Messages {
    19981: { ask: { price?: number }; answer: object }
  }
}

/** The price is taken before anybody looks whether there is enough. */
const shop = defineFeature({
  messages: {
    19981({ info }, { price }, turn) {
      info.itemNumMap[3]! -= Number(price ?? 0)
      // Throwing while the balance is already negative puts the undoing of changes to the test:
      // from 70 coins a price of 71 leads to -1, and 70 must be there afterwards.
      if (info.itemNumMap[3]! < 0) throw new Refusal('铜钱不足')
      // Nothing is pushed without a price, so a bare 19981 can probe a session or look for changes
      // without causing any.
      if (price) turn.push('all', 100008, { pointNum: Number(price), headsTitle: 0 })
    },
  },
  enter({ info, notes }) {
    // The coins are given on the first entry only. Without this condition a second login would
    // refill the 70 that are left to 100.
    if (!notes.lastLogin) info.itemNumMap = { 3: 100 }
  },
})

const folder = mkdtempSync(join(tmpdir(), 'players-'))
let server: LiveServer

beforeEach(async () => {
  server = new LiveServer({ folder, features: [shop] })
  await server.start()
})
afterEach(async () => {
  // The server stops before its folder goes, since a running one could still write there during
  // the removal.
  await server.stop()
  rmSync(folder, { recursive: true, force: true })
  vi.restoreAllMocks()
})

/**
 * The first part of the path picks the gate or a game server such as s1, and the whole request
 * travels in the query of a GET.
 */
async function replyTo(place: string, msgHead: Request['msgHead'], data: object = {}) {
  const response = await fetch(`http://${server.host}/${place}/api/?${requestQuery({ msgHead, data })}`)
  return response.json()
}

/**
 * Gives back the data alone. The numbers in `written` and `firstWritten` lie outside it, so a test
 * that needs them calls replyTo.
 */
async function ask(place: string, id: number, gameSessionKey: string, data?: object) {
  return (await replyTo(place, { id, gameSessionKey }, data)).data
}

/**
 * The openId from the gate becomes the code of the second login, which is accepted only together
 * with the key that the gate gave for that account.
 */
async function enter(code = 'player1', sId = 1) {
  const account = await ask('gate', 10001, '', { loginType: 'local', code })
  return ask(`s${sId}`, 10001, account.gameSessionKey, { loginType: 'local', code: account.openId, sId })
}

test('an account enters a game server, pays, and is told what has changed since its last reply', async () => {
  const { gameSessionKey: session, uId, newUser, loginAdditionInfo } = await enter()
  expect([newUser, loginAdditionInfo.itemNumMap]).toEqual([true, { 3: 100 }])
  expect(await ask('s1', 19981, session, { price: 30 })).toEqual({
    ret: 0,
    dataChange: { 10001: { loginAdditionInfo: { itemNumMap: { 3: { '@set': 70 } } } } },
  })
  // A refusal leaves nothing behind.
  expect(await ask('s1', 19981, session, { price: 71 })).toEqual({ ret: 99, message: '铜钱不足' })
  // An empty answer here also shows that the refused purchase did not reach the list of changes.
  expect(await ask('s1', 19981, session)).toEqual({ ret: 0 })
  const again = await enter()
  expect([again.uId, again.newUser, again.loginAdditionInfo.itemNumMap]).toEqual([uId, false, { 3: 70 }])
})

test('nobody gets in with a session or an account that is not his', async () => {
  const mine = await enter()
  const other = await ask('gate', 10001, '', { loginType: 'local', code: 'other' })
  const forged = { loginType: 'local', code: 'local_player1', sId: 1 }
  // Ret 3 refuses a login, while ret 13 refuses a game message that has no valid session.
  expect((await ask('s1', 10001, other.gameSessionKey, forged)).ret).toBe(3)
  expect((await ask('s1', 10001, '', forged)).ret).toBe(3)
  for (const session of ['', 'guess', other.gameSessionKey]) expect((await ask('s1', 19981, session)).ret).toBe(13)
  // A second login ends the first one.
  await enter()
  expect((await ask('s1', 19981, mine.gameSessionKey)).ret).toBe(13)
})

test('after a restart the session goes on; a broken file is named and put aside, and no key lies in the files', async () => {
  const one = await enter()
  const two = await enter('player2')
  await ask('s1', 19981, one.gameSessionKey, { price: 1 })
  await server.stop()
  const files = readdirSync(folder).map(name => readFileSync(join(folder, name), 'utf8'))
  expect(files.join()).not.toContain(one.gameSessionKey)

  const broken = join(folder, `role-${two.uId}.json`)
  // Half a JSON object cannot be parsed, so the start has to report the path and go on with the
  // other players.
  writeFileSync(broken, '{"uId":')
  const error = vi.spyOn(console, 'error').mockReturnValue()
  await server.start()
  expect(error.mock.calls.join()).toContain(broken)
  expect(readdirSync(folder).filter(name => name.includes('broken'))).toHaveLength(1)
  // What the world knows of the lost player is not for his successor.
  expect((await enter('player2')).uId).toBe(two.uId + 1)
  // The first player does not log in again: his old key still works, and the balance goes from the
  // stored 99 to 98. The new player2 above got the next uId, so the number of the lost one is not
  // used again.
  const { dataChange } = await ask('s1', 19981, one.gameSessionKey, { price: 1 })
  expect(dataChange[10001].loginAdditionInfo.itemNumMap).toEqual({ 3: { '@set': 98 } })
})

test('what is no request, too long, or for somebody else is turned away', async () => {
  vi.spyOn(console, 'warn').mockReturnValue()
  const status = async (path: string, options?: RequestInit) =>
    (await fetch(`http://${server.host}${path}`, options)).status
  // The data decodes to a single opening brace, which is not complete JSON.
  expect(await status('/s1/api/?data=%7B')).toBe(400)
  expect(await status('/s1/api/?data=abc&encrypt=1')).toBe(400)
  expect(await status('/s1/api/', { method: 'POST', body: `data=${'x'.repeat(70_000)}` })).toBe(413)
  expect(await status('/s1/api/', { method: 'PUT' })).toBe(405)
  expect(await status('/s1/other')).toBe(404)
  const login = requestQuery({ msgHead: { id: 10001, gameSessionKey: '' }, data: { loginType: 'local', code: 'a' } })
  // This login is well formed, so the header alone accounts for the 403.
  expect(await status(`/gate/api/?${login}`, { headers: { 'Sec-Fetch-Site': 'cross-site' } })).toBe(403)
})

test('an id that nobody answers is refused and named; two answers for one id are a mistake', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  const { gameSessionKey } = await enter()
  expect(await ask('s1', 19999, gameSessionKey)).toEqual({ ret: 99, message: '服务器不支持消息19999' })
  expect(warn.mock.calls.join()).toContain('19999')
  // The clash shows while the table of routes is built, before a request could reach either
  // handler.
  expect(() => routesOf([shop, shop])).toThrow('message 19981')
})

/**
 * Sending has to wait for the open event, because ws throws on a socket that is still connecting.
 * The 10003 frame carries the session key, and returning does not mean that the server has read it
 * yet.
 */
async function openChannel(gameSessionKey: string) {
  const socket = new WebSocket(`ws://${server.host}/s1/`)
  await new Promise(done => socket.once('open', done))
  socket.send(requestFrame({ msgHead: { id: 10003, gameSessionKey }, data: {} }))
  return socket
}

/**
 * The listener is attached when this is called, so callers take the promise before they trigger a
 * push and await it afterwards; otherwise the frame could be missed.
 */
const nextFrame = (socket: WebSocket) =>
  new Promise<{ written: number }>(done => socket.once('message', text => done(JSON.parse(String(text)))))

test('the push channel reaches everybody who has spoken on it, and ends with whoever is no player', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  const { gameSessionKey } = await enter()
  const stranger = await openChannel('guess')
  await new Promise(done => stranger.once('close', done))
  const player = await openChannel(gameSessionKey)
  const frame = nextFrame(player)
  player.send(requestFrame({ msgHead: { id: 19981, gameSessionKey }, data: { price: 5 } }))
  // The push to the buyer brings his own changes along: 100 - 5 leaves 95.
  expect(await frame).toEqual({
    msgHead: { id: 100008 },
    written: expect.any(Number),
    data: {
      ret: 0,
      pointNum: 5,
      headsTitle: 0,
      dataChange: { 10001: { loginAdditionInfo: { itemNumMap: { 3: { '@set': 95 } } } } },
    },
  })
  // One frame of this size exceeds the payload limit, which ends the connection of a player with a
  // valid session too.
  player.send('x'.repeat(20_000))
  await new Promise(done => player.once('close', done))
  expect(warn.mock.calls.map(([, why]) => why)).toEqual(['No session', 'Max payload size exceeded'])
})

test('pushes and replies are numbered as they were written, and a repeat also as it was answered first', async () => {
  const { gameSessionKey } = await enter()
  const player = await openChannel(gameSessionKey)
  // whoever has spoken is known only once his frame has been read
  player.send(requestFrame({ msgHead: { id: 19981, gameSessionKey }, data: { price: 1 } }))
  await nextFrame(player)
  // The push for price 1 has been used up by the line above, so this one belongs to the first
  // purchase below.
  const pushed = nextFrame(player)
  // Both calls carry number 7, which makes the second a repeat. It gets a later `written` of its
  // own and names the first reply's in `firstWritten`.
  const buy = () => replyTo('s1', { id: 19981, gameSessionKey, number: 7 }, { price: 5 })
  // The elements are awaited from left to right, so the second request goes out only after the
  // first has been answered.
  const [reply, repeat, push] = [await buy(), await buy(), await pushed]
  expect([push.written < reply.written, reply.written < repeat.written]).toEqual([true, true])
  expect([reply.firstWritten, repeat.firstWritten]).toEqual([undefined, reply.written])
})

test('no two messages have the same reply id', () => {
  const givenTwin = 14530111
  const ids = [...routesOf(features).messages.keys()].filter(id => id !== givenTwin)
  // A Map keeps the last value for a key, so the reversed list lets the first id win. If 10111
  // comes before 20111, the map holds 10111 and only 20111 is reported.
  const firsts = new Map(ids.toReversed().map(id => [replyId(id), id]))
  const twins = ids.filter(id => firsts.get(replyId(id)) !== id)
  expect(
    twins.map(id => `${id} ends in the same four digits as ${firsts.get(replyId(id))}, and replies have no others`),
  ).toEqual([])
})
