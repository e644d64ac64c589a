import type { OpenRow, Rows } from '#model/db.ts'

/** Rewards by damage to a guild boss. */
export interface GuildCopyRewardRow extends OpenRow {
  id: number
  copyId: number
}

export const rows: Rows<GuildCopyRewardRow> = {}
