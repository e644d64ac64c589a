import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { levels } from '../features/heroPass/levels.ts'

/** A level of the hero pass. */
export interface HeroWarOrderRow {
  id: number
  /** Group of levels. */
  activity: number
  warOrderLv: number
  /** Experience from this level to the next. */
  active: number
  /** Item 0 is a fragment of the chosen hero. */
  freeReward: Pair[]
  paidReward: Pair[]
  /** 1: a big reward. */
  mark: number
}

export const links: Links<HeroWarOrderRow> = { freeReward: 'pairs', paidReward: 'pairs' }

export const rows = byId(levels)
