import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { change } from '../heroes/change.ts'
import { nvwa } from '../heroes/nvwa.ts'
import { cardItem } from '../heroes/rows.ts'
import { wuchang } from '../heroes/wuchang.ts'
import { xuanwu } from '../heroes/xuanwu.ts'
import * as Get from '../mainLine/loot.ts'

/** A step of the first top-up. */
export interface FirstChargeRow {
  id: number
  /** Yuan in all. */
  Payment: number
  /** The hero's card comes first. */
  FirstReward: Pair[]
  /** Only the first step has rewards for a second and a third day. */
  SecondReward: Pair[]
  ThirdReward: Pair[]
  /** Where its button leads before it is reached: packs of `Giftbags`, or activities. */
  ChargeSkip: number[]
  /** One or two recommended packs, by their rows of `RechargeDB`, with their pictures and titles. */
  Giftbags: number[]
  GiftPack: string[]
  GiftName: string[]
}

export const links: Links<FirstChargeRow> = {
  FirstReward: 'pairs', SecondReward: 'pairs', ThirdReward: 'pairs', Giftbags: 'RechargeDB',
}

const [MONTH_CARDS, PRIVILEGE_CARD, LIFETIME_CARD] = [10_001, 12_001, 7001]
const COUPON: Pair = [216, 1]

interface Pack {
  recharge: number
  picture: string
  title: string
}

const newbieGift: Pack = { recharge: 7, picture: 'img_shouchong_libao1', title: '初入四海·超值礼包' }
const summonGift: Pack = { recharge: 58_321, picture: 'img_shouchong_libao2', title: '求仙起步礼包' }
const growthGift: Pack = { recharge: 58_322, picture: 'img_shouchong_libao3', title: '修行有成礼包' }
const monthCard: Pack = { recharge: 8, picture: 'img_shouchong_yueka1', title: '超级月卡' }
const vipCard: Pack = { recharge: 58_101, picture: 'img_shouchong_yueka2', title: '至尊月卡' }

function step(id: number, Payment: number, rewards: Pair[][], packs: Pack[], activities: number[]): FirstChargeRow {
  const [FirstReward = [], SecondReward = [], ThirdReward = []] = rewards
  const Giftbags = packs.map(({ recharge }) => recharge)
  return {
    id,
    Payment,
    FirstReward,
    SecondReward,
    ThirdReward,
    Giftbags,
    ChargeSkip: [...Giftbags, ...activities],
    GiftPack: packs.map(({ picture }) => picture),
    GiftName: packs.map(({ title }) => title),
  }
}

const firstDays = [
  [[cardItem(change), 1], Get.summons(5), Get.coins(50_000)],
  [Get.summons(5), Get.essence(30), Get.hourglasses(1)],
  [Get.summons(10), Get.fragmentChests(5), COUPON],
] satisfies Pair[][]

export const rows: Rows<FirstChargeRow> = byId([
  step(1, 6, firstDays, [newbieGift, monthCard], [MONTH_CARDS]),
  step(2, 30, [[[cardItem(xuanwu), 1], Get.summons(10), Get.essence(50)]], [monthCard, summonGift], [PRIVILEGE_CARD]),
  step(3, 98, [[[cardItem(wuchang), 1], Get.summons(20), Get.hourglasses(5)]], [vipCard, monthCard], [PRIVILEGE_CARD]),
  step(4, 198, [[[cardItem(nvwa), 1], Get.summons(30), Get.invitations(1)]], [vipCard, growthGift], [PRIVILEGE_CARD, LIFETIME_CARD]),
])
