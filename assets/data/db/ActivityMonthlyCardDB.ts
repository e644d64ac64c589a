import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import * as Get from '../mainLine/loot.ts'

/** A month card. */
export interface ActivityMonthlyCardRow {
  id: number
  /** `activityType` of its activity. */
  activity: number
  /** 1 the common card, else the VIP card. */
  type: number
  /** Row of `RechargeDB`. */
  condition: number
  purchaseReward: Pair[]
  reward: Pair[]
  text: string
  /** Days; 0 without end. */
  time: number
}

export const links: Links<ActivityMonthlyCardRow> = { condition: 'RechargeDB', purchaseReward: 'pairs', reward: 'pairs' }

export const rows: Rows<ActivityMonthlyCardRow> = byId([
  {
    id: 1,
    activity: 1,
    type: 1,
    condition: 8,
    purchaseReward: [Get.jade(300)],
    reward: [Get.jade(100)],
    text: '30天共得3300仙玉',
    time: 30,
  },
  {
    id: 2,
    activity: 1,
    type: 2,
    condition: 58_101,
    purchaseReward: [Get.jade(600), Get.summons(5), Get.invitations(1)],
    reward: [Get.jade(150), Get.summons(1), Get.hourglasses(1)],
    text: '30天共得5100仙玉、35枚求仙令',
    time: 30,
  },
])
