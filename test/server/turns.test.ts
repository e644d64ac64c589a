import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, expect, onTestFinished, test, vi } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { defineFeature, grant, type Player, pay } from '#server/kit.ts'
import { checkOpt, type Patch } from '#utils/patch.ts'
import { isRecord } from '#utils/record.ts'
import { BareServer, newRole, type Role } from './play.ts'

declare module '#types' {
  interface Messages {
    /** Does what the test has put into `rule`. */
    19982: { ask: object; answer: { value?: number; dataChange?: Patch } }
  }
}
declare module '#server/types.ts' {
  interface Notes {
    trial?: { visits: number; added?: number; slots: Record<number, number> }
  }
  interface World {
    trial?: number[]
  }
}

const { COIN, GOLD } = ItemEnums
let rule: (player: Player) => unknown = () => {}
const trial = defineFeature({
  world: { trial: [] },
  messages: { 19982: player => Object(rule(player)) },
})

function tempFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), 'players-'))
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }))
  return folder
}

/** A client's copy of the login snapshot, which takes the patches of the replies that reach it. */
function clientOf(role: Role) {
  role.ask(13712)
  const login = structuredClone(role.record.replies[10001])
  const send = (id: number, data: object = {}) => role.server.send(role.session, id, data)
  return {
    info: login.loginAdditionInfo,
    send,
    ask(id: number, data?: object): void {
      const patch = send(id, data).reply.dataChange?.[10001]
      if (isRecord(patch)) checkOpt(patch, login)
    },
  }
}

afterEach(() => {
  vi.restoreAllMocks()
  vi.useRealTimers()
})

test('the repeat of a request brings what replies that were lost unnoticed had in them', () => {
  const role = newRole({ items: { 12501: 1 } })
  const client = clientOf(role)
  const [id = ''] = Object.keys(role.info.ornamentsMap)
  client.send(11809, { id })
  client.send(11809, { id })
  client.ask(13712)
  client.ask(11809, { id })
  expect(client.info.ornamentsMap[id]?.isLock).toBe(true)

  // A repeat that is refused can't carry a patch: the next good reply does.
  const [mailId = ''] = Object.keys(role.record.notes.mails)
  client.send(11005, { mailId })
  client.ask(11005, { mailId })
  client.ask(10809)
  expect(client.info.itemNumMap).toEqual(role.info.itemNumMap)
})

test('the last of eleven attempts brings what each of the ten before it has changed', () => {
  const role = newRole({}, [trial])
  const client = clientOf(role)
  rule = player => grant(player, { 12501: 1 })
  for (let attempt = 0; attempt < 10; attempt++) client.send(19982)
  client.ask(19982)
  expect(client.info.ornamentsMap).toEqual(role.info.ornamentsMap)
})

test('a request whose answer was seen to get lost is not carried out twice, but an equal one much later is', () => {
  vi.useFakeTimers()
  const role = newRole({ items: { [COIN]: 10 } }, [trial])
  const client = clientOf(role)
  rule = player => pay(player, { [COIN]: 1 })
  client.send(19982).sent(false)
  client.ask(19982)
  expect([client.info.itemNumMap[COIN], role.info.itemNumMap[COIN]]).toEqual([9, 9])
  client.send(19982).sent(false)
  vi.advanceTimersByTime(2 * MINUTE_MS)
  client.ask(19982)
  expect([client.info.itemNumMap[COIN], role.info.itemNumMap[COIN]]).toEqual([7, 7])
})

test("a handler's own patch goes out together with that of the player's changes", () => {
  const role = newRole({ items: { [COIN]: 1 } }, [trial])
  const own = { 10606: { callWishMap: { 1: { '@set': 2 } } } }
  role.ask(13712)
  rule = player => pay(player, { [COIN]: 1 }) && { dataChange: own }
  expect(role.ask(19982).dataChange).toMatchObject({
    ...own,
    10001: { loginAdditionInfo: { itemNumMap: { [COIN]: { '@set': 0 } } } },
  })
})

test.each<[string, typeof rule]>([
  ['NaN in the player', ({ info }) => void Object.assign(info.baseInfo, { userExp: Number.NaN })],
  ['NaN in the answer', () => ({ value: Number.NaN })],
  ['infinity in the world', player => void player.editWorld('trial')?.push(1 / 0)],
  ['a negative count', ({ info }) => void Object.assign(info.itemNumMap, { [COIN]: -1 })],
  ['a fractional count', ({ info }) => void Object.assign(info.itemNumMap, { [COIN]: 0.5 })],
  ['a change of what is only to be read', ({ world }) => void world.trial?.push(1)],
])('%s refuses the request, is named, and leaves nothing behind', (_, fault) => {
  const error = vi.spyOn(console, 'error').mockReturnValue()
  const role = newRole({}, [trial])
  const before = role.record
  rule = player => grant(player, { [GOLD]: 1 }) && fault(player)
  expect(() => role.ask(19982)).toThrow('服务器出错了')
  expect(error.mock.calls.join()).toContain('19982')
  expect(role.record).toBe(before)
  expect(role.server.state.world(1).trial).toEqual([])
})

test('a save that fails keeps nothing, in memory or in any file; each game server has a world of its own', () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const folder = tempFolder()
  const server = new BareServer([trial], folder)
  const role = server.enter({ items: { [GOLD]: 0 } })
  rule = player => grant(player, { [GOLD]: 1 }) && void player.editWorld('trial')?.push(player.uId)
  const obstacle = join(folder, 'world-1.json.new')
  mkdirSync(obstacle)
  expect(() => role.ask(19982)).toThrow('服务器出错了')
  for (const { players } of [server.state, new BareServer([trial], folder).state]) {
    expect(players.get(role.uId)).toHaveProperty(`replies.10001.loginAdditionInfo.itemNumMap.${GOLD}`, 0)
  }
  rmSync(obstacle, { recursive: true })
  role.ask(19982)
  const { state } = new BareServer([trial], folder)
  expect([state.world(1).trial, state.world(2).trial]).toEqual([[role.uId], []])
})

test('an older save gets the fields that it lacks, but not the entries that play has removed', () => {
  const folder = tempFolder()
  const withNotes = (trial: Player['notes']['trial']) => new BareServer([{ notes: { trial } }], folder)
  const role = withNotes({ visits: 0, slots: { 1: 1 } }).enter({}, 'old')
  role.change(({ notes }) => Object.assign(notes, { trial: { visits: 3, slots: {} } }))
  const file = join(folder, `role-${role.uId}.json`)
  writeFileSync(file, readFileSync(file, 'utf8').replace('"ornamentsMap"', '"gone"'))

  const again = withNotes({ visits: 0, added: 5, slots: { 1: 1 } }).enter({}, 'old')
  expect(again.record.notes.trial).toEqual({ visits: 3, added: 5, slots: {} })
  expect(() => again.ask(11809, { id: 1 })).toThrow('尚未拥有')
})
