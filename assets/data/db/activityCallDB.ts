import type { Rows } from '#model/db.ts'

/** A goal of the summon activity. */
export interface ActivityCallRow {
  id: number
  /** The term, and the round of goals within it. */
  activity: number
  wheel: number
  /** How many summons it asks for. */
  parameter: number
  /** Language id of its text on the summon screen. */
  describe2: number
}

export const rows: Rows<ActivityCallRow> = {}
