import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { raceBossRewardRows } from '../features/towers/races.ts'

/** Rewards of a boss of a race tower. */
export interface RaceBossRewardRow {
  id: number
  pagodaId: number
  name: string
  /** The floor that has to be cleared. */
  raceTowerId: number
  BossReward: Pair[]
}

export const links: Links<RaceBossRewardRow> = { raceTowerId: 'RaceChapterDB', BossReward: 'pairs' }

export const rows = byId(raceBossRewardRows)
