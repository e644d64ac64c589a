import type { Attr } from '#model/db.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int, num } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'

/** A creature's attributes, where its aptitude for each stands, and what a point of it weighs in combat power. */
const attributes = [
  ['hp', 'qualityHp', 'BATTLE_POWER_HP'],
  ['atk', 'qualityAtk', 'BATTLE_POWER_ATK'],
  ['physicsDef', 'qualityPhysicsDef', 'BATTLE_POWER_DEF'],
  ['magicDef', 'qualityMagicDef', 'BATTLE_POWER_DEF'],
  ['physicsDefPen', 'qualityPhysicsDefPen', 'BATTLE_POWER_DEFPEN'],
  ['magicDefPen', 'qualityMagicDefPen', 'BATTLE_POWER_DEFPEN'],
] as const
type Attribute = (typeof attributes)[number][0]

const WHOLE = 10_000

/** An aptitude in hundredths, between the lowest and the highest that there is. */
export function CreaturBaseAptitude(attribute: Attribute, aptitude: number): number {
  const rows = DBMgr.creaturAptitudeArr
  const low = rows[0]?.[attribute] ?? 0
  const high = rows.at(-1)?.[attribute] ?? 0
  return high > low ? Math.floor(((aptitude - low) / (high - low)) * 100) : 0
}

export function totalAptitude(creature: CreaturRecord): number {
  return attributes.reduce((sum, [attribute, aptitude]) => sum + CreaturBaseAptitude(attribute, creature[aptitude]), 0)
}

/** An attribute of a creature with this aptitude, at the player's creature level. */
export function GetCreaturAttByStarLv(attribute: Attribute, group: Num, aptitude: number, star: number): number {
  const role = DBMgr.creaturRaceMap[group]?.[0]
  const data = role?.[`${attribute}_data`] ?? 0
  const share = role?.[`${attribute}_aptitude`] ?? 0
  const base = Math.floor((((aptitude * data) / WHOLE) * share) / WHOLE)
  const level = UserModel.instance.creaturLv
  const growth = (base * int(DBMgr.setting('CREATUR__ATTRIBUTE')) * (level - 1)) / WHOLE
  const ofStar = bonusOf(DBMgr.creaturStarUpMap[group]?.[star - 1]?.attribute, attribute)
  const breakthrough = Object.values(DBMgr.data.CreaturOrderupDB).find(({ id }) => id >= level)
  return Math.floor(base + growth + ofStar + bonusOf(breakthrough?.orderUpAttribute, attribute))
}

function bonusOf(pairs: readonly Attr[] = [], attribute: Attribute): number {
  return int(pairs.find(([name]) => name === attribute)?.[1])
}

/** Combat power. */
export function creaturFight(creature: CreaturRecord | undefined): number {
  if (!creature) return 0
  const { creaturGroup, creaturNo, quality, talentSkillList = [] } = creature
  const star = UserModel.instance.getCreaturStarLv(creaturNo)
  let power = 0
  for (const [attribute, aptitude, weight] of attributes) {
    const value = GetCreaturAttByStarLv(attribute, creaturGroup, creature[aptitude], star)
    power += (value * num(DBMgr.data.AttributeParamDB[weight]?.value)) / WHOLE
  }
  const skills = [
    DBMgr.creaturStarUpMap[creaturGroup]?.[star - 1]?.skill,
    DBMgr.creaturAptitudeArr[quality - 1]?.haloSkill,
  ]
  for (const skill of skills) power += DBMgr.data.SkillDB[skill ?? 0]?.battlePower ?? 0
  for (const talent of talentSkillList) power += DBMgr.data.CreatursTalentDB[talent]?.battlePower ?? 0
  return Math.floor(power)
}
