/*
 * Indexes the imported `sageDifficulties` by `id`; besides the fixed fields a row may carry a
 * number for any `Attribute`, and one it leaves out reads as undefined, not 0.
 */
import type { Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { sageDifficulties } from '../features/pvp/sage.ts'
import type { Attribute } from './AttritubeDB.ts'

/** How strong such an opponent is. */
export interface SageRobotDifficultyRow extends Partial<Record<Attribute, number>> {
  id: number
  roleGrade: number
  roleGrade2: number
  Stars: number
  fightingCapacity: number
  roleOrder: number
  weaponGrade: number
  weaponStarID: number
  weaponOrder: number
  gubaoStar: number
  battlePower: number
}

export const rows: Rows<SageRobotDifficultyRow> = byId(sageDifficulties)
