import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { rechargeTiers } from '../features/welfare/recharge.ts'

/** A tier of the reward for what is topped up during an activity. */
export interface AccumulatedRechargeTimeRow {
  id: number
  /** Which activities have it, by their `activityType`. */
  activityType: number
  /** By which it is claimed. */
  rechargeID: number
  /** Yuan that it takes. */
  money: number
  reward: Pair[]
  /** 1: the page may show it beside the list. */
  display: number
}

export const links: Links<AccumulatedRechargeTimeRow> = { reward: 'pairs' }

export const rows = byId(rechargeTiers)
