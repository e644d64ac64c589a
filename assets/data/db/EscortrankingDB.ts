/*
 * Keys the escort feature's ranking rows by id and declares their rewards as pairs; the values
 * themselves are kept with the feature.
 */
import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { escortRankingRows } from '../features/pvp/escort.ts'

/** Rewards by rank in the ship escort. */
export interface EscortrankingRow {
  id: number
  ranking: number[]
  Reward: Pair[]
}

export const links: Links<EscortrankingRow> = { Reward: 'pairs' }

export const rows: Rows<EscortrankingRow> = byId(escortRankingRows)
