/*
 * Runs two tracks of tasks: stages, each with a set of tasks and a reward of its own, and a chain
 * of guided tasks taken one at a time. The stages live in the `mainTasks` note, the guided chain
 * in `tgId` and `tgMap` of the player's info. `openStage` and `leadOn` bring each track to its
 * next step, at every login and after a claim that moves it on.
 */
import { Feature } from '#enums/Feature.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { claimedTasks, nextStage } from '#modules/maintask/stages.ts'
import {
  claimTask,
  defineFeature,
  ensure,
  ensureUnlocked,
  grant,
  isClaimable,
  newTasks,
  type Player,
  row,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The last stage that was claimed, and the tasks of the next one. */
    mainTasks: { mainThreadId: number; taskMainLineMap: ById<TaskRecord> }
  }
}

const MAIN_TASK_BADGE = 15
/** So many stages, and so many guided tasks, are left to a grown player. */
const GROWN_LEFT = 2

/** The tasks to which the player is led, one after the other. */
const guidedTasks = () => Object.values(DBMgr.data.TaskDB).filter(({ typeTask }) => typeTask === TaskKind.GUIDED)

/** Keeps records for exactly the tasks of the next stage. */
function openStage({ notes: { mainTasks } }: Player): void {
  const ids = nextStage(mainTasks)?.taskId ?? []
  const fresh = newTasks(ids.map(id => ({ id })))
  // Records that exist are kept, so calling this at each login loses no progress; records of other
  // stages are dropped. After the last stage the map is empty.
  for (const id of ids) fresh[id] = mainTasks.taskMainLineMap[id] ?? fresh[id]!
  mainTasks.taskMainLineMap = fresh
}

/** Leads the player to the first task that he has not claimed; to none after the last. */
function leadOn({ info }: Player): void {
  // A task counts as unclaimed if it has no record or its `state` is not set. The order is that of
  // the table.
  const next = guidedTasks().find(({ id }) => !info.tgMap[id]?.state)
  info.tgId = next?.id ?? 0
  // A record is made only if there is none, so a task already begun keeps its progress.
  if (next && !info.tgMap[next.id]) Object.assign(info.tgMap, newTasks([next]))
}

/**
 * A stage is done when all its tasks are claimed, not merely fulfilled. After the last stage this
 * is false.
 */
function isStageDone({ notes: { mainTasks } }: Player): boolean {
  const stage = nextStage(mainTasks)
  return stage !== undefined && claimedTasks(mainTasks, stage) === stage.taskId.length
}

/**
 * Clients get both lists even when empty, and `addGubaoResultList` goes out under another name.
 */
function reward(player: Player, items: Pair[]) {
  const { itemNumMap, shareResult } = grant(player, items)
  return {
    itemNumMap,
    addHeroRetList: shareResult.addHeroRetList ?? [],
    addGubaoRetList: shareResult.addGubaoResultList ?? [],
  }
}

export default defineFeature({
  notes: { mainTasks: { mainThreadId: 0, taskMainLineMap: {} } },
  messages: {
    12201: ({ notes }) => notes.mainTasks,

    12202(player, ask) {
      ensureUnlocked(player, Feature.MAIN_TASKS)
      const { mainTasks } = player.notes
      const stage = row('TaskThreadDB', ask.id)
      ensure(stage.id > mainTasks.mainThreadId, '奖励已领取')
      // Only the very next stage can be claimed, so none can be skipped.
      ensure(stage === nextStage(mainTasks) && isStageDone(player), '任务尚未完成')
      // This must come before `openStage`, which works out the next stage from it.
      mainTasks.mainThreadId = stage.id
      openStage(player)
      return { ...reward(player, stage.rewardItemsId), mainThreadId: stage.id }
    },

    12203(player, ask) {
      ensureUnlocked(player, Feature.MAIN_TASKS)
      const task = row('TaskDB', ask.id)
      claimTask(task, player.notes.mainTasks.taskMainLineMap[task.id])
      return reward(player, task.rewardItemsId)
    },

    11902(player, ask) {
      ensure(whole(ask.id) === player.info.tgId, '任务尚未开启')
      const task = row('TaskDB', ask.id)
      claimTask(task, player.info.tgMap[task.id])
      grant(player, task.rewardItemsId)
      // This follows the claim because `leadOn` passes over tasks whose `state` is set.
      leadOn(player)
    },
  },

  enter(player) {
    openStage(player)
    leadOn(player)
  },

  tasks: ({ notes }) => [{ records: notes.mainTasks.taskMainLineMap, rows: DBMgr.data.TaskDB, lifetime: true }],

  badges(player) {
    const records = Object.entries(player.notes.mainTasks.taskMainLineMap)
    const hasReward = records.some(([id, record]) => isClaimable(DBMgr.data.TaskDB[id], record))
    return { [MAIN_TASK_BADGE]: hasReward || isStageDone(player) }
  },

  grow(player) {
    // The number of stages is used as a stage id: with 10 stages, 8 is stored as claimed.
    // `Math.max` covers a list shorter than `GROWN_LEFT`.
    player.notes.mainTasks.mainThreadId = Math.max(0, DBMgr.taskThreadList.length - GROWN_LEFT)
    // All guided tasks but the last two get a claimed record, so `leadOn` below stops at the first
    // of those two.
    const claimed = newTasks(guidedTasks().slice(0, -GROWN_LEFT))
    for (const record of Object.values(claimed)) record.state = true
    Object.assign(player.info.tgMap, claimed)
    openStage(player)
    leadOn(player)
  },
})
