import type { Rows } from '#model/db.ts'

/** A bonus of the three-team competition. */
export interface ArenaMultiBuffRow {
  id: number
  /** For the heroes of both sides. */
  skillId: number
  /** The race that it favours. */
  racialType?: number
}

export const rows: Rows<ArenaMultiBuffRow> = {}
