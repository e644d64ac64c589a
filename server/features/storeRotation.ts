/*
 * Runs the store events that take turns, with a wheel, tasks, milestones and a ranking fed by the
 * player's draws. `onProgress` adds draws to the current turn, and the claim functions compare
 * that turn with the event's rows and mark in it what was taken. Each request first passes through
 * `currentEvent`, and replies are built after the claim so that they show the new marks. Once an
 * event still runs but can no longer be played, the ranks are settled before requests are handled.
 */
import { Circulate } from '#enums/Circulate.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import { storeEvents } from '#modules/StoreActivity/rules.ts'
import {
  defineFeature,
  ensure,
  grant,
  isPlayable,
  openActivity,
  optional,
  type Player,
  ranking,
  whole,
} from '#server/kit.ts'
import * as turns from '#server/store/turns.ts'
import { hasFreePack } from './packs.ts'

const Badge = { WHEEL_TASK: 135, WHEEL: 136, TASK: 137, MILESTONE: 138, FREE_PACK: 139 } as const
const GROWN_DRAWS = 35

/** The event that a request names; refused unless it is the current one. */
function currentEvent(player: Player, id: unknown): Row<'activityDB'> {
  const event = openActivity(player, id)
  // `openActivity` is not told a template here, so the kind of event has to be checked separately.
  ensure(event.circulate === Circulate.STORE_ROTATION, '活动未开放')
  return event
}

/** These replies name what was gained as other replies name what the player holds. */
function gainsOf(player: Player, reward: Pair[]) {
  const { rewardMap: itemNumMap, shareResult } = grant(player, reward)
  return { itemNumMap, shareResult }
}

function wheelState(player: Player, event: Row<'activityDB'>) {
  const turn = turns.turnOf(player, event)
  const wheelId = turns.wheelOf(turn, event)
  const tasks = Object.values(DBMgr.storeGradesActMap[event.id] ?? {}).flat()
  // All wheel tasks measure the same number, the draws of this turn, and differ only in their own
  // rows. With 35 draws each of them reports a progress of 35.
  const records = tasks.map(({ id: taskId }) => {
    return [taskId, { taskId, progress: turn.draws, state: turn.claimed.includes(taskId) }]
  })
  // The wheel counts as received once `wheelsDone` has caught up with its id: with 2 wheels done,
  // wheel 2 is received and wheel 3 is not.
  return { wheelId, taskStorageMap: Object.fromEntries(records), receiveState: turn.wheelsDone >= wheelId }
}

function claimWheelTask(player: Player, event: Row<'activityDB'>, taskId: number) {
  const turn = turns.turnOf(player, event)
  // Searching the due tasks instead of all rows refuses unknown and unfinished tasks in one step.
  const task = turns.dueWheelTasks(turn, event).find(({ id }) => id === taskId)
  ensure(task, '任务尚未完成')
  turn.claimed.push(task.id)
  return task.reward
}

function claimWheel(player: Player, event: Row<'activityDB'>) {
  const turn = turns.turnOf(player, event)
  ensure(turns.isWheelDue(turn, event), '本轮任务尚未完成')
  // Must come before the increment, since the current wheel is derived from the turn; afterwards
  // the reward could be that of the next wheel.
  const reward = turns.wheelReward(event, turns.wheelOf(turn, event))
  turn.wheelsDone++
  return reward
}

function claimMilestone(player: Player, event: Row<'activityDB'>, taskId: number) {
  const turn = turns.turnOf(player, event)
  const milestone = turns.dueMilestones(turn, event).find(({ id }) => id === taskId)
  ensure(milestone, '积分尚未达到')
  // Milestones and wheel tasks are marked in the same list, so their ids must not overlap, or
  // claiming one would show the other as claimed.
  turn.claimed.push(milestone.id)
  return milestone.rewardItemsId
}

/**
 * Claims all finished tasks at once. Their marks are kept in `turn.tasks`, apart from the list for
 * wheel tasks and milestones.
 */
function claimTasks(player: Player, event: Row<'activityDB'>) {
  const turn = turns.turnOf(player, event)
  const due = turns.dueTasks(turn, event)
  ensure(due.length > 0, '暂无可领取的奖励')
  for (const { id } of due) turn.tasks[id]!.state = true
  return due.flatMap(({ rewardItemsId }) => rewardItemsId)
}

