/*
 * Defines the weekly card: its activity, its price and its rewards, one set of them given daily.
 */
import type { WeeklyCardRow } from '#db/WeeklyCardDB.ts'
import { Feature } from '#enums/Feature.ts'
import { activity } from '../../activities.ts'
import * as Get from '../../mainLine/loot.ts'
import { pricing } from '../../products.ts'

/**
 * Ties the activity to its price row, and must differ from the battle pass's, as both prices land
 * in one table.
 */
const PRICING = 57_140
const HALL_GROUP = 2

export const cardActivity = activity(9001, '周卡', {
  parameter1: HALL_GROUP,
  unlockId: Feature.ACTIVITY_HALL,
  pricingId: PRICING,
})

export const cardPricing = pricing(PRICING, '周卡', 18)

export const weeklyCard: WeeklyCardRow = {
  id: 1,
  Reward: [Get.jade(180), Get.summons(2)],
  dailyReward: [Get.jade(60), Get.summons(1), Get.coins(20_000)],
}
