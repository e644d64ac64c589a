import { GameEnum } from '#enums/GameEnum.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { int, num } from '#utils/num.ts'

// The arithmetic of the alchemy, for its windows and for the server.

declare module '#types' {
  interface Messages {
    /** Learns a recipe. */
    13550: { ask: { prescriptId: number }; answer: object }
    /** Refines so many times; `paramMap` has the herbs that each refining takes beside the recipe's own. */
    13551: {
      ask: { prescriptId: number; num: number; paramMap: ById<number> }
      answer: { successNum: number; rewardItemMap: ById<number> }
    }
  }
}

export type Recipe = Row<'CompoundDB'>
export type Herbs = [herb: number, count: number]

export const ELEMENTS = 5
export const MAX_REFININGS = 99
/** Places for herbs, the recipe's own included. */
export const SLOTS = 5

const KNOWN = 1
const { canUnlock, canRefine, notEnough, lock } = GameEnum.AlchemyListStateEnum

export const herbsOf = ({ material }: Recipe): Herbs[] => material.map(([herb, count]) => [int(herb), int(count)])
export const needsOf = ({ element }: Recipe): number[] => element.map(([, amount]) => num(amount))
export const productOf = ({ itemsId: [first] }: Recipe) => ({ item: int(first?.[0]), count: int(first?.[1]) })
export const priceOf = ({ consume: [first] }: Recipe) => ({ item: int(first?.[0]), count: int(first?.[1]) })

/** How much of an element a herb carries, by its place in the recipes' lists. */
export const elementOf = (herb: Num, index: number): number => num(DBMgr.data.itemsDB[herb]?.param3?.[index]?.[1])

export function sumElements(herbs: readonly (Herbs | undefined)[]): number[] {
  return Array.from({ length: ELEMENTS }, (_, index) =>
    herbs.reduce((sum, slot) => sum + (slot ? elementOf(slot[0], index) * slot[1] : 0), 0),
  )
}

/** In tenths of a percent. What is short of one element can't be made up for by another. */
export function successRate(needs: readonly number[], sums: readonly number[]): number {
  const base = Math.floor(needs.reduce((sum, need) => sum + need, 0) / needs.length)
  const ratios = needs.map((need, index) =>
    need + base > 0 ? Math.min(1, ((sums[index] ?? 0) + base) / (need + base)) : 1,
  )
  const rounding = 1e-9
  return Math.floor(ratios.reduce((product, ratio) => product * ratio, 1) * 1000 + rounding)
}

/** What the player can do with a recipe, in the order of the list. */
export function stateOf(recipe: Recipe, known: ById<{ state: number }>, countOf: (item: number) => number): number {
  if (known[recipe.id]?.state !== KNOWN) return countOf(recipe.parameter) > 0 ? canUnlock : lock
  return herbsOf(recipe).every(([herb, count]) => countOf(herb) >= count) ? canRefine : notEnough
}
