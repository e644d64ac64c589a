import type { Rows } from '#model/db.ts'

/** A bonus against the world boss. */
export interface WorldBossBuffRow {
  id: number
  stage: number
  day: number
  /** Skills for the heroes, and for the boss, 0 for none. */
  skillid: number
  skillid1: number
}

export const rows: Rows<WorldBossBuffRow> = {}
