/*
 * Runs the battle pass on experience that is held as an item: gained daily points add to it, and
 * `passOf` turns the total into a level. `dueRewards` lists what is open on the free and the paid
 * track, and the claims, the badge and the closing mail build on that list. Experience beyond the
 * last level is exchanged for boxes. The claims and the paid state sit in the note `warOrder`,
 * which `endRun` resets together with the experience once the leftovers are mailed.
 */
import { Track } from '#common/pass/track.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import {
  experienceOfAll,
  isRewardDue,
  levelsOf,
  PASS_EXPERIENCE,
  type PassLevel,
  PassRow,
  WAR_ORDER_TEMPLATE,
  type WarOrder,
} from '#modules/activity/warOrder.ts'
import { DAILY_POINTS } from '#modules/Daily/kinds.ts'
import { markPaidOffer } from '#server/cards.ts'
import {
  type ActivityRun,
  countOf,
  defineFeature,
  ensure,
  Goal,
  grant,
  isUnderWay,
  mailUnclaimed,
  openActivity,
  type Player,
  pay,
  placeActivityOrder,
  rollDrop,
  row,
  runningActivity,
  setCount,
  thisRun,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** Of the current run. */
    warOrder: Pick<WarOrder, 'chargeState' | 'commonMap' | 'vipMap'>
  }
  interface Sales {
    /** The paid track of this run. */
    warOrder: ActivityRun
  }
}

type Activity = Row<'activityDB'>

/** Half of the levels. */
const GROWN_EXPERIENCE = 1250

/**
 * A function and not a constant, so that each reset gets maps of its own. With a shared object,
 * claims would leak from one run into the next.
 */
const newPass = () => ({ chargeState: 0, commonMap: {}, vipMap: {} })
const openPass = (player: Player, id: unknown) => openActivity(player, id, WAR_ORDER_TEMPLATE)

/** The level that the experience has reached, and what of it is left. */
function passOf(player: Player, levels: readonly PassLevel[]): WarOrder {
  const totalExp = countOf(player, PASS_EXPERIENCE)
  let exp = totalExp
  // The search also takes the cost of each passed level off `exp`, so it relies on the order of
  // the levels. With costs 100, 150 and 200 and a total of 260 it stops at the third, with 10 left
  // of 200. It stops at the box row or a level without a cost in any case.
  const current = levels.find(({ active, rewardType }) => {
    const isLast = !active || rewardType === PassRow.BOX
    if (isLast || exp < active) return true
    exp -= active
    return false
  })
  const upNum = current?.active ?? 0
  // Where nothing more is needed, the progress shows as 0 of 0, while `totalExp` keeps the full
  // amount.
  return { ...player.notes.warOrder, totalExp, lv: current?.warOrderLv ?? 0, exp: upNum ? exp : 0, upNum }
}

/** What can be claimed, each with its track. */
function dueRewards(player: Player, levels: readonly PassLevel[]) {
  const pass = passOf(player, levels)
  return levels.flatMap(level =>
    [Track.FREE, Track.PAID].flatMap(track => {
      const reward = track === Track.FREE ? level.freeReward : level.paidReward
      // The empty list makes `flatMap` drop the track, so only rewards that exist and are due
      // remain.
      return reward.length && isRewardDue(pass, level, track) ? { level, track, reward } : []
    }),
  )
}

function markClaimed({ notes }: Player, { id }: PassLevel, track: number): void {
  const { commonMap, vipMap } = notes.warOrder
  // Each track has its own map, so claiming the free reward of a level leaves the paid one open.
  const claimed = track === Track.FREE ? commonMap : vipMap
  claimed[id] = 1
}

/** Experience beyond the last level fills boxes. */
function fullBoxes(player: Player, levels: readonly PassLevel[]) {
  const box = levels.find(({ rewardType }) => rewardType === PassRow.BOX)
  const size = box?.active ?? 0
  // With 1000 for all levels, boxes of 100 and 1250 held, the 250 beyond fill 2 boxes. A missing
  // or zero size gives none and avoids a division by zero.
  const count = size ? Math.floor(Math.max(0, countOf(player, PASS_EXPERIENCE) - experienceOfAll(levels)) / size) : 0
  // The drop is the first parameter of the item that the box row names as its free reward. It
  // falls back to 0 if any link is missing.
  return { count, size, drop: DBMgr.data.itemsDB[box?.freeReward[0]?.[0] ?? '']?.param[0] ?? 0 }
}

