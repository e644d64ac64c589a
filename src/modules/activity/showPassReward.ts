import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { WarOrderActivityModel } from './WarOrderActivityModel.ts'

/** Shows what was claimed, and to those who have not bought the paid track what that would bring. */
export function showPassReward(rewardMap: ById<number>): void {
  if (WarOrderActivityModel.s_warInfoMap.chargeState) TipMgr.showItems(rewardMap)
  else {
    const offer = WarOrderActivityModel.buyVipTopList().slice(0, -1)
    TipMgr.showItems({ itemMap: rewardMap, itemMap2: offer, param: { state: 2 } })
  }
}
