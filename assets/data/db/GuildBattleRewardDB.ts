import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { duelRewardRows } from '../features/guild/duel.ts'

/** What an attack on a stronghold of the guild duel brings, by how far in front it lies. */
export interface GuildBattleRewardRow {
  id: number
  /** Challenge points of a victory, by the stars that were fought for; of a plunder. */
  oneStarPoint: number
  tweStarPoint: number
  threeStarPoint: number
  scavengePoints: number
  /** What a plunder and a victory bring. */
  searchReward: Pair[]
  threeStarReward: Pair[]
}

export const links: Links<GuildBattleRewardRow> = { searchReward: 'pairs', threeStarReward: 'pairs' }

export const rows = byId<GuildBattleRewardRow>(duelRewardRows)
