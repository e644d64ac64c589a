import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { welfareRewards } from '../features/events/newHero.ts'

/** A top-up reward of the new-hero event. Its id begins with that of the activity. */
export interface NewHeroActivityMoneyRow {
  id: number
  /** 1: for one day's recharge; any other: for the number of days with a recharge. */
  type: number
  /** The day of the event, and the yuan that it takes. */
  day1: number
  money: number
  /** Days with a recharge. */
  day2: number
  reward: Pair[]
}

export const links: Links<NewHeroActivityMoneyRow> = { reward: 'pairs' }

export const rows = byId(welfareRewards)
