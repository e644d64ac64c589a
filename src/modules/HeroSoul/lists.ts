import type { Point } from '#engine'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { SOUL_QUALITIES, SOUL_SLOTS } from './kinds.ts'
import { allSouls, ownedSoul } from './owned.ts'
import { hasPendingRefine, qualityOf, slotOf, suiteOf } from './rules.ts'

/** What a list of souls shows, and in which order. The sort and filter popups change it in place. */
export interface SoulFilterRecord {
  /** "quality", "lv" or "time". */
  sort: string
  /** From low to high. */
  reverse: boolean
  /** Souls that other heroes wear are listed too. */
  isUseHero: boolean
  /** Whether the sort popup offers that choice. */
  isShowUseChose: boolean
  /** The hero whose own souls are never listed. */
  roleId: number
  /** The highest quality; 0 for any. */
  fQuality: number
  /** Slots, suites and initial numbers of sub attributes; an empty list allows all. */
  soulType: number[]
  suite: number[]
  initAttrNum: number[]
  mainAttr: string | null
  /** A soul must have all of these. */
  subAttrList: string[]
  /** Souls with a pending refine are left out. */
  refine?: boolean
  /** The world point beside which a popup opens. */
  wpos?: Point
  /** Called by the popups after every change. */
  cb?: (record: SoulFilterRecord) => void
}

export const TOP_QUALITY = SOUL_QUALITIES.length

export function newFilter(given: Partial<SoulFilterRecord> = {}): SoulFilterRecord {
  const order = { sort: 'quality', reverse: false }
  const worn = { isUseHero: false, isShowUseChose: false, roleId: 0 }
  const kinds = { fQuality: TOP_QUALITY, soulType: [], suite: [] }
  return { ...order, ...worn, ...kinds, initAttrNum: [], mainAttr: null, subAttrList: [], ...given }
}

function passes(soul: SoulRecord, record: SoulFilterRecord): boolean {
  const allows = (wanted: readonly number[], value: number) => !wanted.length || wanted.includes(value)
  if (soul.useHeroId > 0 && (!record.isUseHero || soul.useHeroId === record.roleId)) return false
  if (record.fQuality && qualityOf(soul) > record.fQuality) return false
  if (record.mainAttr && record.mainAttr !== soul.attr) return false
  if (record.refine && hasPendingRefine(soul)) return false
  return (
    allows(record.initAttrNum, soul.initAttrNum) &&
    allows(record.soulType, slotOf(soul)) &&
    allows(record.suite, suiteOf(soul)) &&
    record.subAttrList.every(key => key in soul.subAttrMap)
  )
}

/** Refills a list with the ids of the souls that pass, in ascending order. */
export function filter(record: SoulFilterRecord, list: number[] = []): number[] {
  list.length = 0
  for (const soul of allSouls()) if (passes(soul, record)) list.push(soul.id)
  return list
}

const slotRank = (soul: SoulRecord) => SOUL_SLOTS.length - slotOf(soul)

const ranks: Readonly<Record<string, (soul: SoulRecord) => number>> = {
  quality: soul =>
    1_000_000 * qualityOf(soul) + 100_000 * slotRank(soul) + 1000 * suiteOf(soul) + 100 * soul.initAttrNum + soul.lv,
  lv: soul =>
    100_000 * soul.lv + 10_000 * qualityOf(soul) + 1000 * slotRank(soul) + 10 * suiteOf(soul) + soul.initAttrNum,
  time: ({ addTime }) => addTime,
}

/** Sorts soul ids in place, the highest first. An unknown key keeps their order. */
export function sort(ids: number[], key: string, reverse = false): void {
  const rank = new Map(ids.map(id => [id, ranks[key]?.(ownedSoul(id)) ?? 0]))
  ids.sort((a, b) => rank.get(b)! - rank.get(a)!)
  if (reverse) ids.reverse()
}
