/*
 * Turns a creature's aptitudes into attributes, and those into combat power. For the power,
 * creaturFight looks up the star, lets pointsPower ask for attributes through a callback to
 * GetCreaturAttByStarLv, and adds skills and talents before it rounds down. The percentages of
 * CreaturBaseAptitude and totalAptitude do not enter it.
 */
import type { ById, CreaturRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { CreaturModel } from '#modules/creatur/CreaturModel.ts'
import { ATTRIBUTES, aptitudes } from '#modules/creatur/rules.ts'
import type { Num } from '#types'
import { int, WHOLE } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import type { AttrMap } from './sums.ts'
import { type PointAttribute, pointsPower, skillPower } from './weights.ts'

/** An aptitude in hundredths, between the lowest and the highest that there is. */
export function CreaturBaseAptitude(attribute: PointAttribute, aptitude: number): number {
  const rows = DBMgr.creaturAptitudeArr
  const low = rows[0]?.[attribute] ?? 0
  const high = rows.at(-1)?.[attribute] ?? 0
  // With a lowest of 1000 and a highest of 2000, an aptitude of 1500 gives 50. An empty table or a
  // single row gives 0 instead of a division by zero.
  return high > low ? Math.floor(((aptitude - low) / (high - low)) * 100) : 0
}

export function totalAptitude(creature: CreaturRecord): number {
  return ATTRIBUTES.reduce((sum, attribute) => sum + CreaturBaseAptitude(attribute, creature[aptitudes[attribute]]), 0)
}

/** An attribute of a creature with this aptitude, at the player's creature level, whoever owns it. */
export function GetCreaturAttByStarLv(attribute: PointAttribute, group: Num, aptitude: number, star: number): number {
  const role = DBMgr.creaturRaceMap[group]?.[0]
  const data = role?.[`${attribute}_data`] ?? 0
  const share = role?.[`${attribute}_aptitude`] ?? 0
  // Both factors are parts of WHOLE: an aptitude of 1200 with half and a quarter of WHOLE gives
  // 150. It is rounded down before growth multiplies it.
  const base = Math.floor((((aptitude * data) / WHOLE) * share) / WHOLE)
  const level = UserModel.instance.creaturLv
  // Level 1 has no growth yet, hence `level - 1`.
  const growth = base * (int(DBMgr.setting('CREATUR__ATTRIBUTE')) / WHOLE) * (level - 1)
  const ofStar = CreaturModel.upStarBaseAtt(attribute, group, star)
  return Math.floor(ofStar + base + growth + CreaturModel.upBreakBaseAtt(attribute, level))
}

/** Talents count for their creature's power, and give heroes nothing. */
export function getCreaturTalentAttr(_creatures?: ById<CreaturRecord>): AttrMap {
  return {}
}

/** Combat power. */
export function creaturFight(creature: CreaturRecord | undefined): number {
  if (!creature) return 0
  const { creaturGroup: group, creaturNo, quality, talentSkillList } = creature
  const star = UserModel.instance.getCreaturStarLv(creaturNo)
  const points = pointsPower(attribute => GetCreaturAttByStarLv(attribute, group, creature[aptitudes[attribute]], star))
  // Stars and qualities count from 1, rows from 0.
  const skills = [DBMgr.creaturStarUpMap[group]?.[star - 1]?.skill, DBMgr.creaturAptitudeArr[quality - 1]?.haloSkill]
  const talents = (talentSkillList ?? []).reduce(
    (sum, id) => sum + (DBMgr.data.CreatursTalentDB[id]?.battlePower ?? 0),
    0,
  )
  return Math.floor(points + skillPower(skills) + talents)
}
