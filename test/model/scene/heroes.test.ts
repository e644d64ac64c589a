/*
 * Checks what SceneModel works out about a player's heroes and their surroundings: sort orders,
 * line-up bonuses, opponents, talents, souls, totems and the expedition. Most tests load a player
 * with usePlayer, call a SceneModel function, and compare the result with small hand-made data or
 * with rows of the game tables. Several change the loaded maps in place between two calls and
 * expect the next answer to follow. Tips are mocked, so a refusal can be read from the recorded
 * call.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { CreaturRecord, HeroRecord, LoginAdditionInfo, SoulRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { usePlayer } from '#test/player.ts'
import { useTables } from '#test/tables.ts'

useTables()
const tell = vi.spyOn(TipMgr, 'langTip').mockReturnValue()
beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const hero = (roleId: number, starLv: number, more: Partial<HeroRecord> = {}): HeroRecord => {
  return { roleId, heroId: roleId, lv: 1, realmLv: 0, starLv, spSkillId: 1, ...more }
}
/**
 * The keys are role ids, which is how the model looks heroes up; two records of one role would
 * leave the later one.
 */
const heroes = (...all: HeroRecord[]) => Object.fromEntries(all.map(one => [one.roleId, one]))
const ids = (rows: readonly { id: number }[]) => rows.map(({ id }) => id)

describe('orders', () => {
  test('heroes that can join, main heroes, the others, and those out of reach', () => {
    const heroMap = heroes(hero(1001, 9), hero(1003, 2), hero(1004, 1), hero(1008, 1), hero(1009, 1))
    const { debrisItemsID, synthesisNum } = DBMgr.data.RoleDB[1012]!
    // Exactly as many fragments as the synthesis costs are enough, so the missing hero 1012 comes
    // first, while 1002, without any, comes last.
    usePlayer({ heroMap, mainHeroList: [1004, 1003, 1008], itemNumMap: { [debrisItemsID]: synthesisNum } })
    const roles = [1002, 1009, 1003, 1001, 1004, 1012].map(id => DBMgr.data.RoleDB[id]!)
    // Among the main heroes their place in the list counts, not their stars: 1004 with one star
    // stands before 1003 with two. Stars then order the rest, 1001 with nine before 1009 with one.
    expect(ids(roles.sort(SceneModel.heroSort))).toEqual([1012, 1004, 1003, 1001, 1009, 1002])
  })

  test('the growth windows share one list, filtered and ordered for what they raise', () => {
    Object.assign(DBMgr.data.FunctionUnlockDB[13]!, { condition: [3], parameter: [10] })
    Object.assign(DBMgr.data.FunctionUnlockDB[93]!, { condition: [4], parameter: [5] })
    const heroMap = heroes(hero(1001, 9), hero(1002, 4, { lv: 10 }), hero(1003, 2), hero(1005, 5), hero(1006, 3))
    usePlayer({ heroMap, mainHeroList: [1006, 1003] })
    const list = SceneModel.updateHaveHeroList()
    expect(ids(list)).toEqual([1006, 1003, 1001, 1005, 1002])
    // Hero 1003 with two stars drops out of both filtered lists. Here 1002, the only one at level
    // 10, moves ahead of the main hero 1006; in the next list 1001 and 1005, the two with five
    // stars or more, do so.
    expect(ids(SceneModel.updateHaveHeroList([4], 4))).toEqual([1002, 1006, 1001, 1005])
    expect(ids(SceneModel.updateHaveHeroList([5], 6))).toEqual([1001, 1005, 1006, 1002])
    // The list is one array that is refilled, so a caller who keeps it sees the order of the
    // latest call. That is why the ids are taken right after each call.
    expect(SceneModel.haveHeroList).toBe(list)
  })

  test('creatures by quality, aptitude and power', () => {
    const creature = (id: number, quality: number, aptitude: number, talentSkillList: number[] = []) => {
      const share = { qualityPhysicsDef: 20, qualityMagicDef: 20, qualityPhysicsDefPen: 8, qualityMagicDefPen: 8 }
      const kind = { creaturNo: 101, creaturGroup: 1, specificId: 0, sex: 0, workState: 0 }
      return { id, quality, qualityHp: aptitude, qualityAtk: 50, talentSkillList, ...share, ...kind }
    }
    const all: CreaturRecord[] = [
      creature(1, 3, 600),
      creature(2, 3, 900),
      creature(3, 3, 900, [5]),
      creature(4, 4, 600),
    ]
    usePlayer({ creaturMap: Object.fromEntries(all.map(one => [one.id, one])) })
    // Creature 4 leads by quality. Of the two with an aptitude of 900, the one with a talent skill
    // is stronger, and 600 comes last.
    expect(ids(SceneModel.haveScreaturList())).toEqual([4, 3, 2, 1])
    // The sum comes to 9. The test sets no totalAptitude itself; building the list writes it onto
    // the record, as it does with clientFight, which the next line reads.
    expect(all[0]?.totalAptitude).toBe(55 - 6 - 2 * 9 - 2 * 11)
    expect(SceneModel.maxCreatur).toBe(all.reduce((a, b) => (b.clientFight! > a.clientFight! ? b : a)))
    // A player without creatures must not inherit the strongest one of the data before.
    usePlayer()
    expect([SceneModel.haveScreaturList(), SceneModel.maxCreatur]).toEqual([[], undefined])
  })
})

