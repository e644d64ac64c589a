/*
 * Hands out the rewards of daily tasks, their boxes, achievements and achievement milestones.
 * Daily records sit in the stored reply 10809 and are replaced on a new day, while achievement
 * records stay in `info.tgMap` and are only added to on entering. The four claim messages differ
 * in the due list and the records they pass to `claimAll`, and the badges are lit from the same
 * due lists.
 */
import { Stage } from '#common/claims.ts'
import { Feature } from '#enums/Feature.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import type { DailyTasks } from '#model/user/PlayerCache.ts'
import { ACHIEVEMENT_POINTS, DAILY_POINTS, isOffered } from '#modules/Daily/kinds.ts'
import { currentOf, currentOfGroups, type Task, tasksOfKind } from '#modules/Daily/standing.ts'
import {
  claimTask,
  countOf,
  defineFeature,
  ensure,
  ensureUnlocked,
  Goal,
  grant,
  isClaimable,
  newTasks,
  type Player,
  sumItems,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Replies {
    10809: DailyTasks
  }
}

const Badge = { DAILY: 3, ACHIEVEMENT: 23 } as const
/** The goal of the achievements' milestones. */
const ACHIEVEMENT_TOTAL = 401

/**
 * Look the map up afresh instead of keeping it, because `newDay` puts a new object in its place.
 */
const today = ({ replies }: Player) => replies[10809].taskDailyMap

function dueToday(player: Player, kind: number): Task[] {
  const { baseInfo, mainLineInfoResult } = player.info
  const offered = tasksOfKind(kind).filter(task => isOffered(task, baseInfo.userLv, mainLineInfoResult.maxCheckpointId))
  return offered.filter(task => isClaimable(task, today(player)[task.id]))
}

function dueAchievements({ info }: Player): Task[] {
  // Only the current task of a group is looked at, so one request claims at most one achievement
  // per group.
  return currentOfGroups(DBMgr.achievementTaskGroup, info.tgMap).flatMap(({ task, stage }) =>
    stage === Stage.CLAIMABLE ? task : [],
  )
}

function dueMilestone({ info }: Player): Task[] {
  const current = currentOf(tasksOfKind(TaskKind.ACHIEVEMENT_MILESTONE), info.tgMap)
  return current?.stage === Stage.CLAIMABLE ? [current.task] : []
}

function claimAll(player: Player, feature: number, due: Task[], records: ById<TaskRecord>) {
  ensureUnlocked(player, feature)
  ensure(due.length, '没有可领取的奖励')
  // Tasks are marked in their records one by one, but their rewards go out in a single grant, so
  // the reply carries one combined reward map.
  for (const task of due) claimTask(task, records[task.id])
  const { rewardMap, shareResult } = grant(
    player,
    due.flatMap(({ rewardItemsId }) => rewardItemsId),
  )
  return { addItemMap: rewardMap, shareResult }
}

export default defineFeature({
  replies: { 10809: { taskDailyMap: {} } },
  messages: {
    10809: ({ replies }) => replies[10809],
    10820: player => claimAll(player, Feature.DAILY_TASKS, dueToday(player, TaskKind.DAILY), today(player)),
    10821: player => claimAll(player, Feature.DAILY_TASKS, dueToday(player, TaskKind.DAILY_BOX), today(player)),
    11903: player => claimAll(player, Feature.ACHIEVEMENTS, dueAchievements(player), player.info.tgMap),
    11904: player => claimAll(player, Feature.ACHIEVEMENTS, dueMilestone(player), player.info.tgMap),
  },

  tasks: player => [{ records: today(player), rows: DBMgr.data.TaskDB }],

  measures: {
    [Goal.DAILY_POINTS](player) {
      // Points are not stored but added up from the rewards of today's daily tasks whose `state`
      // is set. Two such tasks worth 10 and 20 points give 30, and none gives 0. Boxes are left
      // out of the sum.
      const claimed = tasksOfKind(TaskKind.DAILY).filter(({ id }) => today(player)[id]?.state)
      return sumItems(claimed.flatMap(({ rewardItemsId }) => rewardItemsId))[DAILY_POINTS] ?? 0
    },
    [ACHIEVEMENT_TOTAL]: player => countOf(player, ACHIEVEMENT_POINTS),
  },

  /** The client shows the last milestone's progress as the player's points, so that one counts on when it is reached. */
  afterRequest(player) {
    const record = player.info.tgMap[tasksOfKind(TaskKind.ACHIEVEMENT_MILESTONE).at(-1)?.id ?? '']
    if (record) record.progress = countOf(player, ACHIEVEMENT_POINTS)
  },

  newDay({ replies }) {
    // The whole map is replaced, so daily tasks and boxes left unclaimed yesterday are gone.
    replies[10809].taskDailyMap = newTasks([...tasksOfKind(TaskKind.DAILY), ...tasksOfKind(TaskKind.DAILY_BOX)])
  },

  enter({ info }) {
    const all = [...tasksOfKind(TaskKind.ACHIEVEMENT), ...tasksOfKind(TaskKind.ACHIEVEMENT_MILESTONE)]
    // Only ids without a record get a new one. Without the filter, entering again would overwrite
    // progress and claims already made.
    Object.assign(info.tgMap, newTasks(all.filter(({ id }) => !info.tgMap[id])))
  },

  badges: player => ({
    [Badge.DAILY]: dueToday(player, TaskKind.DAILY).length + dueToday(player, TaskKind.DAILY_BOX).length > 0,
    [Badge.ACHIEVEMENT]: dueAchievements(player).length + dueMilestone(player).length > 0,
  }),
})
