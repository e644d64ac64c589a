import type { OpenRow, Rows } from '#model/db.ts'

/** A level of a guild. */
export type GuildLvRow = OpenRow

export const rows: Rows<GuildLvRow> = {}
