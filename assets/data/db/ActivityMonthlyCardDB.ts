import type { Links, Pair, Rows } from '#model/db.ts'

/** A month card. */
export interface ActivityMonthlyCardRow {
  id: number
  activity: number
  type: number
  /** Row of `RechargeDB`. */
  condition: number
  purchaseReward: Pair[]
  reward: Pair[]
  text: string
  /** Days. */
  time: number
}

export const links: Links<ActivityMonthlyCardRow> = { purchaseReward: 'pairs', reward: 'pairs' }

export const rows: Rows<ActivityMonthlyCardRow> = {
  1: {
    id: 1, activity: 10001, type: 1, condition: 8, purchaseReward: [[4, '300']], reward: [[4, '100']], text: '立得300仙玉，此后30天每天领取100仙玉。',
    time: 30,
  },
}
