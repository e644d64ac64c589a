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

/**
 * What each cell of a result shows. `fromDebris` names a card once for each copy that became fragments; where the list
 * has more copies than that, the first one made the hero new.
 */
export function shownRewards({ rewardList, fromDebris }: RewardTipData): ShownReward[] {
  return rewardList.map(([item, count, fragments], index) => {
    const copiesFromHere = rewardList.slice(index).filter(([other]) => other === item).length
    const isFragments = !!fragments && copiesFromHere <= fromDebris.filter(card => card === item).length
    return isFragments
      ? { item: DBMgr.itemToDebrisItemId(item), count: fragments, isFragments }
      : { item, count: int(count), isFragments }
  })
}

/** The items that make a wish come true: of a hero his fragments too. */
export function specialIdsOf(wishes: readonly number[]): number[] {
  return wishes.flatMap(item => (isHeroCard(item) ? [DBMgr.itemToDebrisItemId(item), item] : [item]))
}
