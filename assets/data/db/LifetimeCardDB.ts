/*
 * Defines the lifetime card as a single row whose rewards are all lists of pairs. Currencies come
 * from the loot helpers, while the treasures are chosen in `cardTreasures.ts`.
 */
import type { Links, Pair, Rows } from '#model/db.ts'
import * as Get from '../mainLine/loot.ts'
import { lifetimeTreasures } from '../treasures/cardTreasures.ts'
import { cardItem } from '../treasures/rows.ts'

/** The lifetime card. */
export interface LifetimeCardRow {
  id: number
  /** Four treasures that come with it. */
  Reward_gubao: Pair[]
  Reward: Pair[]
  dailyReward: Pair[]
  weeklyReward: Pair[]
}

export const links: Links<LifetimeCardRow> = {
  Reward_gubao: 'pairs', Reward: 'pairs', dailyReward: 'pairs', weeklyReward: 'pairs',
}

/**
 * `cardItem` converts each treasure's id into the id of an item, because a pair needs an item; one
 * of each is given.
 */
export const rows: Rows<LifetimeCardRow> = {
  1: {
    id: 1,
    Reward_gubao: lifetimeTreasures.map(({ id }) => [cardItem(id), 1]),
    Reward: [Get.jade(1980), Get.summons(10)],
    dailyReward: [Get.jade(50), Get.coins(10000)],
    weeklyReward: [Get.summons(2), Get.hourglasses(2)],
  },
}
