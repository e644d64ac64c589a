import type { Links, Pair, Rows } from '#model/db.ts'

/** A mission that heroes can be sent on. */
export interface TaskDispatchRow {
  id: number
  name: string
  /** 1 to 6. */
  star: number
  weight: number
  /** Seconds. */
  time: number
  consume: Pair
  rewardClearId: Pair[]
  /** Hero places. */
  quantity: number
  /** Conditions: 1 star, 2 occupation, 3 race; with their values in `parameter`. */
  type: number[]
  parameter: number[]
}

export const links: Links<TaskDispatchRow> = { consume: 'pairs', rewardClearId: 'pairs' }

export const rows: Rows<TaskDispatchRow> = {
  1: {
    id: 1, name: '替樵夫送信', star: 1, weight: 300, time: 1800, consume: [4, '0'], rewardClearId: [[3, '1500'], [10, '5']], quantity: 1, type: [],
    parameter: [],
  },
  2: {
    id: 2, name: '巡视田庄', star: 2, weight: 250, time: 3600, consume: [4, '0'], rewardClearId: [[3, '3000'], [10, '10']], quantity: 1, type: [1],
    parameter: [1],
  },
  3: {
    id: 3, name: '护送商队', star: 3, weight: 200, time: 5400, consume: [4, '0'], rewardClearId: [[3, '4500'], [10, '15']], quantity: 2, type: [2],
    parameter: [1],
  },
  4: {
    id: 4, name: '采药昆仑', star: 4, weight: 120, time: 7200, consume: [4, '0'], rewardClearId: [[3, '6000'], [10, '20'], [5, '1']], quantity: 2,
    type: [2, 1], parameter: [3, 2],
  },
  5: {
    id: 5, name: '夜探古墓', star: 5, weight: 60, time: 9000, consume: [4, '0'], rewardClearId: [[3, '7500'], [10, '25'], [5, '2']], quantity: 3,
    type: [3, 2], parameter: [5, 4],
  },
  6: {
    id: 6, name: '蓬莱访仙', star: 6, weight: 20, time: 10800, consume: [4, '0'], rewardClearId: [[3, '9000'], [10, '30'], [5, '3']], quantity: 3,
    type: [3, 1], parameter: [1, 4],
  },
}
