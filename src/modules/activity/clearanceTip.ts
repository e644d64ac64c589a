import { type Node, RichText } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import { ZandorActivityModel } from './ZandorActivityModel.ts'

/** The checkpoint up to which the main line tells of the clearance event; 0 where the setting names no goal. */
export function lastGoalWithTip(): number {
  return DBMgr.data.activityClearanceDB[int(DBMgr.setting('JOURNEYTIPS'))]?.parameter ?? 0
}

/** Checkpoints that are still to be passed for the event's next reward. */
export function checkpointsToGo(): number {
  const event = ZandorActivityModel.instance
  const goal = event.getNextRewardTb()
  return goal ? event.getLevelTargetByTb(goal) - event.getReachTarget(goal) : 0
}

/** Fills a tip whose rich text is its child "label". It shows from the event's opening until `lastGoal` is passed. */
export function showClearanceTip(tip: Node, lastGoal: number): void {
  const { activityID } = ZandorActivityModel.instance
  tip.active = UserModel.instance.maxCheckpointId < lastGoal && ActivityModel.activityIsOpen(activityID)
  if (!tip.active) return
  tip.need('label', RichText).text = ZandorActivityModel.instance.hasCanGetReward()
    ? DBMgr.getLang(2054 /* 有闯关奖励可以领取 */)
    : DBMgr.getLang(2053 /* 再通关…关可领取奖励 */, checkpointsToGo())
}