describe('line-ups', () => {
  // Kind 1 wants three different ways of clearing. Kind 2 counts members of one race: three give
  // 12, two give 11. An empty place cancels the bonus, even though 1003 and 1007 alone would make
  // a pair.
  test.each<[name: string, kind: number, team: [number, number, number], aura: number | undefined]>([
    ['three ways of clearing', 1, [1001, 1002, 1004], 1],
    ['two alike', 1, [1001, 1003, 1004], undefined],
    ['three of a race', 2, [1003, 1007, 1012], 12],
    ['two of a race', 2, [1003, 1007, 1001], 11],
    ['no two of a race', 2, [1003, 1005, 1001], undefined],
    ['an empty place', 2, [1003, 1007, 0], undefined],
  ])('the aura of %s', (_, kind, team, aura) => {
    expect(SceneModel.getAureole(kind, ...team)?.id).toBe(aura)
  })

  test('the weaker the player, the lower the band', () => {
    const band = (own: number) => SceneModel.powerSuppress(1, 10_000, 0, own)?.index
    // The upper limit belongs to the lower band: 6000 of 10,000 is still band 0, and 6001 is band
    // 1.
    expect([6000, 6001, 8000, 99_999].map(band)).toEqual([0, 1, 1, 2])
    // When the player's power is left out, curFight is used instead.
    SceneModel.curFight = 5000
    expect(SceneModel.powerSuppress(3, 10_000)).toMatchObject({ id: 103, index: 0 })
    // With 4000 as the only limit, 5000 of 10,000 lies beyond the last band, and the answer is
    // undefined.
    DBMgr.data.BattlePowerSuppressDB[103]!.BattlePowerPer = [4000]
    expect(SceneModel.powerSuppress(3, 10_000)).toBeUndefined()
  })

  test('made-up opponents have three heroes with artifacts', () => {
    const team = SceneModel.formatRobotData(-2050)!
    // Ids are folded onto the rows of the robot table: -2050 and 50 both give row 50.
    expect(team).toEqual(SceneModel.formatRobotData(50))
    const { epicExploitId, ranks } = DBMgr.data.RobotRanksDB[50]!
    expect(team.team).toEqual({ teamHeroIdList: '', gubaoskill: epicExploitId })
    const { roleId, roleGrade2, weaponStarID } = DBMgr.data.RobotHeroDB[ranks[0]!]!
    expect(team.heroMap[roleId]).toMatchObject({ roleId, lv: roleGrade2, weaponStarLv: weaponStarID })
    expect(Object.keys(team.weaponMap)).toEqual(Object.keys(team.heroMap))
    expect(Object.keys(SceneModel.formatmultiRobotData(-33, 3)!.heroMap)).toHaveLength(3)
  })
})

describe('talents', () => {
  const owned = { 41: { id: 41, lv: 1 }, 11: { id: 11, lv: 3 } }
  const player = (more: Partial<LoginAdditionInfo> = {}) =>
    usePlayer({
      occupSkillMap: owned,
      heroMap: heroes(hero(1001, 3, { spSkillId: 0 }), hero(1002, 3, { spSkillId: 0 })),
      ...more,
    })

  test('levels go up as long as there are any and the player can pay', () => {
    const { itemNumMap } = player({ itemNumMap: {} })
    expect(SceneModel.isOccupationSkillCanUp(41)).toBe(false)
    // The items go into the map that the model already holds, so the next call sees them without a
    // new login.
    Object.assign(itemNumMap, { 39: 20, 3: 5000 })
    // Skill 11 is already at its top level and 21 is not owned, so neither can rise. Not owning a
    // skill does not count as having it full, as the next line shows.
    expect([11, 21, 41].map(SceneModel.isOccupationSkillCanUp)).toEqual([false, false, true])
    expect([11, 21, 41].map(SceneModel.isOccupationSkillLvFull)).toEqual([true, false, false])
    expect(SceneModel.occupationSkill(1, { 1: { spSkillId: 11 } }, owned)?.skillID).toBe(50113)
    // A hero without a chosen talent gives a skill of 0, while a chosen one that the player does
    // not own gives undefined; callers have to expect both.
    expect(SceneModel.occupationSkill(1, { 1: { spSkillId: 0 } }, owned)).toEqual({ skillID: 0 })
    expect(SceneModel.occupationSkill(1, { 1: { spSkillId: 21 } }, owned)).toBeUndefined()
  })
})

