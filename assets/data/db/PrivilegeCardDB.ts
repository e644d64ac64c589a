/*
 * Defines the privilege card as a single row that, unlike the lifetime card, has a duration and no
 * weekly reward.
 */
import type { Links, Pair, Rows } from '#model/db.ts'
import * as Get from '../mainLine/loot.ts'
import { PRIVILEGE_DAYS, privilegeTreasures } from '../treasures/cardTreasures.ts'
import { cardItem } from '../treasures/rows.ts'

/** The privilege card. */
export interface PrivilegeCardRow {
  id: number
  Reward: Pair[]
  /** Five treasures that come with it. */
  Reward_gubao: Pair[]
  dailyReward: Pair[]
  /** Days. */
  time: number
}

export const links: Links<PrivilegeCardRow> = { Reward: 'pairs', Reward_gubao: 'pairs', dailyReward: 'pairs' }

/**
 * The duration comes from the constant kept beside the card's treasures, so change it there; the
 * treasures become items through `cardItem`, one of each.
 */
export const rows: Rows<PrivilegeCardRow> = {
  1: {
    id: 1,
    Reward: [Get.jade(680)],
    Reward_gubao: privilegeTreasures.map(({ id }) => [cardItem(id), 1]),
    dailyReward: [Get.jade(60), Get.essence(10)],
    time: PRIVILEGE_DAYS,
  },
}
