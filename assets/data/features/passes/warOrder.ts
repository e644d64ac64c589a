/*
 * Defines the battle pass: its activity and price, the reward rows of its levels, its two items
 * and the contents of its chest. Rewards of a level come either from a fixed table for every fifth
 * level or from formulas that grow with each group of five. After the last level one more row
 * hands out the chest, which leads through its item to the drop table.
 */
import type { ActivityWarOrderRow } from '#db/ActivityWarOrderDB.ts'
import type { ItemsRow } from '#db/itemsDB.ts'
import { Feature } from '#enums/Feature.ts'
import type { Pair } from '#model/db.ts'
import { PASS_EXPERIENCE } from '#modules/activity/warOrder.ts'
import { activity } from '../../activities.ts'
import * as Get from '../../mainLine/loot.ts'
import { pricing } from '../../products.ts'

// The battle pass: 30 levels for four weeks, of which the daily tasks bring 120 experience a day at most.

const ACTIVITY_TYPE = 1
/**
 * This and the next two constants share a number but serve different tables, so they can change
 * independently.
 */
const PRICING = 57_100
const FIRST_LEVEL_ID = 57_100
/**
 * Links three things: the reward of the row after the last level, the item's id and `param`, and
 * the id of `boxDrop`.
 */
const BOX = 57_100
const LAST_LEVEL = 30
/**
 * Levels 0 to 29 ask for this much, 2400 in all, which is 20 days at the daily most of 120.
 */
const LEVEL_EXPERIENCE = 80
const BOX_EXPERIENCE = 100

const heroPills = (count: number): Pair => [40_001, count]

export const passActivity = activity(6001, '山海战令', {
  days: 28,
  parameter1: 1,
  activityType: ACTIVITY_TYPE,
  unlockId: Feature.DAILY_TASKS,
  pricingId: PRICING,
  sort: 1,
})

export const passPricing = pricing(PRICING, '豪华战令', 68, [Get.jade(680)])

/** What the levels between two big rewards bring, in the first five and in the last five. */
const usual: [free: (step: number) => Pair, paid: (step: number) => Pair][] = [
  [step => Get.coins(10_000 + 5000 * step), step => Get.coins(30_000 + 15_000 * step)],
  [step => heroPills(2000 + 1000 * step), step => heroPills(6000 + 3000 * step)],
  [step => Get.jade(20 + 5 * step), step => Get.jade(80 + 20 * step)],
  [() => Get.hourglasses(1), step => Get.hourglasses(2 + Math.floor(step / 2))],
]

/**
 * The first pair is free and the others are paid. Level 0 and the multiples of 5 up to 30 must all
 * be here, because the formulas have no entry of their own for them.
 */
const big: Partial<Record<number, [free: Pair, ...paid: Pair[]]>> = {
  0: [Get.summons(1), Get.summons(3)],
  5: [Get.summons(2), Get.fragmentChests(3), Get.jade(100)],
  10: [Get.summons(2), Get.treasureShards(3), Get.summons(5)],
  15: [Get.summons(3), Get.fragmentChests(5), Get.essence(60)],
  20: [Get.summons(3), Get.treasureShards(5), Get.summons(8)],
  25: [Get.summons(4), Get.fragmentChests(8), Get.essence(120)],
  30: [Get.fragmentChests(2), Get.invitations(1), Get.summons(10)],
}

function rewardsOf(level: number): [free: Pair, ...paid: Pair[]] {
  const own = big[level]
  if (own) return own
  const step = Math.floor(level / 5)
  // Level 7 has step 1 and takes the second entry: 3000 pills free, 9000 paid. A multiple of 5
  // missing from `big` would give index -1 and fall back to the coins.
  const [free, paid] = usual[(level % 5) - 1] ?? usual[0]!
  return [free(step), paid(step)]
}

/**
 * The last level asks for 0, as no ordinary level follows. Level 0 is divisible by 5 too, so
 * `mark` tests for it separately and leaves it unmarked.
 */
const level = (warOrderLv: number): ActivityWarOrderRow => {
  const [free, ...paidReward] = rewardsOf(warOrderLv)
  return {
    id: FIRST_LEVEL_ID + warOrderLv,
    activity: ACTIVITY_TYPE,
    rewardType: 1,
    warOrderLv,
    active: warOrderLv < LAST_LEVEL ? LEVEL_EXPERIENCE : 0,
    freeReward: [free],
    paidReward,
    mark: warOrderLv && warOrderLv % 5 === 0 ? 1 : 0,
  }
}

/**
 * Level 0 is included, hence 31 ordinary rows. The chest row keeps only the id 57_131 and level 31
 * from `level`; its rewards, experience and type are replaced, so the spread must come first.
 */
export const passLevels: ActivityWarOrderRow[] = [
  ...Array.from({ length: LAST_LEVEL + 1 }, (_, index) => level(index)),
  {
    ...level(LAST_LEVEL + 1),
    rewardType: 2,
    active: BOX_EXPERIENCE,
    freeReward: [[BOX, 1]],
    paidReward: [],
    mark: 1,
  },
]

const usualItem = { quality: 5, bagType: 0, effectPlay: '', quickUse: 0, ItemGetWay: [] }

export const passItems: ItemsRow[] = [
  {
    ...usualItem,
    id: BOX,
    name: '战令宝箱',
    type: 7,
    icon: `Item_${BOX}`,
    type2text: '礼包',
    desc: '战令满级之后，活跃仍有回报。',
    param: [BOX],
  },
  {
    ...usualItem,
    id: PASS_EXPERIENCE,
    name: '战令经验',
    type: 2,
    icon: `Item_${PASS_EXPERIENCE}`,
    type2text: '材料',
    desc: '完成日常任务所得的活跃，用来提升山海战令。',
    param: [],
  },
]

/**
 * Each entry is an item, its count and a share; the six shares add up to 100.
 */
export const boxDrop = {
  id: BOX,
  droptype: 0,
  itemid: [
    [...Get.summons(2), 15],
    [...Get.fragmentChests(1), 15],
    [...Get.treasureShards(1), 15],
    [...Get.jade(60), 20],
    [...Get.hourglasses(1), 20],
    [...Get.coins(50_000), 15],
  ].map(entry => entry.map(Number)),
}
