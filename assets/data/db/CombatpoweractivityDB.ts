import type { OpenRow, Rows } from '#model/db.ts'

/** A goal of the combat power activity. */
export type CombatpoweractivityRow = OpenRow

export const rows: Rows<CombatpoweractivityRow> = {}
