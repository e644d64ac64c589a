/*
 * Checks the figures that AttMgr works out for heroes: panel attributes, suits, artifacts, souls,
 * treasures and ratings. Each test gets a new player, hands in gear or changes the shared tables
 * and the player directly, and compares with numbers worked out by hand. Shares are written in
 * ten-thousandths, so 1000 means 10 %. Rounding down comes at the very end, which is why the
 * expected values keep their fractions until then.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { Node, Sprite } from '#engine'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

useTables()
let player = usePlayer()
beforeEach(() => {
  player = usePlayer()
})

// Houyi: 188 attack and 16.92 more with each level
test('a hero grows by level, stars and order', () => {
  expect(AttMgr.panelAtt('atk', 1001, 3)).toBe(188)
  // Level 11 is ten levels above the first: 188 + 10 x 16.92 = 357.2, rounded down to 357. The
  // next check multiplies the 357.2, not the 357.
  expect(AttMgr.panelAtt('atk', 1001, 3, 11)).toBe(357)
  expect(AttMgr.panelAtt('atk', 1001, 4, 11)).toBe(Math.floor(357.2 * DBMgr.heroStarUpAddition(1001, 4, 'atkPer')))
  const order = Number(DBMgr.orderUp(1001, 2)?.AdvancedGrowthRate.find(([key]) => key === 'atk')?.[1])
  expect(AttMgr.panelAtt('atk', 1001, 3, 11, 2)).toBe(357 + order)
})

/** The suits of the pieces 4 and 5 are those of Kunwu and Xuantian; the slot is the hundreds' digit. */
const worn = (...items: number[]) =>
  Object.fromEntries(items.map(itemId => [Math.floor(itemId / 100) % 10, { itemId }]))

test('shares count from what the hero has himself, flat gains come on top', () => {
  const equips = worn(11104, 11204, 11304)
  const flat = (key: string) =>
    Object.values(equips)
      .flatMap(({ itemId }) => DBMgr.itemEquip(itemId)?.baseAttribute ?? [])
      .reduce((sum, [name, value]) => sum + (name === key ? Number(value) : 0), 0)
  // The 3 % is taken of the hero's own 357.2, giving 367.9, and the attack of the pieces is added
  // after that. Taking the share of the sum would come out higher.
  expect(AttMgr.panelAtt('atk', 1001, 3, 11, 0, { equips })).toBe(Math.floor(357.2 * 1.03 + flat('atk')))
  expect(AttMgr.panelAtt('hp', 1001, 3, 11, 0, { equips })).toBe(Math.floor(2257.2 * 1.03 + flat('hp')))
})

test('the bonus for so many pieces comes from the weakest suit among them', () => {
  const equips = worn(11105, 11205, 11304, 11404)
  // The pieces belong to suits 2, 2, 1 and 1. Two can be had from suit 2 alone, a third has to
  // come from suit 1 and so lowers the bonus, and for five there are too few pieces.
  expect([1, 2, 3, 4, 5].map(count => AttMgr.equipSuit(count, equips)?.SuitId)).toEqual([2, 2, 1, 1, undefined])
})

test('an artifact counts by its level, star and order, from its first level on', () => {
  const attack = (lv: number, starLv: number) =>
    AttMgr.panelAtt('atk', 1001, 3, 1, 0, { weapon: { heroId: 1001, lv, starLv, realmLv: 1 } })
  // At level 0 the star and the order add nothing. At level 10 a star lifts the 120 to 138, which
  // is 15 %, and leaves the other 30 alone.
  expect([attack(0, 1), attack(10, 0), attack(10, 1)]).toEqual([188, 188 + 120 + 30, 188 + 138 + 30])
})

test('whatever the player owns counts for his heroes', () => {
  const attack = () => AttMgr.myHerePanelAtt(1004, 'atk')
  const gains: (() => void)[] = [
    () => Object.assign(player, { tianDaoId: 2 }),
    () => UserModel.instance.updateGubaoMap({ id: 103, lv: 2, starLv: 1 }),
    () => (player.raceLvMap = { 3: 2 }),
    () => Object.assign(player, { activeGubaoLv: 4, activeGubaoMap: { 1: { id: 1, star: 1 } } }),
  ]
  const rises = gains.map(gain => {
    // The gains pile up on the same player, so the value is read anew before each one. That way a
    // rise holds the effect of a single gain.
    const before = attack()
    gain()
    return attack() - before
  })
  expect(rises).toEqual([20, 17 + 25, 16, 21])
})

test('a share of the whole multiplies everything, and one key feeds both defences', () => {
  // Formation 901 is at stage 0, so its 999 attack must not show up in the result. Formation 902
  // is at stage 1 and brings 20 % attack and 10 % defence.
  const { FormationsDB, FormationsStageDB, SageInfoDB } = DBMgr.data
  Object.assign(FormationsDB, { 901: { id: 901 }, 902: { id: 902 } })
  Object.assign(FormationsStageDB, {
    9010: { stage: 0, attribute: [['atk', '999']] },
    9021: {
      stage: 1,
      attribute: [
        ['atkPer', '2000'],
        ['defPer', '1000'],
      ],
    },
  })
  Object.assign(SageInfoDB, { 99: { titleMarkup: [['atkPer_SUM', '1000']] } })
  const gains = { formations: { 901: { stageId: 9010 }, 902: { stageId: 9021 } }, sagePoint: 99, titleId: 2 }
  // The atkPer_SUM of the sage rank raises the finished attack, flat part included, but not the
  // defences. A single defPer raises both defences alike.
  const values = (['atk', 'physicsDef', 'magicDef'] as const).map(key => AttMgr.panelAtt(key, 1001, 3, 11, 0, gains))
  // (357.2 x 1.2 + 20) x 1.1 = 493.5; 72.2 x 1.1 + 8 = 87.4
  expect(values).toEqual([493, 87, 87])
})

