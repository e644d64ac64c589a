import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'

/** Shows what was claimed from a pass, and to those without its paid track what that would bring at once. */
export function showClaimed(
  rewardMap: ById<number>,
  isPaid: boolean,
  atOnce: readonly (readonly [item: Num, count: Num])[],
): void {
  if (isPaid) TipMgr.showItems(rewardMap)
  else TipMgr.showItems({ itemMap: rewardMap, itemMap2: atOnce.slice(0, -1), param: { state: 2 } })
}
