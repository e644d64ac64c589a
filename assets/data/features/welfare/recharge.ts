/*
 * Sets up the recharge activity and the reward tiers reached by the money paid while it lasts.
 */
import type { AccumulatedRechargeTimeRow } from '#db/accumulatedRechargeTimeDB.ts'
import { Feature } from '#enums/Feature.ts'
import type { Pair } from '#model/db.ts'
import { activity } from '../../activities.ts'
import * as Get from '../../mainLine/loot.ts'

const HALL_GROUP = 2
const FIRST_TIER = 58_401

/** Yuan topped up during the activity, and what they bring. */
const TIERS: readonly (readonly [money: number, reward: Pair[], isFeatured?: boolean])[] = [
  [6, [Get.coins(20_000), Get.hourglasses(1)]],
  [30, [Get.summons(3), Get.coins(50_000)], true],
  [68, [Get.invitations(2), Get.essence(60), Get.hourglasses(3)]],
  [128, [Get.summons(10), Get.treasureMaps(5)], true],
  [328, [Get.fragmentChests(5), Get.treasureShards(5), Get.forgeCoins(300)]],
  [648, [Get.summons(20), Get.invitations(5), Get.treasureMaps(10)], true],
  [1000, [Get.fragmentChests(10), Get.treasureShards(10), Get.artifactCrystals(200)]],
  [2000, [Get.summons(50), Get.fragmentChests(20), Get.treasureShards(20), Get.marrow(200)], true],
]

/**
 * A tier's number comes from its position and fills both `id` and `rechargeID`: 6 yuan is 58401,
 * 2000 yuan is 58408. Inserting a tier in the middle would hand existing numbers to other rewards,
 * so mind the order. Tiers without the third entry leave `isFeatured` undefined and get a
 * `display` of 0.
 */
export const rechargeTiers: AccumulatedRechargeTimeRow[] = TIERS.map(([money, reward, isFeatured], index) => ({
  id: FIRST_TIER + index,
  activityType: 1,
  rechargeID: FIRST_TIER + index,
  money,
  reward,
  display: isFeatured ? 1 : 0,
}))

export const rechargeActivity = activity(26_001, '累充豪礼', {
  days: 7,
  parameter1: HALL_GROUP,
  unlockId: Feature.ACTIVITY_HALL,
})
