/*
 * Builds the goals for treasure stars and for storeys of the towers, with rewards that grow along
 * each list.
 */
import type { RankingRewardRow } from '#db/RankingRewardDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'
import { pagodas } from '../towers/guixu.ts'

// Goals that the whole server pursues: whoever reaches one first earns everybody the reward.

const { GOLD, COIN, GUIXUBI, CHOUKA } = ItemEnums
const FIRST_ID = 54_800
/** Ids of their boards in `RankingDB`. */
const MilestoneBoard = { TREASURES: 2, GUIXU: 3 } as const

/**
 * Every third step gives CHOUKA instead of `extra`: step 2 brings 40 GOLD, 11000 COIN and 1
 * CHOUKA.
 */
const rewardOf = (step: number, extra: Pair): Pair[] => [
  [GOLD, 20 + 10 * step],
  [COIN, 5000 + 3000 * step],
  ...(step % 3 === 2 ? [[CHOUKA, 1] as Pair] : [extra]),
]

const treasureStars = [1, 5, 10, 20, 35, 50, 80, 120].map((target, step) => ({
  rankType: MilestoneBoard.TREASURES,
  target,
  describe: `任意道友的古宝总星数达到${target}`,
  reward: rewardOf(step, [ItemEnums.YUJING, 50 + 50 * step]),
}))

/**
 * Each tower has a goal halfway and one at the top, so `layer` must be even.
 */
const storeys = pagodas.flatMap(({ id, name, layer }) => [layer / 2, layer].map(at => ({ id, name, at })))
/**
 * The target packs tower and storey into one number, which needs storeys below 1000.
 */
const tower = storeys.map(({ id, name, at }, step) => ({
  rankType: MilestoneBoard.GUIXU,
  target: 1000 * id + at,
  describe: `任意道友通关归墟·${name}第${at}层`,
  reward: rewardOf(step, [GUIXUBI, 50 + 50 * step]),
}))

/**
 * The eight treasure goals take 54_800 to 54_807; adding another would shift the ids of all tower
 * goals.
 */
export const milestoneRows = [...treasureStars, ...tower].map(
  (row, index): RankingRewardRow => ({ id: FIRST_ID + index, ...row }),
)
