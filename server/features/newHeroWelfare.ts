/*
 * Rewards payments made during an activity run, with daily goals, goals for the number of days
 * with a payment, and a free box for each day. Paid sums aren't stored here: they are derived from
 * `paidSince` and the run's start in `since`, while the notes remember what was claimed.
 * `isReached` decides for claims, badges and mail alike. `newRun` has to settle the old notes
 * before it writes the new start, since each sum depends on it.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { addDays } from '#model/scene/days.ts'
import type { WelfareRecord } from '#modules/NewHeroActy/messages.ts'
import {
  activityDay,
  activityRun,
  claimOnce,
  defineFeature,
  ensure,
  grant,
  isUnlocked,
  mailUnclaimed,
  openActivity,
  type Player,
  paidSince,
  rollDrop,
  row,
  runningActivity,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** Of the run that began at `since`: the rewards that were claimed, and the days whose box was opened. */
    newHeroWelfare: { since: number; claimed: number[]; boxes: number[] }
  }
}

type Activity = Row<'activityDB'>
type Reward = Row<'newHeroActivityMoneyDB'>

const TEMPLATE = 37
const DAILY = 1
/** What the free box of a day holds. */
const BOX_DROP = 56005

const rewardsOf = ({ id }: Activity) => DBMgr.newHeroActyMoney[id] ?? []
const notesOf = ({ notes }: Player) => notes.newHeroWelfare

/** Yuan that were paid on a day of the run, from 1 on. */
function paidOn(player: Player, day: number): number {
  // Subtracts what was paid since the next day from what was paid since this one. For day 3
  // `begin` is two days after `since`; 100 paid from then on and 40 from the day after leave 60.
  const begin = addDays(notesOf(player).since, day - 1)
  return paidSince(player, begin) - paidSince(player, addDays(begin, 1))
}

/**
 * Any payment makes a day count, even one below that day's goal, and the days needn't follow each
 * other. It counts rows, which equals days as long as each day has one daily row.
 */
const paidDays = (player: Player, activity: Activity) =>
  rewardsOf(activity).filter(({ type, day1 }) => type === DAILY && paidOn(player, day1) > 0).length

function isReached(player: Player, activity: Activity, { type, day1, day2, money }: Reward): boolean {
  // Daily rows compare the money of `day1` with `money`; the others compare the number of paid
  // days with `day2`.
  return type === DAILY ? paidOn(player, day1) >= money : paidDays(player, activity) >= day2
}

function dueRewards(player: Player, activity: Activity): Reward[] {
  const { claimed } = notesOf(player)
  return rewardsOf(activity).filter(reward => !claimed.includes(reward.id) && isReached(player, activity, reward))
}

function recordOf(player: Player, activity: Activity): WelfareRecord {
  // The list has an entry for each daily row, and `todayRechargeMoney` is the sum of that row's
  // day, not of the current one.
  const { claimed, boxes } = notesOf(player)
  const rewards = rewardsOf(activity)
  return {
    rechargeInfoList: rewards
      .filter(({ type }) => type === DAILY)
      .map(({ id, day1 }) => ({
        getReward: claimed.includes(id),
        todayRechargeMoney: paidOn(player, day1),
        getFreeRewardBox: boxes.includes(day1),
      })),
    consecutivelyDay: paidDays(player, activity),
    hasBigReward: rewards.some(({ id, type }) => type !== DAILY && claimed.includes(id)),
  }
}

export default defineFeature({
  notes: { newHeroWelfare: { since: 0, claimed: [], boxes: [] } },
  messages: {
    15401(player) {
      const activity = runningActivity(player, TEMPLATE)
      return { activityList: activity ? [recordOf(player, activity)] : [] }
    },

    15402(player, ask) {
      const activity = openActivity(player, ask.pAId, TEMPLATE)
      const reward = row('newHeroActivityMoneyDB', ask.pRechargeId)
      // `includes` compares row objects, which refuses rewards that belong to another activity
      // even when their id exists.
      ensure(rewardsOf(activity).includes(reward) && isReached(player, activity, reward), '尚未达成领取条件')
      claimOnce(notesOf(player).claimed, reward.id)
      return { consecutivelyRechargeResult: recordOf(player, activity), ...grant(player, reward.reward) }
    },

    15403(player, ask) {
      const activity = openActivity(player, ask.pAId, TEMPLATE)
      // Boxes are remembered by day number, so each day has its own and one that was missed can't
      // be opened later.
      claimOnce(notesOf(player).boxes, activityDay(player, activity))
      return { consecutivelyRechargeResult: recordOf(player, activity), ...grant(player, rollDrop(BOX_DROP)) }
    },
  },

  /** What was paid for and not claimed comes by mail. */
  newRun(player, activity) {
    if (activity.activityId !== TEMPLATE) return
    // A `since` of 0 means that no run was recorded yet, so there is nothing to settle.
    const tookPart = notesOf(player).since > 0 && isUnlocked(player, activity.unlockId)
    // Evaluated while the notes still hold the old start and claims. After the assignment below,
    // the sums would be taken from the new run's days.
    const due = tookPart ? dueRewards(player, activity) : []
    mailUnclaimed(
      player,
      activity.name,
      due.flatMap(({ reward }) => reward),
    )
    // New arrays are made each time, so that claims of this run never end up in a list that
    // something else holds.
    Object.assign(notesOf(player), { since: activityRun(player, activity).begin, claimed: [], boxes: [] })
  },

  badges(player) {
    const activity = runningActivity(player, TEMPLATE)
    if (!activity) return {}
    // The box alone lights the badge, even for a player who has paid nothing.
    const hasBox = !notesOf(player).boxes.includes(activityDay(player, activity))
    return { [activity.id]: hasBox || dueRewards(player, activity).length > 0 }
  },
})
