/*
 * Builds the target rows for two events, the tower's and the combat power's, each with two stages.
 * The small helpers `storey`, `power` and `prize` make a target with its condition, name, way and
 * loot; `stage` then numbers the targets and turns the loot into pairs. Each stage has a list and
 * a strip of targets, told apart by `type` and by their range of ids. Within both, the conditions
 * are written in rising order, and ids follow that order.
 */
import type { ActivityTargetRow } from '#db/ActivityGuixuLevelDB.ts'
import { formatNumFloor } from '#koru/utils/tool/numbers.ts'
import type { Loot } from '../../mainLine/chapter.ts'
import * as Get from '../../mainLine/loot.ts'
import { pairs } from '../../mainLine/rewards.ts'
import { pagodas } from '../towers/guixu.ts'

// The targets of the tower's and of the combat power's event. Stage 2 follows stage 1, and then stage 1 comes again.

const Type = { LIST: 1, STRIP: 2 } as const
/**
 * An id is the activity's number times 100 plus a place, so the list of stage 2 starts at 201.
 */
const ROWS_PER_STAGE = 100
/**
 * This leaves places 1 to 50 to the list; a 51st target there would take the id of the strip's
 * first.
 */
const FIRST_OF_STRIP = 51
/**
 * Ids of the ways that a target points to; the combat power's lists switch between three of them,
 * matching gear to EQUIPMENT and essence to STAR_UP.
 */
const Way = { GUIXU: 5, HERO_GROWTH: 6, EQUIPMENT: 22, STAR_UP: 23 } as const

interface Target {
  /**
   * A storey such as 2015 or a plain combat power, depending on the event. The row keeps the bare
   * number, and only `name` tells which it is.
   */
  condition: number
  reward: Loot[]
  name: string
  getWayID: number
}

const stage = (activityId: number, list: readonly Target[], strip: readonly Target[]): ActivityTargetRow[] => {
  // `reward` is taken out because it holds loot, and goes back in as pairs; the other fields are
  // copied unchanged. The third target in the strip of stage 2 gets 2 * 100 + 51 + 2 = 253.
  const rows = (targets: readonly Target[], type: number, first: number) =>
    targets.map(({ reward, ...target }, index) => ({
      id: activityId * ROWS_PER_STAGE + first + index,
      activityId,
      type,
      ...target,
      reward: pairs(reward),
    }))
  return [...rows(list, Type.LIST, 1), ...rows(strip, Type.STRIP, FIRST_OF_STRIP)]
}

// --- the tower: a storey is 1000 times its pagoda, and its layer

const storey = (condition: number, ...reward: Loot[]): Target => {
  // 2015 gives Math.floor(2.015) - 1 = 1, the second pagoda, and the remainder 15 is the layer. A
  // number without a pagoda would not throw here, but the name would then contain "undefined".
  const mountain = pagodas[Math.floor(condition / 1000) - 1]?.name
  return { condition, reward, name: `通关${mountain}第${condition % 1000}层`, getWayID: Way.GUIXU }
}

/**
 * Stage 2 goes on to the fifth pagoda but begins below the end of stage 1, and some storeys, such
 * as 1020 and 3020, are targets in both.
 */
