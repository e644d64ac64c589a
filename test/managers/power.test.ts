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
  // attack 188, life 1188, both defences 38, all shares as they are at the start
  const points = 188 * 5 + 1188 * 0.5 + 76 * 2.5
  const hero = { starLv: 3, lv: 1, realmLv: 0 }
  const cards = ofSkills(1001011, 1001021, 1001031)
  expect(AttMgr.heroFight(1001, hero)).toBe(Math.floor(points + cards))
  const crit = { 1: { itemId: 11104 } }
  DBMgr.data.EquipDB[104]!.baseAttribute = [['crit', '1000']]
  expect(AttMgr.heroFight(1001, hero, { equips: crit })).toBe(Math.floor(points * 1.04 + cards))
})

test('the player’s power is that of his three best heroes, and a rise is shown', () => {
  const player = usePlayer()
  const powers = [1004, 1003, 1007].map(AttMgr.myHeroFight)
  expect(AttMgr.totalFight).toBe(powers.reduce((sum, power) => sum + power, 0))
  player.heroMap[1004]!.lv = 10
  const before = AttMgr.totalFight
  AttMgr.updateFight()
  expect(rise.mock.calls).toEqual([[before, AttMgr.myHeroFight(1004) - powers[0]!]])
  AttMgr.showSubFight(600, 500)
  AttMgr.showSubFight(500, 500)
  expect([rise.mock.calls.length, heard.mock.calls.length]).toEqual([1, 2])
})

test('shares are read in percent, all else as it is', () => {
  const texts = [
    ['crit', 1234],
    ['hpPer', '300'],
    ['atk', 1234],
    ['physicsDefPen', '5'],
  ] as const
  expect(texts.map(([key, value]) => AttMgr.formatAtt(key, value))).toEqual([
    '暴击：12.34%',
    '生命加成：3%',
    '攻击：1234',
    '物防穿透：5',
  ])
})
