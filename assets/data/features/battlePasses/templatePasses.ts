/*
 * Turns two short pass descriptions into the rows of four tables: activities, prices, pages and
 * steps. Everything is derived from `passes`, and the id and pricing id tie the results together:
 * the activity, the page and the steps share the pass id, while the activity and the price share
 * the pricing id. A new pass therefore needs one more entry in that list.
 */
import type { BattleOrderTemplateRow } from '#db/BattleOrderTemplateDB.ts'
import type { BattleOrderTemplateGatherRow } from '#db/BattleOrderTemplateGatherDB.ts'
import { Feature } from '#enums/Feature.ts'
import { PassTemplate, SWORD_POOL } from '#modules/activity/PassTemplate.ts'
import { activity } from '../../activities.ts'
import type { Loot } from '../../mainLine/chapter.ts'
import * as Get from '../../mainLine/loot.ts'
import { pairs } from '../../mainLine/rewards.ts'
import { pricing } from '../../products.ts'
import { dungeons } from '../activities/dungeons.ts'
import { FIRST_DUNGEON_WAY } from '../activities/tasks.ts'

// The passes of the chaos labyrinth and of the fifth daily dungeon.

const STEPS = 20
/** Every so many steps a special one comes. */
const SPECIAL_STEPS = 5
/**
 * The same source that the box item 53002 lists among its own.
 */
const LABYRINTH_WAY = 20_027
const YUAN = 68

interface Pass {
  id: number
  name: string
  unlockId: number
  pricingId: number
  /** Fights from one step to the next. */
  fights: number
  /** What the parameter of its steps names before the count. */
  counted: number[]
  /**
   * The two omitted fields are computed in `passPages`, so an entry cannot set them by hand.
   */
  page: Omit<BattleOrderTemplateGatherRow, 'ID' | 'number'>
  /** What the steps give in turn, and what the special ones give on top of that. */
  free: readonly Loot[]
  paid: readonly Loot[]
  special: readonly Loot[]
}

/**
 * SWORD_POOL counts from one, hence the minus one both for the index into `dungeons` and for the
 * offset from the first dungeon's source.
 */
const passes: readonly Pass[] = [
  {
    id: 1000 * PassTemplate.LABYRINTH + 1,
    name: '迷宫战令',
    unlockId: Feature.CHAOS_LABYRINTH,
    pricingId: 57_300,
    fights: 8,
    counted: [],
    page: { discount: 680, type: 1, background1: 'bg_zhanling_migong', skip: LABYRINTH_WAY },
    free: [Get.soulCrystals(60), Get.jade(30), Get.wishCharms(2), Get.soulCrystals(80)],
    paid: [Get.soulCrystals(240), Get.wishCharms(6), Get.jade(120), Get.soulCrystals(320)],
    special: [Get.summons(5)],
  },
  {
    id: 1000 * PassTemplate.SWORD_POOL + 1,
    name: '铸剑战令',
    unlockId: dungeons[SWORD_POOL - 1]!.feature,
    pricingId: 57_301,
    fights: 3,
    counted: [SWORD_POOL],
    page: { discount: 680, type: 2, background1: 'bg_zhanling_zhujian', skip: FIRST_DUNGEON_WAY + SWORD_POOL - 1 },
    free: [Get.forgeCoins(40), Get.jade(30), Get.artifactCrystals(3), Get.forgeCoins(60)],
    paid: [Get.forgeCoins(160), Get.artifactCrystals(10), Get.jade(120), Get.forgeCoins(240)],
    special: [Get.destinyStones(20)],
  },
]

export const passActivities = passes.map(({ id, name, unlockId, pricingId }) =>
  activity(id, name, { days: 28, unlockId, pricingId }),
)

export const passPricings = passes.map(({ pricingId, name }) => pricing(pricingId, `${name}·豪华`, YUAN))

/**
 * The number is the count of fights for the whole pass: 8 * 20 = 160 for the labyrinth, 3 * 20 =
 * 60 for the sword pool.
 */
export const passPages: BattleOrderTemplateGatherRow[] = passes.map(({ id, fights, page }) => ({
  ID: id,
  number: fights * STEPS,
  ...page,
}))

/**
 * Targets add up over the pass instead of starting anew. Step 5 of the labyrinth asks for 8 * 5 =
 * 40 fights, and the same step of the sword pool has the parameter [SWORD_POOL, 15].
 */
export const passSteps: BattleOrderTemplateRow[] = passes.flatMap(({ id, fights, counted, free, paid, special }) =>
  Array.from({ length: STEPS }, (_, index) => {
    // Steps 5, 10, 15 and 20 are special. As the paid rewards repeat every four steps, the extra
    // falls on a different one of them each time.
    const isSpecial = (index + 1) % SPECIAL_STEPS === 0
    const inTurn = (rewards: readonly Loot[]) => rewards[index % rewards.length]!
    return {
      gradeID: 1000 * id + index + 1,
      parameter: [...counted, fights * (index + 1)],
      reward1: pairs([inTurn(free)]),
      reward2: pairs([inTurn(paid), ...(isSpecial ? special : [])]),
      show: isSpecial ? 1 : 0,
    }
  }),
)
