/*
 * Tests raising, composing and swapping heroes, with a prepared player for each case. Refusals are
 * checked for their reason and for leaving the player's data as it was. The one-key upgrade is
 * computed twice, by the shared plan and by the server, and both must agree on level, order and
 * cost. The last test follows what moves between two heroes in a swap.
 */
import { expect, test } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { planOneKey } from '#modules/hero/levelRules.ts'
import { useTables } from '#test/tables.ts'
import { newRole, type Role } from './play.ts'

useTables()

const { COIN, EXPDAN, UPDAN } = ItemEnums
const [HOUYI, XINGTIAN, JINGWEI, KUAFU] = [1001, 1002, 1003, 1004]
const NEZHA = 1013
const team = [HOUYI, KUAFU, JINGWEI]
/**
 * Plenty of everything, so that a refusal is due to the rule under test and not to an empty purse.
 */
const RICH = { [EXPDAN]: 1e6, [COIN]: 1e6, [UPDAN]: 1000 }
const heroId = HOUYI

// Rows give a name, the special setup, the request and a part of the refusal's text. In order 0
// the cap is level 10: at 10 a further level is refused, at 9 the breakthrough.
test.each<[string, PlayerSetup, (role: Role) => unknown, string]>([
  ['a level for who is no main hero', {}, role => role.ask(10210, { heroId: 1007 }), '主力'],
  ['a level beyond the order', { heroLevel: 10 }, role => role.ask(10210, { heroId }), '上限'],
  ['a breakthrough below the cap', { heroLevel: 9 }, role => role.ask(10211, { heroId }), '无法升阶'],
  ['two orders ahead', {}, role => role.ask(10220, { heroId, targetLv: 21 }), '其他主力'],
  ['a star beyond the last', { stars: { [HOUYI]: 12 } }, role => role.ask(10202, { heroId }), '最高星级'],
  ['a fourth main hero', {}, role => role.ask(10216, { heroId: 1007 }), '已满'],
  ['a swap with no main hero', {}, role => role.ask(10217, { heroId, oldHeroId: 1007 }), '主力'],
  ['a hero composed twice', {}, role => role.ask(10214, { heroId }), '已拥有'],
  ['a monster composed', {}, role => role.ask(10214, { heroId: 2001 }), '无法合成'],
  ['a secret skill without its heroes', {}, role => role.ask(11201, { id: 12 }), '集齐'],
])('refused, and nothing taken: %s', (_, setup, ask, reason) => {
  // The row's setup is spread last, so it wins over the common team and items.
  const role = newRole({ team, items: RICH, ...setup })
  const before = role.info
  expect(() => ask(role)).toThrow(reason)
  expect(role.info).toEqual(before)
})

// After the name come the starting level, the order allowed to the plan, the items and the
// expected end. The plan may end one order above the allowed one: 0 leads to order 1, and 2 to
// order 3.
test.each<[string, number, number, Record<number, number>, [lv: number, order: number]]>([
  ['a stop level', 1, 0, RICH, [15, 1]],
  ['the cap that the other main heroes set', 26, 2, RICH, [40, 3]],
  ['a breakthrough that is not paid', 1, 0, { ...RICH, [UPDAN]: 4 }, [10, 0]],
  ['the breakthrough, if the level behind it is not paid', 9, 0, { ...RICH, [EXPDAN]: 399 }, [10, 1]],
  ['the first level that is not paid', 10, 0, { ...RICH, [EXPDAN]: 400 + 462 + 527 }, [12, 1]],
])('one key stops at %s, and the server takes what the plan says', (_, heroLevel, order, items, [lv, realmLv]) => {
  const role = newRole({ team, heroLevel, items, stars: { [HOUYI]: 12 } })
  const plan = planOneKey(role.info.heroMap[HOUYI]!, {
    getItemNum: item => items[item] ?? 0,
    checkMainHeroMeetUpRealmLv: wanted => wanted <= order,
  })
  expect(plan).toMatchObject({ lv, realmLv })
  const { itemNumMap } = role.ask(10220, { heroId, targetLv: plan.lv })
  // The server answers with what is left, so the price is the stock before minus that. It must
  // equal the plan's cost item by item.
  const taken = Object.entries(itemNumMap).map(([item, left]) => [item, items[Number(item)]! - left])
  expect(Object.fromEntries(taken)).toEqual(plan.cost)
  expect(role.info.heroMap[HOUYI]).toMatchObject({ lv, realmLv })
})

test('a new main hero inherits level, equipment and the level of the artifact, and nothing is doubled', () => {
  // a second main artifact, at level 0, keeps the shared level down
  const role = newRole({ team: [HOUYI, NEZHA, JINGWEI], heroes: [XINGTIAN] })
  role.change(({ info }) => {
    Object.assign(info.heroMap[HOUYI]!, { lv: 18, realmLv: 1 })
    Object.assign(info.weaponMap[HOUYI]!, { lv: 7, starLv: 2 })
    info.heroEquipMap[HOUYI]![1] = { heroId, type: 1, itemId: 11102 }
  })
  role.ask(10217, { heroId: XINGTIAN, oldHeroId: HOUYI })
  const { heroMap, weaponMap, heroEquipMap } = role.info
  expect([heroMap[XINGTIAN], heroMap[HOUYI]]).toMatchObject([
    { lv: 18, realmLv: 1 },
    { lv: 1, realmLv: 0 },
  ])
  expect([weaponMap[XINGTIAN], weaponMap[HOUYI]]).toMatchObject([
    { lv: 7, starLv: 0 },
    { lv: 0, starLv: 2 },
  ])
  expect(heroEquipMap[XINGTIAN]?.[1]).toEqual({ heroId: XINGTIAN, type: 1, itemId: 11102 })
  // Accepts an empty slot as well as a missing one.
  expect(heroEquipMap[HOUYI]?.[1]?.itemId).toBeFalsy()
})
