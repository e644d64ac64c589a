/*
 * Checks how AttMgr turns attributes and open skills into a hero's power, and how it sums, caches
 * and announces the power of the player and of a team. Expected values come from the skill table
 * through ofSkills, and from weights per attribute: 5 for attack, 0.5 for life and 2.5 for
 * defence. The two spies are set up once for the whole file, so their calls add up from test to
 * test.
 */
import { expect, test, vi } from 'vitest'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { usePlayer } from '../player.ts'
import { useTables } from '../tables.ts'

useTables()
const rise = vi.spyOn(TipMgr, 'fightUp').mockReturnValue()
const heard = vi.fn()
MsgMgr.on('UPDATETOTALFIGHT', heard)

/** Of the skills with these ids. */
const ofSkills = (...ids: number[]) => ids.reduce((sum, id) => sum + DBMgr.data.SkillDB[id]!.battlePower, 0)

test('a hero’s power is that of his attributes and of the skills that are open to him', () => {
  usePlayer()
  // attack 188, life 1188, both defences 38, and 15 % more damage against the race that he restrains
  const points = 188 * 5 + 1188 * 0.5 + 76 * 2.5
  const cards = ofSkills(1001011, 1001021, 1001031)
  // 940 + 594 + 190 = 1724 points. The 15 % damage against one race lifts them by 1.5 %, and the
  // power of the skills is added outside that factor.
  expect(AttMgr.heroFight(1001, 3)).toBe(Math.floor(points * 1.015 + cards))
  const crit = { 1: { itemId: 11104 } }
  DBMgr.data.EquipDB[104]!.baseAttribute = [['crit', '1000']]
  // A crit of 1000 adds another 4 % to the same factor: the shares are summed to 1.055, not
  // multiplied with each other.
  expect(AttMgr.heroFight(1001, 3, 1, 0, { equips: crit })).toBe(Math.floor(points * 1.055 + cards))
})

test('the player’s power is that of his three best heroes, and a rise is shown', () => {
  const player = usePlayer()
  const powers = [1004, 1003, 1007].map(AttMgr.myHeroFight)
  expect(AttMgr.totalFight).toBe(powers.reduce((sum, power) => sum + power, 0))
  player.heroMap[1004]!.lv = 10
  // The old total has to be read before updateFight replaces it, as the notice is expected to show
  // that total and the gain.
  const before = AttMgr.totalFight
  AttMgr.updateFight()
  expect(rise.mock.calls).toEqual([[before, AttMgr.myHeroFight(1004) - powers[0]!]])
  AttMgr.showSubFight(600, 500)
  AttMgr.showSubFight(500, 500)
  // Neither a fall from 600 to 500 nor an unchanged 500 shows a rise, so the one notice is that of
  // updateFight.
  expect([rise.mock.calls.length, heard.mock.calls.length]).toEqual([1, 2])
})

test('passive, artifact and occupation skills add their power as far as they are open', () => {
  const player = usePlayer({ occupSkillMap: { 41: { id: 41, lv: 3 }, 42: { id: 42, lv: 2 } } })
  player.heroMap[1004]!.starLv = 9
  const weapon = { heroId: 1001, lv: 0, starLv: 3, realmLv: 0 }
  const plain = AttMgr.heroFight(1001, 3)
  // An artifact at level 0 gives no attributes, which leaves the skills of its stars as the whole
  // difference.
  expect(AttMgr.heroFight(1001, 3, 1, 0, { weapon }) - plain).toBe(ofSkills(74011, 74012))
  expect(AttMgr.heroFight(1001, 3, 1, 0, {}, { spSkillId: 42 }) - plain).toBe(ofSkills(50422))
  // the first of an occupation's two counts with its first level only
  expect(AttMgr.occupationSkillFight).toBe(ofSkills(50411, 50422))

  // Without the growth of the orders, a difference in power can come from the skills that they
  // open and from nothing else.
  for (const order of [1, 2, 3]) DBMgr.orderUp(1001, order)!.AdvancedGrowthRate = []
  const byOrder = [1, 2, 3].map(order => AttMgr.heroFight(1001, 3, 60, order) - AttMgr.heroFight(1001, 3, 60, 0))
  // The second order opens nothing new, so the step up comes with the third.
  expect(byOrder).toEqual([ofSkills(1001041), ofSkills(1001041), ofSkills(1001041, 1001051)])
})