/** Three events take turns by the week. Each rewards the draws of one kind of summon. */
export default defineFeature({
  notes: { storeTurns: {} },
  messages: {
    14310: (player, ask) => wheelState(player, currentEvent(player, ask.activityId)),

    14311(player, ask) {
      const event = currentEvent(player, ask.activityId)
      const taskId = optional(ask.taskId, whole)
      // A request without a task id is for the wheel itself. The claim has to run before
      // `wheelState`, which reads the marks it leaves.
      const reward = taskId === undefined ? claimWheel(player, event) : claimWheelTask(player, event, taskId)
      const { taskStorageMap, receiveState } = wheelState(player, event)
      // The wheel that was just claimed shows as claimed; the client asks for the next one by itself.
      return { ...gainsOf(player, reward), taskStorageMap, receiveState: receiveState || taskId === undefined }
    },

    14312(player, ask) {
      const event = currentEvent(player, ask.activityId)
      return { taskStoreGradesMap: turns.taskRecords(turns.turnOf(player, event), event) }
    },

    14313(player, ask) {
      const event = currentEvent(player, ask.activityId)
      const taskId = optional(ask.taskId, whole)
      // Here a missing id means all due tasks, and an id names a single milestone.
      const reward = taskId === undefined ? claimTasks(player, event) : claimMilestone(player, event, taskId)
      const taskStoreGradesMap = turns.taskRecords(turns.turnOf(player, event), event)
      return { ...gainsOf(player, reward), taskStoreGradesMap }
    },

    14314(player, { activityId, minRank, maxRank }) {
      const event = currentEvent(player, activityId)
      const scores = turns.scoresIn(player, event)
      const ranked = ranking(player, scores, optional(minRank, whole), optional(maxRank, whole))
      // `ranking` delivers the score as `value1`; this reply calls it `points`, so a profile with
      // `value1` 120 leaves with `points` 120.
      const rankList = ranked.rankList.map(({ value1, ...profile }) => ({ ...profile, points: value1 }))
      return { rankList, userRank: ranked.userRank, points: ranked.userValue1 }
    },
  },

  newRun(player, activity) {
    if (turns.isStoreEvent(activity)) turns.beginTurn(player, activity)
  },

  beforeRequest(player) {
    const event = turns.runningEvent(player)
    // The condition holds for as long as the event runs without being playable, so `settleRanks`
    // is called again on later requests and must cope with being repeated.
    if (event && !isPlayable(player, event)) turns.settleRanks(player, event)
  },

  onProgress(player, { goal, amount }) {
    const event = turns.runningEvent(player)
    // Progress counts only if it belongs to the goal of the running event and the event can still
    // be played. An amount of 10 takes 25 draws to 35.
    if (event && storeEvents[event.id]?.goal === goal && isPlayable(player, event)) {
      turns.turnOf(player, event).draws += amount
    }
  },

  tasks: player => [{ records: turns.countedTasks(player), rows: DBMgr.data.TaskDB }],

  badges(player) {
    const event = turns.runningEvent(player)
    const turn = event && turns.turnOf(player, event)
    // Without an event or a turn each badge is still named, with false, instead of being left out
    // of the answer.
    if (!event || !turn) return Object.fromEntries(Object.values(Badge).map(badge => [badge, false]))
    return {
      [Badge.WHEEL_TASK]: turns.dueWheelTasks(turn, event).length > 0,
      [Badge.WHEEL]: turns.isWheelDue(turn, event),
      [Badge.TASK]: turns.dueTasks(turn, event).length > 0,
      [Badge.MILESTONE]: turns.dueMilestones(turn, event).length > 0,
      [Badge.FREE_PACK]: hasFreePack(player, DBMgr.payGiftPackActMap[event.id]),
    }
  },

  grow(player) {
    const event = turns.runningEvent(player)
    if (!event) return
    const turn = turns.turnOf(player, event)
    // The draws must be set first, because the due tasks are worked out from them. At most two are
    // then marked as claimed, and further ones stay open.
    turn.draws = GROWN_DRAWS
    turn.claimed.push(
      ...turns
        .dueWheelTasks(turn, event)
        .slice(0, 2)
        .map(({ id }) => id),
    )
  },
})
