import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, expect, onTestFinished, test, vi } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { ReplyData } from '#koru/net/protocol.ts'
import { Ret } from '#koru/net/Ret.ts'
import type { Reward } from '#server/items.ts'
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

/** Has no room for files whose name holds `full`. */
const disk = vi.hoisted(() => ({ full: '' }))
vi.mock('node:fs', async load => {
  const fs = await load<typeof import('node:fs')>()
  const write: typeof writeFileSync = (file, ...rest) => {
    if (disk.full && `${file}`.includes(disk.full)) throw new Error('ENOSPC: no space left on device')
    fs.writeFileSync(file, ...rest)
  }
  return { ...fs, writeFileSync: write }
})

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
  const send = (id: number, number?: number) => role.server.send(role.session, id, {}, { number })
  return {
    info: login.loginAdditionInfo,
    send,
    ask(id: number, number?: number): ReplyData {
      const { reply } = send(id, number)
      const patch = reply.dataChange?.[10001]
      if (isRecord(patch)) checkOpt(patch, login)
      return reply
    },
  }
}

afterEach(() => {
  vi.restoreAllMocks()
  vi.useRealTimers()
})

test.each<[string, (reward: Reward) => object, coins: number]>([
  ['counts are those of now', ({ itemNumMap }) => itemNumMap, 12],
  ['gains are those of then', ({ rewardMap }) => rewardMap, 1],
])('a repeat is no second request, and brings all that was lost; its %s', (_, tell, coins) => {
  const role = newRole({ items: { [COIN]: 10 } }, [trial])
  const client = clientOf(role)
  rule = player => ({ itemNumMap: tell(grant(player, { 12501: 1, [COIN]: 1 })) })
  client.send(19982, 1)
  client.ask(19982, 2)
  for (let attempt = 0; attempt < 9; attempt++) client.send(19982, 1)
  // a client that has given up hears of it all the same
  client.ask(13712, 3)
  expect([client.info.itemNumMap[COIN], client.info.ornamentsMap]).toEqual([12, role.info.ornamentsMap])
  expect(client.ask(19982, 1)).toHaveProperty(`itemNumMap.${COIN}`, coins)
})

test('a repeat stays refused, also in the next session of the same role', () => {
  const role = newRole({ items: { [COIN]: 0 } }, [trial])
  rule = player => pay(player, { [COIN]: 1 })
  clientOf(role).send(19982, 1)
  const next = role.server.enter({ items: { [COIN]: 5 } }, 'player1')
  expect([1, 2].map(number => clientOf(next).ask(19982, number).ret)).toEqual([Ret.REFUSED, 0])
  expect(next.info.itemNumMap[COIN]).toBe(4)
})

test('what was in a reply that was seen to get lost comes with the next one', () => {
  const role = newRole({ items: { [COIN]: 10 } }, [trial])
  const client = clientOf(role)
  rule = player => pay(player, { [COIN]: 1 })
  client.send(19982).sent(false)
  client.ask(13712)
  expect(client.info.itemNumMap[COIN]).toBe(9)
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
  disk.full = 'world-1'
  expect(() => role.ask(19982)).toThrow('服务器出错了')
  for (const { players } of [server.state, new BareServer([trial], folder).state]) {
    expect(players.get(role.uId)).toHaveProperty(`replies.10001.loginAdditionInfo.itemNumMap.${GOLD}`, 0)
  }
  disk.full = ''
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
