import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { guildBossRankRewards } from '../features/guild/bosses.ts'

/** Rewards by rank against the guild boss. */
export interface GuildCopyRankingRow {
  id: number
  /** First and last rank. */
  ranking: number[]
  reward: Pair[]
}

export const links: Links<GuildCopyRankingRow> = { reward: 'pairs' }

export const rows = byId<GuildCopyRankingRow>(guildBossRankRewards)
