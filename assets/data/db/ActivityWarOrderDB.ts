import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { passLevels } from '../features/passes/warOrder.ts'

/** A level of the battle pass, from 0 on; behind the last one a row for what comes beyond it. */
export interface ActivityWarOrderRow {
  id: number
  /** `activityType` of the activities that use the row. */
  activity: number
  /** 1 a level, 2 the box beyond the last level. */
  rewardType: number
  warOrderLv: number
  /** Experience to the next level, or for each box. */
  active: number
  freeReward: Pair[]
  /** For those who bought the pass. */
  paidReward: Pair[]
  /** 1: a big reward. */
  mark: number
}

export const links: Links<ActivityWarOrderRow> = { freeReward: 'pairs', paidReward: 'pairs' }

export const rows: Rows<ActivityWarOrderRow> = byId(passLevels)
