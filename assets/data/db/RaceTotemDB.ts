import type { OpenRow, Rows } from '#model/db.ts'

/** The totem of a race. */
export type RaceTotemRow = OpenRow

export const rows: Rows<RaceTotemRow> = {}
