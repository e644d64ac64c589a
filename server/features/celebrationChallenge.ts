/*
 * Hands out one day's tasks at a time during the seven-day challenge and sells two gifts per day,
 * one paid at once and one by order. Progress and bought gifts are kept in the player's notes and
 * replaced when a new run begins. Claims, progress counting and the badge all go through today's
 * records, while 13692 sends the whole task map. Both gift requests pass the same check of day and
 * activity; a money gift is noted as bought only when its order is delivered.
 */
import { Goal } from '#enums/Goal.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { tasksOfKind } from '#modules/Daily/standing.ts'
import { CHALLENGE_ACTIVITY, type ChallengeGift } from '#modules/OpeningCelebration/challenge.ts'
import {
  activityDay,
  claimOnce,
  claimTask,
  defineFeature,
  ensure,
  ensureUnlocked,
  grant,
  isActivityRunning,
  isClaimable,
  newTasks,
  openActivity,
  type Player,
  pay,
  placeOrder,
  progress,
  row,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    celebrationChallenge: { tasks: ById<TaskRecord>; goldGifts: number[]; moneyGifts: number[] }
  }
  interface Sales {
    celebrationGift: { id: number }
  }
}

const activity = () => row('activityDB', CHALLENGE_ACTIVITY)
const isRunning = (player: Player) => isActivityRunning(player, activity())

/** A task counts on its own day alone. */
function todaysRecords(player: Player): ById<TaskRecord> {
  const today = activityDay(player, activity())
  // When no row carries today's number the id list is empty, and so is the result. Ids without a
  // stored record are dropped as well, so no entry is undefined.
  const day = Object.values(DBMgr.data.SevenDaysChallengeTaskDB).find(({ days }) => days === today)
  const { tasks } = player.notes.celebrationChallenge
  return Object.fromEntries((day?.taskId ?? []).flatMap(id => (tasks[id] ? [[id, tasks[id]]] : [])))
}

/** Gifts stay on sale from their day until the end. */
function offeredGift(player: Player, id: unknown): ChallengeGift {
  openActivity(player, CHALLENGE_ACTIVITY)
  const gift = row('SevenDaysGiftDB', id)
  // Gift ids double as day numbers: on day 3 the gifts 1 to 3 pass and gift 4 is refused.
  ensure(gift.id <= activityDay(player, activity()), '礼包尚未解锁')
  return gift
}

/** A week of challenges in a server's first days, each day with two gifts. */
export default defineFeature({
  notes: { celebrationChallenge: { tasks: {}, goldGifts: [], moneyGifts: [] } },
  messages: {
    /** Also after its end, for a page that is still open. */
    13692(player) {
      ensureUnlocked(player, activity().unlockId)
      const { tasks, goldGifts, moneyGifts } = player.notes.celebrationChallenge
      return { taskSevenChallengeMap: tasks, goldGiftList: goldGifts, rechargeGiftList: moneyGifts }
    },
    13693(player, ask) {
      openActivity(player, CHALLENGE_ACTIVITY)
      const task = row('TaskDB', ask.taskId)
      // A task of another day is missing from today's records, so claimTask gets undefined for it
      // even if the notes hold a finished record.
      claimTask(task, todaysRecords(player)[task.id])
      grant(player, task.rewardItemsId)
      progress(player, Goal.CELEBRATION_CHALLENGE)
      return {}
    },
    13694(player, ask) {
      const gift = offeredGift(player, ask.giftId)
      claimOnce(player.notes.celebrationChallenge.goldGifts, gift.id)
      pay(player, gift.price)
      const { rewardMap, shareResult } = grant(player, gift.article1)
      return { itemNumMap: rewardMap, shareResult }
    },
    13695(player, ask) {
      const { id, pice2 } = offeredGift(player, ask.giftId)
      return placeOrder(player, pice2, { kind: 'celebrationGift', details: { id } })
    },
  },
  goods: {
    celebrationGift: {
      // The gift's day is not asked for here, because offeredGift has checked it before the order
      // was placed.
      isOnSale: (player, { id }) => isRunning(player) && !player.notes.celebrationChallenge.moneyGifts.includes(id),
      deliver(player, { id }) {
        player.notes.celebrationChallenge.moneyGifts.push(id)
        return { items: row('SevenDaysGiftDB', id).article2 }
      },
    },
  },
  newRun({ notes }, { id }) {
    // A run of any other activity must leave the tasks and the lists of bought gifts as they are.
    if (id !== CHALLENGE_ACTIVITY) return
    notes.celebrationChallenge = { tasks: newTasks(tasksOfKind(TaskKind.CHALLENGE)), goldGifts: [], moneyGifts: [] }
  },
  tasks: player => [{ records: todaysRecords(player), rows: DBMgr.data.TaskDB }],
  badges(player) {
    const records = Object.entries(todaysRecords(player))
    const hasClaim = records.some(([id, record]) => isClaimable(DBMgr.data.TaskDB[id], record))
    return { [CHALLENGE_ACTIVITY]: isRunning(player) && hasClaim }
  },
})
