import type { OpenRow, Rows } from '#model/db.ts'

/** A gift to the guild. */
export type GuildGiftRow = OpenRow

export const rows: Rows<GuildGiftRow> = {}
