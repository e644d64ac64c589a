import type { OpenRow, Rows } from '#model/db.ts'

/** A guild boss. */
export type GuildCopyRow = OpenRow

export const rows: Rows<GuildCopyRow> = {}
