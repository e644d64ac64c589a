import type { OpenRow, Rows } from '#model/db.ts'

/** A skill of a guild. */
export interface GuildSkillRow extends OpenRow {
  id: number
  unlockLv: number
}

export const rows: Rows<GuildSkillRow> = {}