export const towerTargets = [
  ...stage(
    1,
    [
      storey(1001, Get.jade(20), Get.coins(3000)),
      storey(1003, Get.jade(30), Get.coins(5000)),
      storey(1006, Get.jade(40), Get.coins(8000)),
      storey(1012, Get.essence(20), Get.coins(10_000)),
      storey(1016, Get.jade(60), Get.coins(12_000)),
      storey(2005, Get.essence(30), Get.coins(15_000)),
      storey(2015, Get.jade(80), Get.coins(20_000)),
      storey(3005, Get.essence(40), Get.coins(25_000)),
      storey(3015, Get.jade(100), Get.coins(30_000)),
    ],
    [
      storey(1010, Get.summons(2)),
      storey(1020, Get.hourglasses(2), Get.jade(50)),
      storey(2010, Get.summons(3)),
      storey(2020, Get.fragmentChests(5)),
      storey(3010, Get.summons(5)),
      storey(3020, Get.invitations(1), Get.jade(300)),
    ],
  ),
  ...stage(
    2,
    [
      storey(2008, Get.jade(60), Get.coins(20_000)),
      storey(3008, Get.essence(30), Get.coins(25_000)),
      storey(3018, Get.jade(80), Get.coins(30_000)),
      storey(4005, Get.essence(40), Get.coins(35_000)),
      storey(4015, Get.jade(100), Get.coins(40_000)),
      storey(5005, Get.essence(60), Get.coins(45_000)),
      storey(5015, Get.jade(150), Get.coins(50_000)),
    ],
    [
      storey(1020, Get.summons(2)),
      storey(2020, Get.fragmentChests(5)),
      storey(3020, Get.summons(5)),
      storey(4010, Get.hourglasses(5)),
      storey(4020, Get.summons(8)),
      storey(5020, Get.invitations(2), Get.jade(500)),
    ],
  ),
]

// --- combat power

const power = (condition: number, getWayID: number, ...reward: Loot[]): Target => ({
  ...{ condition, reward, getWayID },
  name: `战力达到${formatNumFloor(condition, 1)}`,
})
/**
 * For the strips, where each target points to the same way and only condition and loot differ.
 */
const prize = (condition: number, ...reward: Loot[]) => power(condition, Way.HERO_GROWTH, ...reward)

/**
 * The ids start at 101 again, just as in `towerTargets`: they are unique within one of the two
 * lists, not across both, so the lists can't share a table keyed by id.
 */
export const powerTargets = [
  ...stage(
    1,
    [
      power(8000, Way.HERO_GROWTH, Get.jade(20), Get.coins(5000)),
      power(11_000, Way.EQUIPMENT, Get.gear('green', 'sword'), Get.coins(8000)),
      power(14_000, Way.HERO_GROWTH, Get.jade(40), Get.coins(10_000)),
      power(18_000, Way.STAR_UP, Get.essence(20), Get.coins(12_000)),
      power(22_000, Way.EQUIPMENT, Get.gear('blue', 'robe'), Get.coins(15_000)),
      power(27_000, Way.HERO_GROWTH, Get.jade(80), Get.coins(20_000)),
      power(32_000, Way.STAR_UP, Get.essence(40), Get.coins(25_000)),
      power(38_000, Way.EQUIPMENT, Get.gear('purple', 'crown'), Get.coins(30_000)),
    ],
    [
      prize(10_000, Get.summons(1)),
      prize(15_000, Get.hourglasses(2)),
      prize(20_000, Get.summons(3)),
      prize(25_000, Get.fragmentChests(5)),
      prize(30_000, Get.summons(5)),
      prize(40_000, Get.gear('orange', 'sword', 1), Get.jade(300)),
    ],
  ),
  ...stage(
    2,
    [
      power(25_000, Way.HERO_GROWTH, Get.jade(40), Get.coins(15_000)),
      power(32_000, Way.EQUIPMENT, Get.gear('blue', 'boots'), Get.coins(20_000)),
      power(42_000, Way.STAR_UP, Get.essence(40), Get.coins(25_000)),
      power(48_000, Way.HERO_GROWTH, Get.jade(100), Get.coins(30_000)),
      power(53_000, Way.STAR_UP, Get.essence(60), Get.coins(35_000)),
      power(58_000, Way.EQUIPMENT, Get.gear('purple', 'robe'), Get.coins(40_000)),
      power(66_000, Way.HERO_GROWTH, Get.jade(120), Get.coins(45_000)),
      power(75_000, Way.STAR_UP, Get.essence(80), Get.coins(50_000)),
    ],
    [
      prize(30_000, Get.summons(2)),
      prize(40_000, Get.fragmentChests(5)),
      prize(50_000, Get.summons(5)),
      prize(60_000, Get.hourglasses(5)),
      prize(80_000, Get.summons(8)),
      prize(100_000, Get.gear('orange', 'crown', 1), Get.jade(500)),
    ],
  ),
]
