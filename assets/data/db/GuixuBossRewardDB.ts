import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { bossRewardRows } from '../features/towers/guixu.ts'

/** Rewards of a boss of the Guixu tower. */
export interface GuixuBossRewardRow {
  id: number
  name: string
  /** The storey that has to be cleared. */
  GuixuChapterId: number
  BossReward: Pair[]
}

export const links: Links<GuixuBossRewardRow> = { GuixuChapterId: 'GuixuChapterDB', BossReward: 'pairs' }

export const rows = byId(bossRewardRows)
