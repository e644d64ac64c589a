/*
 * Tracks what a player has paid during the running recharge activity and hands out each tier's
 * reward once. The notes keep only the start of the run and the claimed tier ids; the sum paid is
 * worked out from the start when needed. Claims, badges and the mail at a new run share dueTiers,
 * so they agree on what is claimable.
 */
import { Stage } from '#common/claims.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import {
  RECHARGE_REWARD_TEMPLATE,
  type RechargeTier,
  type RechargeTime,
  stageOfTier,
} from '#modules/ActivityRechargeReward/tiers.ts'
import {
  activityRun,
  defineFeature,
  ensure,
  grant,
  mailUnclaimed,
  type Player,
  paidSince,
  runningActivity,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** Of the run that began at `since`. */
    accumulatedRecharge: { since: number; claimed: number[] }
  }
}

type Activity = Row<'activityDB'>

const tiersOf = ({ activityType }: Activity) => DBMgr.accumulatedRechargeTimeMap[activityType] ?? []

/**
 * Puts the notes into the form that stageOfTier and the client's reply both take.
 */
function recordOf(player: Player): RechargeTime {
  const { since, claimed } = player.notes.accumulatedRecharge
  return { chargeNum: paidSince(player, since), receivedList: claimed }
}

function dueTiers(player: Player, activity: Activity): RechargeTier[] {
  const record = recordOf(player)
  return tiersOf(activity).filter(tier => stageOfTier(tier, record) === Stage.CLAIMABLE)
}

function currentActivity(player: Player): Activity {
  const activity = runningActivity(player, RECHARGE_REWARD_TEMPLATE)
  ensure(activity, '活动已结束')
  return activity
}

/** Rewards for what is topped up while the activity runs. */
export default defineFeature({
  notes: { accumulatedRecharge: { since: 0, claimed: [] } },
  messages: {
    14655(player) {
      currentActivity(player)
      return { rechargeTime: recordOf(player) }
    },

    14656(player, ask) {
      const id = whole(ask.configId)
      const tier = dueTiers(player, currentActivity(player)).find(({ rechargeID }) => rechargeID === id)
      ensure(tier, '暂无可领取的奖励')
      // The id must be noted before recordOf builds the reply, or the tier just claimed would be
      // missing from receivedList.
      player.notes.accumulatedRecharge.claimed.push(id)
      return { ...grant(player, tier.reward), rechargeTime: recordOf(player) }
    },
  },

  /** What was paid for and not claimed comes by mail. */
  newRun(player, activity) {
    // This is also called for runs of other activities, which must not reset these notes.
    if (activity.activityId !== RECHARGE_REWARD_TEMPLATE) return
    const isFirst = player.notes.accumulatedRecharge.since === 0
    // The due tiers are judged by the old start and claims, so this has to come before the notes
    // are replaced below. A start of 0 means that no run was noted yet, and nothing is owed.
    const due = isFirst ? [] : dueTiers(player, activity)
    mailUnclaimed(
      player,
      activity.name,
      due.flatMap(tier => tier.reward),
    )
    player.notes.accumulatedRecharge = { since: activityRun(player, activity).begin, claimed: [] }
  },

  badges(player) {
    const activity = runningActivity(player, RECHARGE_REWARD_TEMPLATE)
    return activity ? { [activity.id]: dueTiers(player, activity).length > 0 } : {}
  },
})
