import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { rankingRows } from '../features/worldMap/strongholds.ts'

/** What the ranks of a stronghold get once it is taken. */
export interface StrongholdRankingRow {
  id: number
  strongholdId: number
  /** First and last rank. */
  ranking: number[]
  reward: Pair[]
}

export const links: Links<StrongholdRankingRow> = { strongholdId: 'strongholdDB', reward: 'pairs' }

export const rows = byId<StrongholdRankingRow>(rankingRows)
