import type { OpenRow, Rows } from '#model/db.ts'

/** A mark of a monster. */
export type MonsterTagRow = OpenRow

export const rows: Rows<MonsterTagRow> = {}
