/*
 * Builds the seven-day challenge: its activity, the way that leads to it, the tasks of each day
 * and a pair of gifts for each day. Tasks and day rows meet through taskId, gifts and products
 * through rechargeId, so both sides of a link compute the same id from the same position.
 * Reordering days or gifts therefore changes what an id stands for.
 */
import type { ActivityRow } from '#db/activityDB.ts'
import type { ItemsGetWayRow } from '#db/ItemsGetWayDB.ts'
import type { RechargeRow } from '#db/RechargeDB.ts'
import type { SevenDaysChallengeTaskRow } from '#db/SevenDaysChallengeTaskDB.ts'
import type { SevenDaysGiftRow } from '#db/SevenDaysGiftDB.ts'
import type { TaskRow } from '#db/TaskDB.ts'
import { Circulate } from '#enums/Circulate.ts'
import { Feature } from '#enums/Feature.ts'
import { ProductType } from '#enums/ProductType.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import type { Pair } from '#model/db.ts'
import { activity } from '../../activities.ts'
import { place } from '../../itemWays.ts'
import * as Get from '../../mainLine/loot.ts'
import { product } from '../../products.ts'
import { type Ask, task } from '../activities/tasks.ts'

const CELEBRATION_GROUP = 3
/** Seven days of challenges, and three more to buy their gifts. */
const DAYS = 10
/**
 * Must equal the length of each day's list, because the day rows build their ids from this number
 * without looking at the list. A fifth task would get a row, but no day would name it.
 */
const TASKS_OF_DAY = 4

export const challengeActivity: ActivityRow = activity(14_001, '七日挑战', {
  days: DAYS,
  circulate: Circulate.ONCE,
  parameter1: CELEBRATION_GROUP,
  label: 'bq_tiaozhan',
  unlockId: Feature.EIGHT_DAY_SIGN_IN,
})

export const challengeWay: ItemsGetWayRow = {
  ...place(56_700, '七日挑战', Feature.EIGHT_DAY_SIGN_IN, UIEnums.CELEBRATIONCHALLENGE),
  activeId: 14,
}

/** What can be done on any day, so that nobody who comes late is left out. */
const days: [Ask, target: number][][] = [
  [
    ['idleClaim', 1],
    ['heroLevelUp', 5],
    ['summon', 1],
    ['quickBattle', 1],
  ],
  [
    ['idleClaim', 2],
    ['heroLevelUp', 10],
    ['summon', 3],
    ['quickBattle', 2],
  ],
  [
    ['idleClaim', 2],
    ['heroLevelUp', 15],
    ['purchase', 1],
    ['quickBattle', 2],
  ],
  [
    ['idleClaim', 3],
    ['heroLevelUp', 15],
    ['summon', 5],
    ['purchase', 2],
  ],
  [
    ['idleClaim', 3],
    ['heroLevelUp', 20],
    ['summon', 5],
    ['quickBattle', 3],
  ],
  [
    ['idleClaim', 3],
    ['heroLevelUp', 20],
    ['purchase', 3],
    ['quickBattle', 3],
  ],
  [
    ['idleClaim', 3],
    ['heroLevelUp', 25],
    ['summon', 10],
    ['purchase', 3],
  ],
]
/**
 * Goes by the task's place in the day, the same on all seven days; a place beyond the fourth would
 * give nothing.
 */
const REWARDS: Pair[][] = [[Get.jade(20)], [Get.essence(8)], [Get.summons(1)], [Get.coins(12_000)]]
/**
 * Day and index count from 0, so the last task of the seventh day is 56,800 + 60 + 3 = 56,863.
 */
const taskId = (day: number, index: number) => 56_800 + 10 * day + index

export const challengeTasks: TaskRow[] = days.flatMap((tasks, day) =>
  tasks.map(([ask, target], index) => task(taskId(day, index), TaskKind.CHALLENGE, ask, target, REWARDS[index] ?? [])),
)

export const challengeDays: SevenDaysChallengeTaskRow[] = days.map((_, day) => ({
  id: day + 1,
  days: day + 1,
  name: `第${'一二三四五六七'[day]}天`,
  taskId: Array.from({ length: TASKS_OF_DAY }, (_, index) => taskId(day, index)),
}))

// --- gifts: one for jade, one for money

const gifts: [jade: number, forJade: Pair, yuan: number, forMoney: Pair][] = [
  [60, Get.summons(2), 1, Get.jade(120)],
  [90, Get.essence(180), 3, Get.summons(5)],
  [120, Get.fragmentChests(5), 6, Get.jade(720)],
  [150, Get.summons(5), 6, Get.fragmentChests(20)],
  [180, Get.treasureShards(5), 12, Get.summons(18)],
  [200, Get.hourglasses(5), 18, Get.jade(2200)],
  [300, Get.summons(10), 30, Get.invitations(1)],
]
const rechargeId = (index: number) => 56_800 + index

/**
 * The first price is an amount of jade, but pice2 is the id of a product, not a sum. The yuan are
 * skipped here and go into challengeProducts.
 */
export const challengeGifts: SevenDaysGiftRow[] = gifts.map(([jade, forJade, , forMoney], index) => ({
  id: index + 1,
  price: [Get.jade(jade)],
  article1: [forJade],
  tag1: '五折',
  pice2: rechargeId(index),
  article2: [forMoney],
  tag2: '超值',
}))

/**
 * The last argument is the id of the gift's row above, so both lists must be made from the same
 * order of gifts.
 */
export const challengeProducts: RechargeRow[] = gifts.map(([, , yuan], index) =>
  product(rechargeId(index), `七日挑战礼包${index + 1}`, yuan, ProductType.CELEBRATION_GIFT, index + 1),
)
