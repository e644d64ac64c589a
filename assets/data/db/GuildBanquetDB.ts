import type { OpenRow, Rows } from '#model/db.ts'

/** A dish of the guild banquet. */
export type GuildBanquetRow = OpenRow

export const rows: Rows<GuildBanquetRow> = {}
