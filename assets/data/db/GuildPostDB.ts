import type { OpenRow, Rows } from '#model/db.ts'

/** A post in a guild. */
export type GuildPostRow = OpenRow

export const rows: Rows<GuildPostRow> = {}
