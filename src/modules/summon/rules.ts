import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import { formatDate } from '#model/scene/days.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'

// The summons' pools and prices, for their windows and for the server.

export type Price = readonly [item: number, count: number]
export type Trend = Row<'CallTrendsRoleDB'>

/** Its day, from 1 on, and when it opened, in seconds. */
export interface ServerAge {
  day: number
  openedAt: number
}

export interface PoolHero {
  card: number
  hero: number
  weight: number
}

/** The row of `CallDB`, and the kind under which pulls count toward its guarantee. */
export const HERO_SUMMON = { row: 101, guarantee: 1 } as const
/** The drop from which a hero may be chosen. */
export const CHOICE_POOL = 5203
/** The rows of `FunctionUnlockDB` that open the wish slots, by slot. */
export const WISH_FEATURES = { 1: 62, 2: 63 } as const
export const WISH_SLOTS = [1, 2] as const
export const TrendCondition = { SERVER_DAY: 1, DATE: 2 } as const
/** The `cardType` of the classic window's pools. */
export const ClassicPool = { NORMAL: 1, LIMITED: 2, RACE: 3 } as const

export const toPrice = ([item, count]: readonly Num[] = []): Price => [int(item), int(count)]

const isList = (cost: Pair | readonly Pair[]): cost is readonly Pair[] => !cost.length || Array.isArray(cost[0])

/** The first price that the player can pay, else the last one. */
export function priceToPay(cost: Pair | readonly Pair[], countOf: (item: number) => number): Price {
  const prices = (isList(cost) ? cost : [cost]).map(toPrice)
  return prices.find(([item, count]) => countOf(item) >= count) ?? toPrice(prices.at(-1))
}

/** A scroll of the classic window, and the gold that one costs. */
export function scrollOffer(setting: 'CALL_SCROLL_PRICE' | 'CALL_SCROLL_RACE_PRICE'): { item: number; gold: number } {
  const [item, gold] = DBMgr.priceSetting(setting)
  return { item, gold }
}

export const isRunning = ({ timeOpen, timeClose }: Row<'CallDB'>, now: number) => timeOpen <= now && now < timeClose

/** The items of a drop, in the table's order. */
export function itemsOfDrop(dropId: Num): number[] {
  return (DBMgr.data.dropDB[dropId]?.itemid ?? []).map(([item]) => int(item))
}

export function hasJoined({ condition, parameter, newRole }: Trend, { day, openedAt }: ServerAge): boolean {
  if (!newRole.length) return false
  if (condition === TrendCondition.SERVER_DAY) return day >= int(parameter)
  return condition === TrendCondition.DATE && openedAt > Math.floor(formatDate(`${parameter}`).getTime() / SECOND_MS)
}

export function trendsOf(dropId: Num): Trend[] {
  return Object.values(DBMgr.data.CallTrendsRoleDB).filter(trend => sameId(trend.dropId, dropId))
}

export const entriesOf = ({ newRole }: Trend) => newRole.filter(([card]) => card)

function poolHero([card = 0, , weight]: readonly Num[]): PoolHero {
  return { card: int(card), hero: DBMgr.heroItemIdToRoleId(card), weight: int(weight) }
}

export function joinedHeroes(dropId: Num, age: ServerAge): PoolHero[] {
  return trendsOf(dropId)
    .filter(trend => hasJoined(trend, age))
    .flatMap(entriesOf)
    .map(poolHero)
}

/** Who can be drawn from a drop: those who have joined it, then its own. */
export function poolHeroes(dropId: Num, age: ServerAge): PoolHero[] {
  return [...joinedHeroes(dropId, age), ...(DBMgr.data.dropDB[dropId]?.itemid ?? []).map(poolHero)]
}

/** The hero whose card or artifact this is. */
export function heroOfItem(item: Num | undefined): Row<'RoleDB'> | undefined {
  return DBMgr.data.RoleDB[DBMgr.data.itemsDB[item ?? 0]?.param[0] ?? 0]
}

/** The line-ups that the wish lists offer. */
export function lineUps(): readonly Row<'RecommendTeamDB'>[] {
  return DBMgr.recommendTeamMap[1] ?? []
}
