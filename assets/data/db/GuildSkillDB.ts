import type { OpenRow, Rows } from '#model/db.ts'
import type { Num } from '#types'

/** A skill of a guild. */
export interface GuildSkillRow extends OpenRow {
  id: number
  unlockLv: number
  /** 6: a passive skill in fights against the guild's boss, whose id is the first parameter. */
  effectType: number
  parameter: Num[]
}

export const rows: Rows<GuildSkillRow> = {}
