import type { OpenRow, Rows } from '#model/db.ts'

/** An emblem. */
export type GuildIconRow = OpenRow

export const rows: Rows<GuildIconRow> = {}
