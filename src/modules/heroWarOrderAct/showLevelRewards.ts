import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { HeroWarOrderActModel } from './HeroWarOrderActModel.ts'

/** Shows what was claimed, and to those who have not bought the paid track what that would bring. */
export function showLevelRewards(rewardMap: ById<number>): void {
  if (HeroWarOrderActModel.responseDataMap?.heroWarOrder.chargeState) TipMgr.showItems(rewardMap)
  else {
    const offer = HeroWarOrderActModel.buyVipTopList().slice(0, -1)
    TipMgr.showItems({ itemMap: rewardMap, itemMap2: offer, param: { state: 2 } })
  }
}
