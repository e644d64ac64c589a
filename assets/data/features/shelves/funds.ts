/*
 * Builds the two growth funds: their activities, their prices and the rows of what they pay.
 * `rowsOf` spreads each stage into one row per threshold, for the grade fund by level and for the
 * Guixu fund by storey. Both sets of rows number themselves from 101, so they can't share one
 * table.
 */
import type { FundRow } from '#db/ActivityFundDB.ts'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'
import { activity } from '../../activities.ts'
import * as Get from '../../mainLine/loot.ts'
import { pricing } from '../../products.ts'

// The growth funds of the top-up window: each stage is bought once, and pays as the player gets on.

export const GRADE_FUND = 8001
export const GUIXU_FUND = 20_001
const FUND_GROUP = 4
/**
 * Each id is used twice, as an activity's `pricingId` and as the id of its pricing, and has to be
 * the same in both.
 */
const [GRADE_PRICE, GUIXU_PRICE] = [58_331, 58_332]
const PERIOD = 1

export const fundActivities = [
  activity(GRADE_FUND, '等级基金', { parameter1: FUND_GROUP, unlockId: Feature.RECHARGE, pricingId: GRADE_PRICE }),
  activity(GUIXU_FUND, '归墟基金', { parameter1: FUND_GROUP, unlockId: Feature.GUIXU, pricingId: GUIXU_PRICE }),
]

export const fundPricings = [pricing(GRADE_PRICE, '等级基金', 68), pricing(GUIXU_PRICE, '归墟基金', 30)]

interface Stage {
  /** Each is reached later than the one before it. */
  thresholds: readonly number[]
  free: Pair
  paid: Pair
  /** What comes with `paid`, in turn. */
  extras: readonly Pair[]
}

/**
 * An id is the stage's number in hundreds plus the place within it: the third threshold of stage 2
 * is 203. The extras go round, so with three of them the first comes at thresholds 1, 4 and 7. A
 * stage needs at least one extra.
 */
function rowsOf(stages: readonly Stage[]): FundRow[] {
  return stages.flatMap(({ thresholds, free, paid, extras }, index) =>
    thresholds.map((parameter, step) => ({
      id: 100 * (index + 1) + step + 1,
      activity: PERIOD,
      stage: index + 1,
      parameter,
      freeReward: [free],
      paidReward: [paid, extras[step % extras.length]!],
    })),
  )
}

/** So many levels, two apart. */
const levelsFrom = (first: number) => Array.from({ length: 8 }, (_, step) => first + 2 * step)

/**
 * The stages join without a gap or an overlap: levels 6 to 20, 22 to 36 and 38 to 52.
 */
export const gradeFundRows = rowsOf([
  {
    thresholds: levelsFrom(6),
    free: Get.jade(20),
    paid: Get.jade(180),
    extras: [Get.summons(1), Get.hourglasses(1), Get.essence(20)],
  },
  {
    thresholds: levelsFrom(22),
    free: Get.jade(30),
    paid: Get.jade(200),
    extras: [Get.summons(2), Get.fragmentChests(5), Get.essence(40)],
  },
  {
    thresholds: levelsFrom(38),
    free: Get.jade(40),
    paid: Get.jade(240),
    extras: [Get.summons(3), Get.fragmentChests(10), Get.marrow(50)],
  },
])

const MOUNTAINS = [1, 2, 3, 4, 5]
const LAYERS = [4, 8, 12, 16, 20]

/**
 * A threshold is built like a storey's id in `guixu.ts`: 2008 is storey 8 of mountain 2. Mountain
 * 1 pays 100 GUIXUBI free and mountain 5 pays 300.
 */
export const guixuFundRows = rowsOf(
  MOUNTAINS.map(mountain => ({
    thresholds: LAYERS.map(layer => 1000 * mountain + layer),
    free: [ItemEnums.GUIXUBI, 60 + 40 * mountain],
    paid: Get.jade(100 + 20 * mountain),
    extras: [Get.hourglasses(mountain), Get.summons(mountain), Get.forgeCoins(100 * mountain)],
  })),
)
