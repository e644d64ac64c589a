import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { int } from '#utils/num.ts'
import { CAST_MATERIALS, MAX_SUB_ATTRIBUTES } from './kinds.ts'

// What windows and server both know about souls. Nothing here reads the player's data.

type Kind = Pick<SoulRecord, 'itemId'>
type Level = Row<'SoulEnhancementDB'>

/** A chance, in hundredths of a percent. */
export const CERTAIN = 10_000
const MIN_BACKTRACE_LEVEL = 3

export function soulItem({ itemId }: Kind): Row<'itemsDB'> {
  const item = DBMgr.data.itemsDB[itemId]
  if (!item) throw new Error(`itemsDB has no soul ${itemId}`)
  return item
}

export const qualityOf = (soul: Kind): number => soulItem(soul).quality
export const slotOf = (soul: Kind): number => int(soulItem(soul).param[0])
export const suiteOf = (soul: Kind): number => int(soulItem(soul).param[1])

// Levels

const levelsOf = (soul: Kind): readonly Level[] => DBMgr.soulQualtyEnhancement(qualityOf(soul)) ?? []

export const soulMaxLv = (soul: Kind): number => levelsOf(soul).length - 1
export const isSoulLvFull = (soul: SoulRecord): boolean => soul.lv >= soulMaxLv(soul)

/** The row that describes the step to the next level; a full soul has none. */
export function nextStep(soul: SoulRecord): Level | undefined {
  return isSoulLvFull(soul) ? undefined : levelsOf(soul)[soul.lv]
}

export function failuresUntilCertain(soul: SoulRecord): number {
  return Math.max(0, (nextStep(soul)?.number ?? 0) - soul.upFailNum)
}

export function successChance(soul: SoulRecord): number {
  return failuresUntilCertain(soul) > 0 ? (nextStep(soul)?.success ?? 0) : CERTAIN
}

// Sub attributes: each of certain levels adds one or, where there are four, enhances one.

export const isSubAttributeLevel = (level: number): boolean => DBMgr.soulEnhancemaxChang.includes(level)
const subLevelsUpTo = (level: number) => DBMgr.soulEnhancemaxChang.filter(one => one <= level).length

/** The level at which a soul gets its sub attribute of this number, from 1 on; 0 if it was born with it. */
export function soulSubArrUnlockCondition({ initAttrNum }: SoulRecord, row: number): number {
  return DBMgr.soulEnhancemaxChang[row - initAttrNum - 1] ?? 0
}

/** The sub-attribute levels that some of these souls have yet to reach. */
export function soulEnhancemaxChang(souls: readonly SoulRecord[]): number[] {
  const lowest = Math.min(...souls.map(({ lv }) => lv))
  const highest = Math.max(...souls.map(soulMaxLv))
  return DBMgr.soulEnhancemaxChang.filter(level => level > lowest && level <= highest)
}

export const soulSubAttrMaxChangNum = (soul: Kind): number => subLevelsUpTo(soulMaxLv(soul))

export function soulSubAttrMaxNum(soul: SoulRecord): number {
  return Math.min(MAX_SUB_ATTRIBUTES, soul.initAttrNum + soulSubAttrMaxChangNum(soul))
}

/** How many sub attributes these souls gain, and how many enhancements, on their way to a level. */
export function forecast(souls: readonly SoulRecord[], level: number): { gained: number; enhanced: number } {
  const sums = { gained: 0, enhanced: 0 }
  for (const soul of souls) {
    const crossed = Math.max(0, subLevelsUpTo(Math.min(level, soulMaxLv(soul))) - subLevelsUpTo(soul.lv))
    const gained = Math.min(crossed, MAX_SUB_ATTRIBUTES - soul.subAttrList.length)
    sums.gained += gained
    sums.enhanced += crossed - gained
  }
  return sums
}

// Refining, backtrace and transmutation

/** A refine whose result waits for the player's choice. */
export const hasPendingRefine = (soul: SoulRecord): boolean => Boolean(soul.resetSubAttrList?.length)
export const canRefine = (soul: SoulRecord): boolean => soul.subAttrList.length >= MAX_SUB_ATTRIBUTES

export function canBacktrace({ initAttrNum, lv }: SoulRecord): boolean {
  return initAttrNum >= MAX_SUB_ATTRIBUTES && lv >= MIN_BACKTRACE_LEVEL
}

export type Cost = [item: number, count: number]

const costOf = ([item, count]: readonly (string | number)[]): Cost => [int(item), int(count)]
export const soulRefineConsume = (): Cost => DBMgr.priceSetting('SOUL_REFINEMENT')
export const soulBacktrackConsume = (): Cost => DBMgr.priceSetting('SOUL_BACKTRACKING')

/** What transmuting these souls returns, by item, in the order in which the items first occur. */
export function yieldOf(souls: readonly Pick<SoulRecord, 'itemId' | 'lv'>[]): Cost[] {
  const sums = new Map<number, number>()
  const pairs = souls.flatMap((soul): Pair[] => levelsOf(soul)[soul.lv]?.refining ?? [])
  for (const [item, count] of pairs.map(costOf)) if (item) sums.set(item, (sums.get(item) ?? 0) + count)
  return [...sums]
}

// Casting

export const castCost = ({ soulCastIteam }: Row<'SoulCastDB'>): Cost => costOf(soulCastIteam[0] ?? [])

/** The difficulty of the labyrinth that still bars a cast row. `passed` tells the highest one cleared in a copy. */
export function castGate(
  { copy }: Row<'SoulCastDB'>,
  passed: (copy: number) => number,
): Row<'ChaosLabyrinthCopyRewardDB'> | undefined {
  const gate = DBMgr.row('ChaosLabyrinthCopyRewardDB', copy)
  return gate && gate.harder > passed(gate.copy) ? gate : undefined
}

/** `ratio` of one cast material make one of the next. */
export interface Conversion {
  source: number
  target: number
  ratio: number
}

export function conversions(): Conversion[] {
  const ratios = DBMgr.setting('SOUlCAST_ITEAMCHANGE').split('|')
  return CAST_MATERIALS.slice(1).map((target, k) => ({ source: CAST_MATERIALS[k]!, target, ratio: int(ratios[k]) }))
}
