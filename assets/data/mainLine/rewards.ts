import { rows as playerLevels } from '#db/LeaderLvUpDB.ts'
import { rows as heroLevels } from '#db/RoleLvUpDB.ts'
import { rows as heroOrders } from '#db/RoleOrderUpDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'
import type { Loot } from './chapter.ts'

// What every checkpoint gives. `step` counts the checkpoints of all chapters, from 1.

const TEAM_SIZE = 3
/** All occupations pay the same for an order; these are the warriors' rows. */
const orders = Object.values(heroOrders).filter(({ id }) => Math.floor(id / 100) === 1)
/** Player levels that a checkpoint brings. */
const LEVELS_PER_STEP = 0.74

export const pairs = (loot: readonly Loot[]): Pair[] =>
  loot.filter(([, count]) => count > 0).map(([item, count]) => [item, `${count}`])

const roundUp = (value: number, step: number) => Math.ceil(value / step) * step

/** How much of an item a team pays to rise from one level to another, with the breakthroughs on the way. */
function trainingCost(item: number, from: number, to: number): number {
  const onTheWay = (level: number) => level >= from && level < to
  const prices = [
    ...Object.values(heroLevels).flatMap(row => (onTheWay(row.id) ? row.upgradeConsume : [])),
    ...orders.flatMap(row => (onTheWay(row.gradeUpperLimit) ? row.levelCapItemsID : [])),
  ]
  return TEAM_SIZE * prices.reduce((sum, [id, count]) => sum + (Number(id) === item ? Number(count) : 0), 0)
}

/** The experience of a player whom only first victories have taught. The very first one brings him to level 2. */
function experienceAfter(step: number): number {
  const level = step && 2 + (step - 1) * LEVELS_PER_STEP
  const earned = Object.values(playerLevels).map(
    ({ id, requirExp }) => requirExp * Math.min(1, Math.max(0, level - id)),
  )
  return earned.reduce((sum, exp) => sum + exp, 0)
}

/**
 * Pays for the heroes' way from their level to the one that the next checkpoint asks for, and never less than a floor
 * that rises. So nobody has to wait: idle income, tasks and dispatch are for getting ahead and for everything else.
 */
export function victoryReward(step: number, level: number, nextLevel: number): Loot[] {
  const training = (item: number, floor: number) => roundUp(Math.max(floor, trainingCost(item, level, nextLevel)), 100)
  return [
    [ItemEnums.GOLD, 20 + 10 * Math.floor(step / 10)],
    [ItemEnums.EXPDAN, training(ItemEnums.EXPDAN, 200 + 40 * step)],
    [ItemEnums.COIN, training(ItemEnums.COIN, 800 + 200 * step)],
    [ItemEnums.EXP, roundUp(experienceAfter(step) - experienceAfter(step - 1), 10)],
    [ItemEnums.UPDAN, trainingCost(ItemEnums.UPDAN, level, nextLevel)],
  ]
}

/** A minute's income. A quick battle, which is two hours of it, is worth about two victories. */
export const idleIncome = (step: number): Loot[] => [
  [ItemEnums.COIN, 40 + 6 * step],
  [ItemEnums.EXPDAN, 10 + 2 * step],
  [ItemEnums.EXP, 1 + step],
  [ItemEnums.CLUE, step > 30 ? 2 : 1],
]

export const dailyIncome = (step: number): Loot[] => [[ItemEnums.UPDAN, 24 + 2 * step]]
