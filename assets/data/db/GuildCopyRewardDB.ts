import type { Pair, Rows } from '#model/db.ts'

/** Rewards by damage to a guild boss. */
export interface GuildCopyRewardRow {
  id: number
  copyId: number
  reward: Pair[]
  /** The item whose picture flies out of the boss. */
  icon: number
}

export const rows: Rows<GuildCopyRewardRow> = {}