function openBoxes(player: Player, levels: readonly PassLevel[]): [item: number, count: number][] {
  const { count, size, drop } = fullBoxes(player, levels)
  if (!count) return []
  // Only full boxes are paid for. The rest stays for the next one, and the total never sinks below
  // what the levels need, so opening boxes costs no level.
  pay(player, [[PASS_EXPERIENCE, count * size]])
  return rollDrop(drop, count)
}

/** What was earned and not claimed comes by mail. */
function endRun(player: Player, activity: Activity): void {
  // who has paid owns the rewards of level 0, too
  if (countOf(player, PASS_EXPERIENCE) > 0 || player.notes.warOrder.chargeState) {
    const levels = levelsOf(activity.id)
    // Both parts read the note and the experience, so they must run before the resets below.
    const reward: Pair[] = [...dueRewards(player, levels).flatMap(due => due.reward), ...openBoxes(player, levels)]
    mailUnclaimed(player, activity.name, reward)
  }
  player.notes.warOrder = newPass()
  setCount(player, PASS_EXPERIENCE, 0)
  markPaidOffer(player, activity.id, false)
}

/** The battle pass: the points of the daily tasks raise its level. */
export default defineFeature({
  notes: { warOrder: newPass() },
  messages: {
    13600: (player, ask) => passOf(player, levelsOf(openPass(player, ask.activityId).id)),

    13601(player, ask) {
      const levels = levelsOf(openPass(player, ask.activityId).id)
      const level = row('ActivityWarOrderDB', ask.id)
      const track = whole(ask.type)
      // Compares the row objects themselves and not their ids, so `levelsOf` has to hand out the
      // same objects as the table.
      const due = dueRewards(player, levels).find(one => one.level === level && one.track === track)
      ensure(due, '尚未达成领取条件')
      markClaimed(player, level, track)
      return { rewardMap: grant(player, due.reward).rewardMap }
    },

    13603(player, ask) {
      const activity = openPass(player, ask.activityId)
      return placeActivityOrder(player, activity, { kind: 'warOrder', details: thisRun(player, activity) })
    },

    13604(player, ask) {
      const due = dueRewards(player, levelsOf(openPass(player, ask.activityId).id))
      ensure(due.length > 0, '暂无可领取的奖励')
      // The list of due rewards was made before this loop, so marking does not change what is
      // paid.
      for (const { level, track } of due) markClaimed(player, level, track)
      const rewards = due.flatMap(({ reward }) => reward)
      return { rewardMap: grant(player, rewards).rewardMap }
    },

    13605(player, ask) {
      const rewards = openBoxes(player, levelsOf(openPass(player, ask.activityId).id))
      // Without a full box `openBoxes` returns an empty list before it takes any experience.
      ensure(rewards.length > 0, '暂无可领取的奖励')
      return { rewardMap: grant(player, rewards).rewardMap }
    },

    // With no running pass the left side is undefined, so the client is told to refresh then as
    // well as after a change of run.
    13606: (player, ask) => ({ refresh: runningActivity(player, WAR_ORDER_TEMPLATE)?.id !== whole(ask.activityId) }),
  },
  goods: {
    warOrder: {
      // The paid track can be bought once in a run; `endRun` clears the state and opens the sale
      // again.
      isOnSale: (player, run) => isUnderWay(player, run) && !player.notes.warOrder.chargeState,
      deliver(player, { activityId }) {
        player.notes.warOrder.chargeState = 1
        markPaidOffer(player, activityId, true)
        // Only the extras of the price are handed over here. The paid rewards of levels already
        // reached become claims of their own.
        return { items: row('PricingDB', row('activityDB', activityId).pricingId).extraRewards }
      },
    },
  },

  newRun(player, activity) {
    if (activity.activityId === WAR_ORDER_TEMPLATE) endRun(player, activity)
  },

  onProgress(player, { goal, subject, amount }) {
    const counts = goal === Goal.GAIN_ITEM && subject === DAILY_POINTS
    // Each daily point gives one experience. Points gained while no pass is running are not made
    // up for later.
    if (counts && runningActivity(player, WAR_ORDER_TEMPLATE)) grant(player, [[PASS_EXPERIENCE, amount]])
  },

  badges(player) {
    const activity = runningActivity(player, WAR_ORDER_TEMPLATE)
    if (!activity) return {}
    const levels = levelsOf(activity.id)
    return { [activity.id]: dueRewards(player, levels).length > 0 || fullBoxes(player, levels).count > 0 }
  },

  grow: player => setCount(player, PASS_EXPERIENCE, GROWN_EXPERIENCE),
})
