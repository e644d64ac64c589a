/*
 * Turns claimed tasks into growth, and growth into milestone rewards. The running activity is
 * found by its template, and its id then selects the days and milestones that belong to it. 13691
 * claims a task and raises the growth, dueMilestones compares that growth with what unclaimed
 * milestones need, and 13696 gives out one of them. All progress is in one note, which a new run
 * replaces as a whole.
 */
import { Goal } from '#enums/Goal.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { tasksOfKind } from '#modules/Daily/standing.ts'
import { GROWTH_TEMPLATE, growthDays, growthMilestones } from '#modules/OpeningCelebration/growth.ts'
import {
  activityDay,
  claimOnce,
  claimTask,
  defineFeature,
  ensure,
  ensureUnlocked,
  grant,
  isClaimable,
  newTasks,
  type Player,
  row,
  runningActivity,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    celebrationGrowth: { tasks: ById<TaskRecord>; growth: number; claimed: number[] }
  }
}

/** What a claimed task adds to the growth bar. */
const GROWTH_PER_TASK = 10

function currentGrowth(player: Player) {
  const activity = runningActivity(player, GROWTH_TEMPLATE)
  ensure(activity, '活动已结束')
  return activity
}

/** The tasks of the days that have come. */
function reachedTasks(player: Player): number[] {
  const activity = runningActivity(player, GROWTH_TEMPLATE)
  if (!activity) return []
  const today = activityDay(player, activity)
  // Earlier days stay in the list: on day 3 the tasks of days 1, 2 and 3 are returned, so a missed
  // task can still be claimed later.
  return growthDays(activity.id).flatMap(({ days, taskId }) => (days <= today ? taskId : []))
}

function dueMilestones({ notes: { celebrationGrowth } }: Player, activity: number): number[] {
  const { growth, claimed } = celebrationGrowth
  const ids = growthMilestones(activity)?.taskId ?? []
  // Growth is compared but not spent. Five claimed tasks give 50, and then milestones that need 30
  // and 50 are both due until their ids are in the claimed list.
  return ids.filter(id => growth >= DBMgr.getTaskProNeed(row('TaskDB', id)) && !claimed.includes(id))
}

/** Growth tasks for each of a server's first seven days. */
export default defineFeature({
  notes: { celebrationGrowth: { tasks: {}, growth: 0, claimed: [] } },
  messages: {
    /** Also after its end, for a page that is still open. */
    13690(player, ask) {
      ensureUnlocked(player, row('activityDB', ask.aId).unlockId)
      const { tasks, growth, claimed } = player.notes.celebrationGrowth
      return { taskSevenGrowMap: tasks, growValue: growth, rewardList: claimed }
    },
    13691(player, ask) {
      currentGrowth(player)
      const state = player.notes.celebrationGrowth
      const task = row('TaskDB', ask.taskId)
      // Progress is counted on the tasks of all days at once, so a record may be full before its
      // day has come. This check holds the reward back until then.
      ensure(reachedTasks(player).includes(task.id), '任务尚未解锁')
      claimTask(task, state.tasks[task.id])
      state.growth += GROWTH_PER_TASK
      grant(player, task.rewardItemsId)
      return { growValue: state.growth }
    },
    13696(player, ask) {
      const { id } = currentGrowth(player)
      const milestone = row('TaskDB', ask.configId)
      const { claimed } = player.notes.celebrationGrowth
      // Claimed milestones are missing from dueMilestones. Letting them pass here leaves a
      // repeated claim to claimOnce, instead of answering that the growth is too low.
      ensure(claimed.includes(milestone.id) || dueMilestones(player, id).includes(milestone.id), '成长值不足')
      claimOnce(claimed, milestone.id)
      const { rewardMap, shareResult } = grant(player, milestone.rewardItemsId)
      return { rewardList: claimed, itemNumMap: rewardMap, shareResult }
    },
  },
  newRun({ notes }, { activityId }) {
    // The comparison is with the template, not with the row's own id, in line with how
    // runningActivity finds the activity.
    if (activityId !== GROWTH_TEMPLATE) return
    notes.celebrationGrowth = { tasks: newTasks(tasksOfKind(TaskKind.GROWTH)), growth: 0, claimed: [] }
  },
  tasks: ({ notes }) => [{ records: notes.celebrationGrowth.tasks, rows: DBMgr.data.TaskDB }],
  measures: { [Goal.GROWTH_VALUE]: ({ notes }) => notes.celebrationGrowth.growth },
  badges(player) {
    const activity = runningActivity(player, GROWTH_TEMPLATE)
    if (!activity) return {}
    const { tasks } = player.notes.celebrationGrowth
    const hasTask = reachedTasks(player).some(id => isClaimable(DBMgr.data.TaskDB[id], tasks[id]))
    return { [activity.id]: hasTask || dueMilestones(player, activity.id).length > 0 }
  },
})
