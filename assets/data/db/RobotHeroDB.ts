/*
 * Gathers the heroes of made-up opponents into one table, from the lessons and from the feature
 * folders. `RobotRanksDB` points at these rows by id, three for each opponent.
 */
import type { Links } from '#model/db.ts'
import { lessonHeroRows } from '../lessons/rows.ts'
import { type RowList, table } from '../table.ts'

/** A hero of such an opponent. */
export interface RobotHeroRow {
  id: number
  roleId: number
  roleGrade: number
  roleGrade2: number
  Stars: number
  roleOrder: number
  /** Talent, as a row of `SkillDB`. */
  skillId: number
  weaponGrade: number
  weaponStarID: number
  weaponOrder: number
  fightingCapacity: number
}

export const links: Links<RobotHeroRow> = { roleId: 'RoleDB', skillId: 'SkillDB' }

/**
 * The bundler resolves the pattern, so it must stay a literal. A `RobotHeroDB.ts` directly in a
 * feature's folder joins by exporting `rows`; a deeper one is not matched.
 */
const ofFeatures = import.meta.glob<RowList<RobotHeroRow>>('../features/*/RobotHeroDB.ts', { eager: true, import: 'rows' })

export const rows = table<RobotHeroRow>('RobotHeroDB', lessonHeroRows, ...Object.values(ofFeatures))
