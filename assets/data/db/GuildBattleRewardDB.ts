import type { OpenRow, Rows } from '#model/db.ts'

/** Points of a guild duel. */
export type GuildBattleRewardRow = OpenRow

export const rows: Rows<GuildBattleRewardRow> = {}
