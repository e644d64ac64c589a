import type { Rows, StageRow } from '#model/db.ts'

/** A world boss. */
export interface WorldBOSSRow extends StageRow {
  act_id: number
  name: string
  sceneSoundID: number
  /** Up to these player levels the heroes get the skill at the same place. */
  CompesitionLv: number[]
  CompesitionBuff: number[]
}

export const rows: Rows<WorldBOSSRow> = {}
