import type { Links, Pair } from '#model/db.ts'
import type { Num } from '#types'
import { byId } from '../byId.ts'
import { rewardSources } from '../features/rewardTotals/sources.ts'

/** A source of summon tickets and jade. */
export interface RewardTotalRow {
  id: number
  name: string
  explain: string
  /** One or two items, and all that this source has of them. */
  goal: Pair[]
  /** Activity template of the source; empty where it is none. */
  act_ID: Num
  jump: number
}

export const links: Links<RewardTotalRow> = { goal: 'pairs', jump: 'ItemsGetWayDB' }

export const rows = byId(rewardSources)
