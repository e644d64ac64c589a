/*
 * Describes the pop-up gifts in one list and derives three tables from it: the sets with their
 * triggers and duration, the wares of each chain, and recharge products for the wares that cost
 * money. A gift's place in the list and a ware's place in its chain yield the ids, so the tables
 * refer to each other by number alone.
 */
import type { TimeLimitedGiftRow } from '#db/TimeLimitedGiftDB.ts'
import type { TimeLimitedGiftSetRow } from '#db/TimeLimitedGiftSetDB.ts'
import { ProductType } from '#enums/ProductType.ts'
import type { Pair } from '#model/db.ts'
import { GiftTrigger } from '#modules/limitGift/GiftTrigger.ts'
import { houyi } from '../../heroes/houyi.ts'
import { nezha } from '../../heroes/nezha.ts'
import { cardItem, fragmentItem, weaponItem } from '../../heroes/rows.ts'
import * as Get from '../../mainLine/loot.ts'
import { product } from '../../products.ts'

/** In vouchers where `vouchers` says so, for money with `yuan`, else free. */
interface Ware {
  /**
   * Give a ware `yuan` or `vouchers`, not both: the two are copied independently into `pay` and
   * `nonPay`. With neither, `pay` is 0 and `nonPay` is empty, which makes it free.
   */
  items: Pair[]
  yuan?: number
  vouchers?: number
}

/**
 * The ids are left out because they follow from the gift's place in the list.
 */
interface Gift extends Omit<TimeLimitedGiftSetRow, 'id' | 'giftId'> {
  name: string
  label: string
  discount: string
  giftTips: string
  background?: string
  chain: Ware[]
}

/** Where a gift may pop up: over the main screen, outside of fights, when no window is open. */
const MAIN_SCREEN = ['Canvas/MainUI/bottom']
const VOUCHER = 212
/** The hero card or artifact that a gift is about. */
const FEATURED = 0
/**
 * A chain can hold at most ten wares; an eleventh would get the id of the next gift's first ware.
 */
const IDS_PER_GIFT = 10

/**
 * Add new gifts at the end, since inserting or removing one renumbers those behind it.
 * `triggerType` and `parameter` run in parallel: the last gift pairs LOGIN with 4 and CHECKPOINT
 * with 210. A chain that uses FEATURED also needs `trendsData`, which names the real item.
 */
const gifts: Gift[] = [
  {
    name: '初露锋芒',
    label: '一战成名，正是乘胜而上之时',
    discount: '超值贺礼',
    giftTips: '恭喜道友击退强敌！这份贺礼只在今日奉上。',
    background: 'libao_chulu',
    triggerType: [GiftTrigger.CHECKPOINT],
    parameter: [210],
    showSystem: MAIN_SCREEN,
    trendsData: 0,
    hours: 12,
    restDays: 0,
    chain: [{ items: [Get.jade(120), Get.summons(3), Get.essence(20), Get.coins(30_000)], yuan: 6 }],
  },
  {
    name: '仙缘天降',
    label: '三头六臂，踏火而来',
    discount: '哪吒助阵',
    giftTips: '道友仙缘深厚，哪吒愿助你一臂之力。',
    triggerType: [GiftTrigger.SUMMONS],
    parameter: [80],
    showSystem: MAIN_SCREEN,
    trendsData: cardItem(nezha),
    hours: 24,
    restDays: 0,
    chain: [
      { items: [Get.summons(1), Get.coins(10_000)] },
      { items: [[FEATURED, 1], Get.jade(300)], yuan: 30 },
      { items: [[fragmentItem(nezha), 10]] },
      { items: [[fragmentItem(nezha), 40], Get.jade(680)], yuan: 68 },
      { items: [Get.summons(5), Get.essence(50)] },
    ],
  },
  {
    name: '神兵出世',
    label: '彤弓素矢，九日曾落',
    discount: '神兵降世',
    giftTips: '道友威名远播，落日神弓寻主而来。',
    triggerType: [GiftTrigger.CHECKPOINT],
    parameter: [410],
    showSystem: MAIN_SCREEN,
    trendsData: weaponItem(houyi),
    hours: 24,
    restDays: 0,
    chain: [
      { items: [[FEATURED, 1], Get.artifactCrystals(10)], yuan: 18 },
      { items: [Get.artifactCrystals(10)] },
      { items: [[FEATURED, 2], Get.artifactCrystals(30)], yuan: 45 },
      { items: [Get.artifactCrystals(20), Get.forgeCoins(5)] },
    ],
  },
  {
    name: '故友来访',
    label: '久别重逢，略备薄礼',
    discount: '每周一会',
    giftTips: '远方故友登门，带来了一路收集的好物。',
    triggerType: [GiftTrigger.LOGIN, GiftTrigger.CHECKPOINT],
    parameter: [4, 210],
    showSystem: MAIN_SCREEN,
    trendsData: 0,
    hours: 24,
    restDays: 7,
    chain: [
      { items: [Get.hourglasses(1), Get.coins(10_000)] },
      { items: [Get.jade(60), Get.summons(2)], vouchers: 6 },
      { items: [Get.hourglasses(2), Get.essence(10)] },
    ],
  },
]

/**
 * The first gift has 58_210 and the second 58_220.
 */
const idOf = (index: number) => 58_210 + IDS_PER_GIFT * index

export const giftSets = gifts.map(
  ({ triggerType, parameter, showSystem, trendsData, hours, restDays }, index): TimeLimitedGiftSetRow => {
    const id = idOf(index)
    return { id, giftId: id, triggerType, parameter, showSystem, trendsData, hours, restDays }
  },
)

/**
 * The wares repeat their gift's texts, and `sort` counts from 1. FEATURED is passed on as item id
 * 0, not replaced here.
 */
export const giftProducts = gifts.flatMap(({ name, label, discount, giftTips, background = '', chain }, index) =>
  chain.map(({ items, yuan, vouchers }, place): TimeLimitedGiftRow => {
    // The third ware of the second gift becomes 58_222. For a ware with a price in yuan this
    // number also goes into `pay`, where it names the recharge product.
    const id = idOf(index) + place
    return {
      id,
      giftId: idOf(index),
      sort: place + 1,
      name,
      label,
      discount,
      giftTips,
      background,
      commodity: items,
      pay: yuan ? id : 0,
      nonPay: vouchers ? [[VOUCHER, vouchers]] : [],
    }
  }),
)

/**
 * Must compute ids just as `giftProducts` does, or `pay` would point at no product. Free and
 * voucher wares yield nothing, so the second gift adds only 58_221 and 58_223.
 */
export const giftRecharges = gifts.flatMap(({ name, chain }, index) =>
  chain.flatMap(({ yuan }, place) => (yuan ? product(idOf(index) + place, name, yuan, ProductType.OTHER) : [])),
)
