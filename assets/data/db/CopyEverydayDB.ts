import type { OpenRow, Rows } from '#model/db.ts'

/** A daily dungeon. */
export type CopyEverydayRow = OpenRow

export const rows: Rows<CopyEverydayRow> = {}
