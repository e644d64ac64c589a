import type { OpenRow, Rows } from '#model/db.ts'

/** What a guild duel brings to auction. */
export type GuildBattleAuctionRewardRow = OpenRow

export const rows: Rows<GuildBattleAuctionRewardRow> = {}