test('souls give their main and sub attributes, and four of a kind their suite', () => {
  Object.assign(DBMgr.data.SoulEnhancementDB, { 4002: { atk: 30 } })
  Object.assign(DBMgr.data.SoulsubEnhancementDB, { 401: { atk: 5 }, 402: { atkPer: 250 } })
  const unused = {
    subAttrList: [],
    initAttrNum: 0,
    upFailNum: 0,
    addTime: 0,
    resetSubAttrList: [],
    resetSubAttrMap: {},
    useHeroId: 0,
    lock: false,
  }
  const soul = (id: number): SoulRecord => ({ ...unused, id, itemId: 260_140 + id, attr: 'atk', lv: 2, subAttrMap: {} })
  const souls = { 1: { ...soul(1), subAttrMap: { atk: 1, atkPer: 2 } }, 2: soul(2), 3: soul(3), 4: soul(4) }
  const soulSlots = { 1: { itemId: 1 }, 2: { itemId: 2 }, 3: { itemId: 3 }, 4: { itemId: 4 }, 5: { itemId: 77 } }
  // Four main attributes of 30 and one sub attribute of 5 make 125. Slot 5 names a soul that is
  // not in the map and is passed over.
  expect(AttMgr.heroSoulMapAttr(soulSlots, souls)).toEqual({ atk: 125, atkPer: 250, hpPer: 800 })
  // Emptying slot 4 takes away its 30 attack and also the 800 hpPer, as three of a kind do not
  // complete the suite.
  expect(AttMgr.heroSoulMapAttr({ ...soulSlots, 4: { itemId: 0 } }, souls)).toEqual({ atk: 95, atkPer: 250 })
  // 188 x 2.5 % + 125 = 129.7
  expect(AttMgr.soulePanelAtt('atk', 1001, 3, 1, 0, souls, soulSlots)).toBe(129)
  // attack 188 + 129, life 1188 x 1.08; restraining a race makes each point worth 1.5 % more
  const gained = (129 * 5 + (1283 - 1188) * 0.5) * 1.015
  // 129 x 5 + 95 x 0.5 = 692.5, and with the 1.5 % on top 702.9, so the souls are worth 703. The
  // unknown id 77 adds nothing here either.
  expect(AttMgr.soulFight(1001, 3, 1, 0, [1, 2, 3, 4, 77], souls) - AttMgr.heroFight(1001, 3)).toBe(Math.round(gained))
})

test('only the player’s own treasures are cached, and those that ran out give nothing', () => {
  const sword = { id: 103, lv: 2, starLv: 1 }
  DBMgr.data.GubaoDB[101]!.time = 60
  Object.assign(player.gubaoMap, { 101: { id: 101, lv: 1, starLv: 0, expireTime: 1 }, 102: { id: 102, lv: 99 } })
  expect(AttMgr.gubaoBaseAtts({ 103: sword })).toEqual({ atk: 17, physicsDef: 9 })
  expect(AttMgr.gubaoBaseAtts(player.gubaoMap)).toEqual({})
  player.gubaoMap[101] = { id: 101, lv: 1, starLv: 9 }
  // The new record is not seen yet: the result for the player's own map was kept from the call
  // before. A map of another origin, like the one with the sword, is worked out without that
  // cache.
  expect(AttMgr.gubaoBaseAtts(player.gubaoMap)).toEqual({})
  // Whoever changes the treasures directly has to set this flag, or the old sums stay in use.
  AttMgr.gubaoAttrDirty = true
  expect(AttMgr.gubaoBaseAtts(player.gubaoMap)).toEqual({ hp: 83 + 7 * 29, magicDef: 6 + 7 * 2 })
})

// Houyi is a hunter (4) and a man (3).
test.each([
  [{}, undefined, 25],
  [{}, 1, undefined],
  [{ conditionType: 5 }, 3, 75],
  [{ conditionType: 5 }, undefined, undefined],
  [{ skillType: 2, skillParameter: ['1', '4'] }, undefined, 25],
  [{ skillType: 2, skillParameter: ['2', '4'] }, undefined, undefined],
])('a treasure skill with %j, met %s times, gives %s', (columns, effectNum, attack) => {
  // The defaults are written before the columns of the case, so a condition or skill type set by
  // one case does not leak into the next.
  Object.assign(DBMgr.data.GubaoSkillDB[1031]!, { conditionType: 0, skillType: 1 }, columns)
  const met = effectNum ? { 1031: { effectNum } } : undefined
  // With condition 5 the gain is multiplied by the times it was met, 3 x 25 = 75, and is missing
  // when it was not met. Parameter 1 compares the 4 with the occupation, which fits, and 2 with
  // the race, which is 3 and does not.
  expect(AttMgr.gubaoSkillAtts(1001, { 103: { id: 103, lv: 1, starLv: 1 } }, met).atk).toBe(attack)
})

test('every attribute has a name, and the rating of one turns at its bounds', () => {
  expect([Object.keys(AttMgr.attName).length, AttMgr.percent.size]).toEqual([71, 61])
  const badge = new Node().use(Sprite)
  const shown = vi.spyOn(badge, 'src', 'set').mockReturnValue()
  // Both sides of the lowest bound are tried: -2500 still rates 2, while -2501 drops to 1.
  for (const atk of [2500, 0, -2500, -2501]) {
    DBMgr.data.RoleOffsetDB[1001] = { id: 1001, atk }
    AttMgr.setAttQuality('atk', 1001, badge)
  }
  expect(shown.mock.calls.flat()).toEqual([4, 3, 2, 1].map(rating => `ui/public#pinji0${rating}`))
})
