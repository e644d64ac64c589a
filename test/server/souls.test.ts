/*
 * Checks the rules for a role's souls: wearing, enhancing, refining, transmuting and casting.
 * `roleWith` puts the wanted souls straight into a new role, and the tests then send requests and
 * look at the role's maps. Its `soul` function reads the map at each call, so it shows the state
 * after the latest request.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { soulItemId } from '#assets/data/souls.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { grant } from '#server/kit.ts'
import {
  COIN,
  EPIC_SHARD,
  giveSouls,
  HOUYI,
  KUAFU,
  PENDING,
  reached,
  SPAR,
  type Wanted,
} from '../modules/souls/fixture.ts'
import { newRole } from './play.ts'

afterEach(() => vi.restoreAllMocks())

/**
 * The ids come in the order of the wishes, so `soul(k)` belongs to `souls[k]`; without wishes `id`
 * is 0.
 */
function roleWith(souls: Wanted[], items?: PlayerSetup['items']) {
  const role = newRole(reached(items))
  const ids = role.change(player => giveSouls(player, souls))
  return { role, ids, id: ids[0] ?? 0, soul: (k = 0) => role.info.soulMap[ids[k]!]! }
}

test('a soul that changes its wearer leaves one slot empty and frees the soul that it replaces', () => {
  const { role, ids, id, soul } = roleWith([{ wearer: KUAFU }, { wearer: HOUYI }])
  // Both souls fit the same slot, so one hero cannot put on the two together.
  expect(() => role.ask(10501, { heroId: HOUYI, equipIdList: ids })).toThrow('同一部位')
  role.ask(10501, { heroId: HOUYI, equipIdList: [id] })
  expect([soul(0).useHeroId, soul(1).useHeroId]).toEqual([HOUYI, 0])
  // The hero's slots and the soul's useHeroId have to agree. The slot that was left stays in the
  // map with itemId 0.
  expect([HOUYI, KUAFU].map(hero => role.info.heroSoulMap[hero]?.[1]?.itemId)).toEqual([id, 0])
})

test('failures cost the same, and end in a certain success that enhances a sub attribute', () => {
  const { role, id, soul } = roleWith([{ lv: 8 }])
  // Such a high draw fails wherever failing is possible, so the third success comes from the count
  // of failures, which then returns to 0.
  vi.spyOn(Math, 'random').mockReturnValue(0.99)
  expect([1, 2, 3].map(() => role.ask(10516, { id }).success)).toEqual([false, false, true])
  expect(soul()).toMatchObject({ lv: 9, upFailNum: 0 })
  expect(Object.values(soul().subAttrMap).reduce((sum, count) => sum + count)).toBe(3)
  // The two failures and the success cost 50 each, which leaves 9850.
  expect(role.info.itemNumMap[SPAR]).toBe(10_000 - 3 * 50)
})

test('short materials are shared among the souls, and each one’s share is told', () => {
  // Each step costs 25, so 55 spar pay for two and leave 5. The first two souls rise by one level
  // each, instead of one soul taking both steps.
  const { role, ids, soul } = roleWith([{}, {}, { quality: 1, lv: 3 }], { [SPAR]: 55 })
  const spent = { [SPAR]: 25, [COIN]: 500 }
  // The third soul took nothing and has no entry.
  expect(role.ask(10517, { idList: ids, lv: 15 }).expendMap).toEqual({ [ids[0]!]: spent, [ids[1]!]: spent })
  expect([soul(0).lv, soul(1).lv, role.info.itemNumMap[SPAR]]).toEqual([2, 2, 5])
})

// Each row holds a name, the soul to make, the message to send and a part of the expected refusal.
test.each<[string, Wanted, 10510 | 10511 | 10512 | 10513 | 10516, string]>([
  ['enhancing a full soul', { lv: 15 }, 10516, '已满级'],
  ['enhancing with a pending refine', { set: PENDING }, 10516, '洗练结果'],
  ['refining over a pending refine', { set: PENDING }, 10510, '洗练结果'],
  ['refining three sub attributes', { born: 3 }, 10510, '不足4条'],
  ['settling without a refine', {}, 10511, '没有待选择'],
  ['backtracing a soul born with three', { born: 3, lv: 9 }, 10512, '无法回溯'],
  ['backtracing level 2', { lv: 2 }, 10512, '无法回溯'],
  ['transmuting a worn soul', { wearer: HOUYI }, 10513, '不能分解'],
  ['transmuting a locked soul', { set: { lock: true } }, 10513, '不能分解'],
  ['transmuting with a pending refine', { set: PENDING }, 10513, '洗练结果'],
])('%s is refused', (_, wanted, message, refusal) => {
  const { role, id } = roleWith([wanted])
  // One body serves the five messages: enhancing reads the single id, transmuting the list.
  const ask = { id, idList: [id], replace: true }
  expect(() => role.ask(message, ask)).toThrow(refusal)
})

test('casting needs an open recipe, a slot of the suite and room; a prize needs no room', () => {
  const { role } = roleWith([], { [EPIC_SHARD]: 100, 168: 100, 7262: 1 })
  // Returns a function instead of casting at once, because toThrow has to make the call itself.
  // Fields in `more` replace the defaults.
  const cast = (more: object) => () => role.ask(10518, { type: 1, suitId: 1, quality: 4, num: 1, ...more })
  expect(cast({})).toThrow('还不能铸造')
  // This opens suite 1 at quality 4, so the next refusal is due to the slot. Quality 6 of suite 15
  // stays closed until copy 4 has reached maxHarder 6.
  role.change(({ replies }) => Object.assign(replies[12307].copyMap[1]!, { maxHarder: 1 }))
  expect(cast({ type: 5 })).toThrow('还不能铸造')
  expect(cast({ quality: 6, suitId: 15 })).toThrow('还不能铸造')
  role.change(({ replies }) => Object.assign(replies[12307].copyMap[4]!, { maxHarder: 6 }))
  expect(cast({ quality: 6, suitId: 15 })).not.toThrow()

  const prize = (count: number) => role.change(player => grant(player, [[soulItemId(1, 1, 1), count]]))
  // One soul was cast above, so this fills the bag up to one free place and a cast of two no
  // longer fits.
  prize(DBMgr.soulBagMax - 2)
  expect(cast({ num: 2 })).toThrow('放不下')
  // The prize goes in regardless and takes the bag to one above its maximum, after which even
  // opening a bag of souls is refused.
  prize(2)
  expect(() => role.ask(10301, { itemId: 7262, itemNum: 1 })).toThrow('放不下')
})

test('what a player transmutes of his first bags of souls pays for a first level', () => {
  // The role starts without spar, so whatever pays for the level has to come from transmuting.
  const role = newRole({ ...reached({ [SPAR]: 0, 7261: 2 }), level: 15 })
  role.ask(10301, { itemId: 7261, itemNum: 2 })
  // The two bags hold six souls together: one is kept to be enhanced and the other five are given
  // up.
  const [id = 0, ...idList] = Object.keys(role.info.soulMap).map(Number)
  expect(idList).toHaveLength(5)
  role.ask(10513, { idList })
  expect(role.ask(10516, { id }).success).toBe(true)
})
