import type { Links, Pair, Rows } from '#model/db.ts'

/** A step of the first top-up. */
export interface FirstChargeRow {
  id: number
  /** Yuan in all. */
  Payment: number
  FirstReward: Pair[]
  SecondReward: Pair[]
  ThirdReward: Pair[]
  ChargeSkip: number[]
  Giftbags: number[]
  GiftPack: number[]
  GiftName: string[]
}

export const links: Links<FirstChargeRow> = { FirstReward: 'pairs', SecondReward: 'pairs', ThirdReward: 'pairs' }

export const rows: Rows<FirstChargeRow> = {
  1: {
    id: 1, Payment: 6, FirstReward: [[91004, '1'], [3, '20000']], SecondReward: [[5, '2']], ThirdReward: [[20500, '50']], ChargeSkip: [], Giftbags: [1],
    GiftPack: [], GiftName: [],
  },
  2: {
    id: 2, Payment: 30, FirstReward: [[91006, '1'], [3, '40000']], SecondReward: [[5, '4']], ThirdReward: [[20500, '100']], ChargeSkip: [], Giftbags: [1],
    GiftPack: [], GiftName: [],
  },
  3: {
    id: 3, Payment: 98, FirstReward: [[91005, '1'], [3, '60000']], SecondReward: [[5, '6']], ThirdReward: [[20500, '150']], ChargeSkip: [], Giftbags: [1],
    GiftPack: [], GiftName: [],
  },
  4: {
    id: 4, Payment: 198, FirstReward: [[91002, '1'], [3, '80000']], SecondReward: [[5, '8']], ThirdReward: [[20500, '200']], ChargeSkip: [], Giftbags: [1],
    GiftPack: [], GiftName: [],
  },
}
