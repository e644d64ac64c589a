import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'

type Reward = readonly [item: Num, count: Num]

/** What a row of a pass adds to a preview of its paid track. */
export interface PreviewEntry {
  /** The item by which the entry is placed, and its quality. */
  itemId: Num
  quality: number
  isBig: boolean
  lv: number
  reward: readonly Reward[]
}

interface PassLevel {
  warOrderLv: number
  mark: Num | boolean
}

/** The entry of some rewards of a level; none where there is nothing to get. */
export function previewEntry({ warOrderLv, mark }: PassLevel, reward: readonly Reward[]): PreviewEntry[] {
  const itemId = reward[0]?.[0]
  if (itemId === undefined) return []
  const quality = DBMgr.data.itemsDB[itemId]?.quality ?? 0
  return [{ itemId, quality, isBig: !!Number(mark), lv: warOrderLv, reward }]
}

/** What the paid track of an activity brings at once: the rewards of the levels that are reached, then the price's extras. */
export function previewAtOnce(
  levels: readonly (PassLevel & { paidReward: readonly Reward[] })[],
  reached: number,
  activityId: number | undefined,
): [item: Num, count: Num][] {
  const open = levels.filter(({ warOrderLv }) => warOrderLv <= reached)
  const { pricingId = 0 } = DBMgr.data.activityDB[activityId ?? 0] ?? {}
  const extra = DBMgr.data.PricingDB[pricingId]?.extraRewards ?? []
  return [...joinPreview(open.flatMap(level => previewEntry(level, level.paidReward))), ...extra]
}

/** Big rewards come first, from the highest level down, then the best items. Equal items become one. */
export function joinPreview(entries: readonly PreviewEntry[]): [item: Num, count: number][] {
  const sorted = entries.toSorted((a, b) => {
    if (a.isBig !== b.isBig) return a.isBig ? -1 : 1
    return a.isBig ? b.lv - a.lv : b.quality - a.quality || Number(a.itemId) - Number(b.itemId)
  })
  return Tool.mergeSameItems(sorted.flatMap(({ reward }) => reward))
}
