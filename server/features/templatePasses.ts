/*
 * Runs passes that count certain fights and pay out steps on a free and a paid track. Progress
 * raises the count in the order of the running activity; claims, badges and the closing mail all
 * derive from that count and the last claimed grade of each track. Buying the paid track only sets
 * a flag, and the rewards follow through the next claim or the mail. Orders are kept by activity
 * id, while passes are matched by template, which is the row's `activityId`.
 */
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { type BattleOrder, stepsOf, thresholdOf } from '#modules/activity/battleOrder.ts'
import { PassTemplate, SWORD_POOL } from '#modules/activity/PassTemplate.ts'
import {
  type ActivityRun,
  defineFeature,
  ensure,
  Goal,
  grant,
  isUnderWay,
  mailUnclaimed,
  openActivity,
  type Player,
  placeActivityOrder,
  runningActivity,
  thisRun,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** By activity, of its current run. */
    templatePasses: ById<Required<BattleOrder>>
  }
  interface Sales {
    /** The paid track of this run. */
    templatePass: ActivityRun
  }
}

type Activity = Row<'activityDB'>

/** What each pass counts, and its badge. */
const passes = [
  { template: PassTemplate.LABYRINTH, goal: Goal.LABYRINTH_FIGHT, badge: 145 },
  { template: PassTemplate.SWORD_POOL, goal: Goal.DAILY_DUNGEON_FIGHT, subject: SWORD_POOL, badge: 146 },
]
const GROWN_COUNT = 30

const isPass = ({ activityId }: Activity) => passes.some(({ template }) => template === activityId)

/**
 * Creates an empty order on first use, so even reading one stores it. The stored object itself is
 * returned, and callers change the player's notes by writing to it.
 */
function orderOf({ notes: { templatePasses } }: Player, activityId: number): Required<BattleOrder> {
  templatePasses[activityId] ??= { count: 0, rewardId: 0, rechargeRewardId: 0, recharge: false }
  return templatePasses[activityId]
}

/**
 * `openActivity` gets no template here, so the second check is what keeps other open activities
 * from being treated as a pass.
 */
function openPass(player: Player, id: unknown): Activity {
  const activity = openActivity(player, id)
  ensure(isPass(activity), '活动未开放')
  return activity
}

const reachedSteps = (player: Player, activityId: number) =>
  stepsOf(activityId).filter(({ parameter }) => thresholdOf(parameter) <= orderOf(player, activityId).count)

/**
 * Each track has its own last claimed grade. With grades 1 to 3 reached, `rewardId` 2,
 * `rechargeRewardId` 0 and the paid track bought, this gives `reward1` of grade 3 and `reward2` of
 * grades 1, 2 and 3.
 */
function dueRewards(player: Player, activityId: number) {
  const { rewardId, rechargeRewardId, recharge } = orderOf(player, activityId)
  return reachedSteps(player, activityId).flatMap(({ gradeID, reward1, reward2 }) => [
    ...(gradeID > rewardId ? reward1 : []),
    ...(recharge && gradeID > rechargeRewardId ? reward2 : []),
  ])
}

/** Passes that count the fights in the chaos labyrinth and in the fifth daily dungeon. */
export default defineFeature({
  notes: { templatePasses: {} },
  messages: {
    14035: (player, ask) => ({ battleOrder: orderOf(player, openPass(player, ask.activityId).id) }),

    14036(player, ask) {
      const { id } = openPass(player, ask.activityId)
      // Must be worked out before the claimed grades move up, or nothing would be left to grant.
      const due = dueRewards(player, id)
      // the page's button asks without looking first
      if (!due.length) return {}
      const order = orderOf(player, id)
      // Takes the last reached step as the highest, which relies on `stepsOf` listing grades in
      // ascending order.
      order.rewardId = reachedSteps(player, id).at(-1)?.gradeID ?? 0
      // Without the paid track its mark stays put, so a later purchase still pays for the steps
      // already passed.
      if (order.recharge) order.rechargeRewardId = order.rewardId
      return { rewardMap: grant(player, due).rewardMap }
    },

    14037(player, ask) {
      const activity = openPass(player, ask.activityId)
      return placeActivityOrder(player, activity, { kind: 'templatePass', details: thisRun(player, activity) })
    },
  },
  goods: {
    templatePass: {
      // Checks the purchase against its run, and a track that is already paid for is not sold
      // again.
      isOnSale: (player, run) => isUnderWay(player, run) && !orderOf(player, run.activityId).recharge,
      deliver(player, { activityId }) {
        orderOf(player, activityId).recharge = true
        return {}
      },
    },
  },

  /** What was earned and not claimed comes by mail. */
  newRun(player, activity) {
    if (!isPass(activity)) return
    // The mail has to be put together before the order is deleted, since the rewards are read from
    // it. The next access then starts at zero.
    mailUnclaimed(player, activity.name, dueRewards(player, activity.id))
    delete player.notes.templatePasses[activity.id]
  },

  onProgress(player, { goal, subject, amount }) {
    for (const pass of passes) {
      // A pass without a subject counts progress of its goal whatever the subject; the other also
      // needs its own subject to match.
      const counts = pass.goal === goal && (!pass.subject || pass.subject === subject)
      const activity = counts && runningActivity(player, pass.template)
      if (activity) orderOf(player, activity.id).count += amount
    }
  },

  badges: player =>
    Object.fromEntries(
      passes.map(({ template, badge }) => {
        const activity = runningActivity(player, template)
        return [badge, !!activity && dueRewards(player, activity.id).length > 0]
      }),
    ),

  grow(player) {
    for (const { template } of passes) {
      const activity = runningActivity(player, template)
      if (activity) orderOf(player, activity.id).count = GROWN_COUNT
    }
  },
})
