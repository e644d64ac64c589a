import type { Rows } from '#model/db.ts'
import { skillTables } from '../skills/index.ts'

/** Whom a line of a skill reaches. */
export interface TargetRow {
  id: number
  /** Whose fighters count, 1 to 11: the caster, allies, allies but the caster, the captain, enemies, ... */
  target: number
  /** How they are chosen, 0 to 18: all, those in the rectangle, the nearest, the weakest, ... */
  targetType: number
  par: number[]
}

export const rows: Rows<TargetRow> = skillTables.targets
