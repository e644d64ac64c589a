/*
 * Shows claimed rewards, telling showClaimed whether the paid track is bought; without pass data
 * it counts as not bought.
 */
import { showClaimed } from '#common/pass/showClaimed.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { HeroWarOrderActModel } from './HeroWarOrderActModel.ts'

export function showLevelRewards(rewardMap: ById<number>): void {
  const isPaid = !!HeroWarOrderActModel.responseDataMap?.heroWarOrder.chargeState
  showClaimed(rewardMap, isPaid, HeroWarOrderActModel.buyVipTopList())
}
