import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { realmDayRows } from '../features/bosses/realm.ts'

/** Daily rewards of the secret realm. They are claimed in the order of their ids, which count from 1. */
export interface DaoYunDayRankRewardRow {
  id: number
  /** The difficulty that the damage is asked for. */
  hardId: number
  /** Damage in hundredths of a percent. */
  hardPer: number
  hardReward: Pair[]
}

export const links: Links<DaoYunDayRankRewardRow> = { hardReward: 'pairs' }

export const rows = byId(realmDayRows)