test('the strongest three are kept until something changes, and the lower id wins a tie', () => {
  const powers = { 1001: 900, 1002: 1000, 1003: 1000, 1004: 800, 1005: 900 }
  const records = Object.entries(powers).map(([id, clientfight]) => {
    return [id, { roleId: +id, heroId: +id, lv: 1, realmLv: 0, starLv: 3, spSkillId: 0, clientfight }] as const
  })
  const player = usePlayer({ heroMap: Object.fromEntries(records) })
  // Clears the total that earlier tests left behind, so that the next read counts the new heroes.
  Object.assign(AttMgr, { _totalFight: 0, dirty: false })
  // 1002 and 1003 tie at 1000 and stand in the order of their ids. For the third place 1001 beats
  // 1005, both at 900, and the sum is 2900.
  expect([AttMgr.maxTeam, AttMgr.totalFight]).toEqual([[1002, 1003, 1001], 2900])
  player.heroMap[1002]!.clientfight = 5
  // Writing to a record does not touch the kept total. It takes updateSubFight, which works out
  // the hero's power anew and reports the rise from the 5 written above.
  expect(AttMgr.totalFight).toBe(2900)
  AttMgr.updateSubFight(1002)
  expect(rise).toHaveBeenLastCalledWith(5, AttMgr.myHeroFight(1002) - 5)
  expect(AttMgr.totalFight).not.toBe(2900)
})

test('a team counts the powers that its records bring, and the player’s own creature', () => {
  const aptitudes = { qualityHp: 600, qualityAtk: 50, qualityPhysicsDef: 20, qualityMagicDef: 20 }
  const rest = { qualityPhysicsDefPen: 8, qualityMagicDefPen: 8, specificId: 0, sex: 1, workState: 0 }
  const baize = { id: 1, creaturNo: 101, creaturGroup: 1, quality: 3, talentSkillList: [1], ...aptitudes, ...rest }
  usePlayer({ creaturMap: { 1: baize }, creaturFeedMap: { 10001: { lv: 7, exp: 0 } } })
  // attack: 60 of the star, 0.6 x 50 of the aptitude, 30 % of that for six levels, 60 of the coming breakthrough
  expect(AttMgr.GetCreaturAttByStarLv('atk', 1, 50, 1)).toBe(60 + 30 + 9 + 60)
  const creature = 159 * 5 + 5880 * 0.5 + 2 * 45 * 2.5 + 2 * 20 * 2.5 + ofSkills(71011, 72013) + 40
  // The cases differ in what the record holds: 1001 has no clientfight and falls back to 700, 1002
  // has a clientfight of 0 that counts even so and hides the 50, 1025 is empty and 1003 is not
  // there. Only the 700 remains.
  const rivals = { 1001: { currFightingValue: 700 }, 1002: { clientfight: 0, currFightingValue: 50 }, 1025: {} }
  expect(AttMgr.teamFight([1001, 1002, 1025, 1003], rivals, 1)).toBe(700 + creature)
})

test('shares are read in percent, all else as it is', () => {
  const texts = [
    ['crit', 1234],
    ['hpPer', '300'],
    ['atk', 1234],
    ['physicsDefPen', '5'],
  ] as const
  // Shares are divided by 100 for display, so 1234 reads 12.34 % and '300' reads 3 %. Numbers and
  // numeric texts are treated alike.
  expect(texts.map(([key, value]) => AttMgr.formatAtt(key, value))).toEqual([
    '暴击：12.34%',
    '生命加成：3%',
    '攻击：1234',
    '物防穿透：5',
  ])
})
