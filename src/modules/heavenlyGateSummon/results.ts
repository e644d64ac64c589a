import { DBMgr } from '#managers/DBMgr.ts'
import type { RewardTipData } from '#model/scene/rewards.ts'
import { int } from '#utils/num.ts'
import { isHeroCard } from './HeavenlyGateSummonModel.ts'

export interface ShownReward {
  item: number
  count: number
  /** A hero's card that has turned into his fragments. */
  isFragments: boolean
}

/** What each cell of a result shows. */
export function shownRewards({ rewardList }: RewardTipData): ShownReward[] {
  return rewardList.map(([item, count, fragments]) =>
    fragments
      ? { item: DBMgr.itemToDebrisItemId(item), count: fragments, isFragments: true }
      : { item, count: int(count), isFragments: false },
  )
}

/** The items that make a wish come true: of a hero his fragments too. */
export function specialIdsOf(wishes: readonly number[]): number[] {
  return wishes.flatMap(item => (isHeroCard(item) ? [DBMgr.itemToDebrisItemId(item), item] : [item]))
}
