import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'

export type SecretSkill = Row<'OccupationSkillsDB'>

/** `type` of the secret skills that belong to single heroes. */
const EXCLUSIVE = 4

export const isExclusive = ({ type }: SecretSkill) => type === EXCLUSIVE

export const topLevelOf = ({ levelupskillID }: SecretSkill) => levelupskillID.length + 1

/** The row of `SkillDB` that has its name, its icon and the texts of all levels. */
export const firstLevelOf = ({ skillID }: SecretSkill) => skillID[0] ?? 0

/** What it takes to leave a level. */
export function secretSkillCost(skill: SecretSkill, level: number): readonly Pair[] {
  return DBMgr.data.OccupationSkillsUpDB[firstLevelOf(skill) + level - 1]?.consume ?? []
}
