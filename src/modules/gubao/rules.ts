// Prices and limits that windows and server share.
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { ById, GubaoRecord } from '#model/LoginSnapshot.ts'
import { int } from '#utils/num.ts'
import { GubaoModel } from './GubaoModel.ts'
import type { ChosenFragments, GubaoCallInfo } from './messages.ts'

/** From this star on, a treasure's fragments may pay for the stars of others. */
const DONOR_STAR = 6

/** The grades of the upgrade item, from the lowest on. */
export const SKYFIRE = [16, 17, 18, 19] as const
export const MAX_CONVERTED = 999
export const TEN_DRAWS = 10
/** `type` of the rows of `GubaoCallDB` that only the guaranteed draw takes from. */
export const GUARANTEED_POOL = 2

/** An "empty" price may hold one empty entry. */
const filled = (pairs: readonly Pair[] = []) => pairs.filter(([item, count]) => int(item) > 0 && int(count) > 0)

export interface StarPrice {
  items: Pair[]
  /** The treasure's own fragment; the count may be 0. */
  own: [item: number, count: number]
  /** Fragments that the player chooses. */
  extra?: { quality: number; count: number }
}

/** What the step from a star to the next one costs; nothing at the last star. */
export function starPrice(treasure: Row<'GubaoDB'>, star: number): StarPrice | undefined {
  const row = DBMgr.getGubaoStarUpDB(treasure.quality, star)
  if (!row || star >= DBMgr.gubaoMaxStarLv(treasure.id)) return undefined
  const [extra] = filled(row.subordinateDebrisQuantity)
  return {
    items: filled(row.consumeItemsID),
    own: [treasure.debrisId, int(row.debrisQuantity)],
    extra: extra && { quality: int(extra[0]), count: int(extra[1]) },
  }
}

/** What it costs to leave a level. */
export function levelPrice(level: number): Pair[] {
  return filled(DBMgr.data.GubaoLvUpDB[level]?.consumeItemsID)
}

/** The fragments that may pay an extra need of a quality, the universal one last. */
export function donorFragments(quality: number, treasures: ById<GubaoRecord>): number[] {
  const ofTreasures = Object.values(treasures).flatMap(({ id, starLv }) => {
    const row = DBMgr.data.GubaoDB[id]
    return row?.quality === quality && starLv >= DONOR_STAR ? row.debrisId : []
  })
  return ofTreasures.concat(GubaoModel.gubaoCurrencyFragment(quality) ?? [])
}

export function sumOf(chosen: ChosenFragments): number {
  return Object.values(chosen).reduce((sum, count) => sum + count, 0)
}

/** How many of the grade below it take to make one of `SKYFIRE[grade]`. */
export function skyfireRatio(grade: number): number {
  return int(DBMgr.setting('SKYFIRE_ITEAMCHANGE').split('|')[grade - 1])
}

/** The first price of so many draws that can be paid, or else the last one. */
export function drawPrice(times: number, countOf: (item: number) => number): [item: number, count: number] {
  const setting = DBMgr.setting(times === TEN_DRAWS ? 'GUBAO_CALL_COMSUME_TEN_TIMES' : 'GUBAO_CALL_COMSUME_ONCE')
  const prices = Tool.str2Array(setting).map(([item, count]): [number, number] => [int(item), int(count)])
  return prices.find(([item, count]) => countOf(item) >= count) ?? prices.at(-1) ?? [0, 0]
}

export function freeDrawsLeft({ extCallFreeNum, freeRecallNum }: GubaoCallInfo): number {
  return int(DBMgr.setting('GUBAO_CALL_FREE_FREQUENCY')) + int(extCallFreeNum) - int(freeRecallNum)
}

export function dailyDrawLimit(): number {
  return int(DBMgr.setting('GUBAO_CALL_LIMIT_FREQUENCY'))
}
