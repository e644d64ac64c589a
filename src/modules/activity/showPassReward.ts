/*
 * Passes claimed rewards to the shared display, counting any non-zero `chargeState` as an open
 * paid track.
 */
import { showClaimed } from '#common/pass/showClaimed.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { WarOrderActivityModel } from './WarOrderActivityModel.ts'

export function showPassReward(rewardMap: ById<number>): void {
  showClaimed(rewardMap, !!WarOrderActivityModel.s_warInfoMap.chargeState, WarOrderActivityModel.buyVipTopList())
}