test('souls of one suite in all of its slots work together, as well as the weakest of them', () => {
  const soul = (id: number, itemId: number): SoulRecord => {
    const rest = {
      attr: '',
      lv: 0,
      subAttrList: [],
      subAttrMap: {},
      initAttrNum: 0,
      upFailNum: 0,
      addTime: 0,
      resetSubAttrList: [],
      resetSubAttrMap: {},
    }
    return { id, itemId, useHeroId: 1001, lock: false, ...rest }
  }
  // Slots 1 to 4 hold items 260141 to 260144, slots 5 and 6 hold 260255 and 260256. Souls have the
  // ids 51 to 56, and a slot points to its soul by that id, not by the item's.
  const soulMap = Object.fromEntries(
    [1, 2, 3, 4, 5, 6].map(slot => [slot + 50, soul(slot + 50, (slot < 5 ? 260_140 : 260_250) + slot)]),
  )
  const slots = Object.fromEntries(
    [1, 2, 3, 4, 5, 6].map(type => [type, { heroId: 1001, type, itemId: type + 50, lv: 0, equipId: 0 }]),
  )
  usePlayer({ soulMap, heroSoulMap: { 1001: slots } })
  expect(SceneModel.mySoulSuiteInfo(1001, 1)).toEqual({ suiteId: 1, quality: 4 })
  expect(SceneModel.mySoulSuite2Skill(1001)).toBe(76025)
  // One empty slot breaks the full set, and both the suite and its skill fall to 0.
  slots[6]!.itemId = 0
  expect([SceneModel.mySoulSuite2(1001), SceneModel.mySoulSuite2Skill(1001)]).toEqual([0, 0])
})

test('no totem runs too far ahead of the others', () => {
  const { raceLvMap, itemNumMap } = usePlayer({
    raceLvMap: { 1: 3, 3: 1, 4: 1, 5: 1, 6: 1 },
    itemNumMap: { 214: 99, 215: 99 },
  })
  // The target is the level after the current one and is read again at each call, so changes to
  // the map count at once.
  const canRise = () => SceneModel.checkUpRaceTotemCondition(1, 1 + raceLvMap![1]!)
  expect(canRise()).toBe(true)
  // Going to level 4 was allowed while the lowest other totem stood at 1, a lead of three. With
  // one at 0 the lead would be four, and the tip names the 3.
  raceLvMap![6] = 0
  expect(canRise()).toBe(false)
  expect(tell).toHaveBeenLastCalledWith(2142, 3)
  Object.assign(raceLvMap!, { 1: 20, 3: 20, 4: 20, 5: 20, 6: 20 })
  expect(canRise()).toBe(false)
  Object.assign(raceLvMap!, { 1: 3, 6: 3 })
  // The levels would allow the step now, so the refusal comes from item 214, which has run short.
  itemNumMap[214] = 1
  expect(SceneModel.checkUpRaceTotemCondition(1, 4, false)).toBe(false)
})

test('heroes of the expedition fight with what the server gives them', () => {
  const own = hero(1001, 3)
  const hired = { id: 9_000_001, roleId: 1002, lv: 30, starLv: 4, currHp: 5000, initHp: 1234, ignoDef: 7 }
  SceneModel.penglaiHerolist = { 1001: own, [hired.id]: hired }
  // A hired hero goes by an id of his own, which is translated to his role. The player's own hero
  // keeps his id, still as a string.
  expect(SceneModel.changePenglaiIds(['1001', hired.id])).toEqual(['1001', 1002])
  expect(SceneModel.penglaiBattleTeamData).toEqual({ 1001: own, 1002: hired })
  const { atk } = DBMgr.data.AttritubeDB[1002]!
  // Values sent by the server win, with initHp becoming hp and ignoDef becoming IgnoDef. Attack
  // was not sent, so it comes from the table row of role 1002.
  expect(SceneModel.penglaiNpcAtt(hired)).toMatchObject({ id: hired.id, hp: 1234, IgnoDef: 7, atk, ispenglai: true })
})
