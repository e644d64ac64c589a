import { Circulate } from '#enums/Circulate.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import { POINTS_PER_DRAW, storeEvents, wheelCount } from '#modules/StoreActivity/rules.ts'
import {
  activityRun,
  isActivityRunning,
  isBot,
  isClaimable,
  newTasks,
  type Player,
  type PlayerRecord,
  playEnd,
  sendMail,
  settleRanking,
  strengthOf,
} from '#server/kit.ts'

type Activity = Row<'activityDB'>

/** How a player fares in one event of the store rotation. */
interface StoreTurn {
  begin: number
  /** When draws stop counting and the ranks are settled. */
  until: number
  draws: number
  /** Wheels whose own reward was claimed. */
  wheelsDone: number
  /** Tasks of the wheels, and milestones. */
  claimed: number[]
  tasks: ById<TaskRecord>
}

declare module '#server/types.ts' {
  interface Notes {
    /** By activity: its current turn or, while it waits, an empty one. */
    storeTurns: ById<StoreTurn>
  }
}

const BOTS = { mostDraws: 260 }

export const isStoreEvent = ({ circulate }: Activity): boolean => circulate === Circulate.STORE_ROTATION

const rotation = () => DBMgr.activetyLoopCirculateMap[Circulate.STORE_ROTATION] ?? []

export const runningEvent = (player: Player): Activity | undefined =>
  rotation().find(event => isActivityRunning(player, event))

/** The event of the week, also for a player who has yet to unlock the store. */
const eventOfWeek = (player: Player) => rotation().find(event => activityRun(player, event).begin <= player.now)

/** What he does in the week counts from its first day on, whenever he unlocks the store. */
export function countedTasks(player: Player): ById<TaskRecord> {
  const event = eventOfWeek(player)
  return event ? turnOf(player, event).tasks : {}
}

export function turnOf({ notes }: Player, { id }: Activity): StoreTurn {
  const turn = notes.storeTurns[id]
  if (!turn) throw new Error(`The event ${id} has not begun`)
  return turn
}

export const pointsOf = ({ draws }: StoreTurn): number => draws * POINTS_PER_DRAW

// --- what can be claimed

export const wheelOf = (turn: StoreTurn, { id }: Activity): number => Math.min(turn.wheelsDone + 1, wheelCount(id))
export const wheelTasks = ({ id }: Activity, wheel: number): readonly Row<'StoreGradesDB'>[] =>
  DBMgr.storeGradesActMap[id]?.[wheel] ?? []
export const wheelReward = ({ id }: Activity, wheel: number): Pair[] =>
  Object.values(DBMgr.data.StoreGradesRewardDB).find(row => row.getactivityID === id && row.round === wheel)?.reward ??
  []

export function dueWheelTasks(turn: StoreTurn, event: Activity): Row<'StoreGradesDB'>[] {
  return wheelTasks(event, wheelOf(turn, event)).filter(
    ({ id, parameter }) => parameter <= turn.draws && !turn.claimed.includes(id),
  )
}

/** Once all tasks of the wheel are claimed. */
export function isWheelDue(turn: StoreTurn, event: Activity): boolean {
  if (turn.wheelsDone >= wheelCount(event.id)) return false
  return wheelTasks(event, wheelOf(turn, event)).every(({ id }) => turn.claimed.includes(id))
}

const milestones = ({ id }: Activity) => DBMgr.taskType[storeEvents[id]?.milestones ?? 0] ?? []
const tasks = ({ id }: Activity) => (DBMgr.taskType[storeEvents[id]?.tasks ?? 0] ?? []).filter(row => row.largeGroup)

export function dueMilestones(turn: StoreTurn, event: Activity): Row<'TaskDB'>[] {
  return milestones(event).filter(row => DBMgr.getTaskProNeed(row) <= pointsOf(turn) && !turn.claimed.includes(row.id))
}

export const dueTasks = (turn: StoreTurn, event: Activity): Row<'TaskDB'>[] =>
  tasks(event).filter(row => isClaimable(row, turn.tasks[row.id]))

/** Milestones count points, and the tasks what the player does. */
export function taskRecords(turn: StoreTurn, event: Activity): ById<TaskRecord> {
  const records = milestones(event).map(({ id: taskId }) => {
    return [taskId, { taskId, progress: pointsOf(turn), state: turn.claimed.includes(taskId) }]
  })
  return { ...Object.fromEntries(records), ...turn.tasks }
}

/** Claims everything that is due, wheel after wheel. */
function takeAllDue(turn: StoreTurn, event: Activity): Pair[] {
  const rewards = [...dueMilestones(turn, event), ...dueTasks(turn, event)].flatMap(row => row.rewardItemsId)
  for (;;) {
    const due = dueWheelTasks(turn, event)
    turn.claimed.push(...due.map(({ id }) => id))
    rewards.push(...due.flatMap(({ reward }) => reward))
    if (!isWheelDue(turn, event)) return rewards
    rewards.push(...wheelReward(event, wheelOf(turn, event)))
    turn.wheelsDone++
  }
}

// --- ranks

/** Made-up players draw more from day to day. */
function botDraws(uId: number, { begin, until }: StoreTurn, now: number): number {
  const passed = Math.min(1, Math.max(0, (now - begin) / (until - begin)))
  return Math.ceil(BOTS.mostDraws * strengthOf(uId) ** 2 * passed)
}

/** Ranks those whose turn is the same as the player's. */
export function scoresIn(player: Player, event: Activity) {
  const own = turnOf(player, event)
  return (role: Readonly<PlayerRecord>): number => {
    if (isBot(role.uId)) return POINTS_PER_DRAW * botDraws(role.uId, own, player.now)
    const turn = role.notes.storeTurns[event.id]
    return turn?.begin === own.begin ? pointsOf(turn) : 0
  }
}

/** Mails the reward of the player's rank, if that is still to be done. */
export function settleRanks(player: Player, event: Activity): void {
  const { until } = turnOf(player, event)
  const bands = DBMgr.StoreRankingRewardsActMap[event.id]
  const name = `奇珍阁·${event.name}排行`
  settleRanking(player, { key: `store.${event.id}`, name, until, bands, scoreOf: scoresIn(player, event) })
}

// --- from turn to turn

/** Ends the last turn of an event: nothing that was earned is lost. */
export function beginTurn(player: Player, event: Activity): void {
  const last = player.notes.storeTurns[event.id]
  if (last) {
    settleRanks(player, event)
    const reward = takeAllDue(last, event)
    const text = `${event.name}已结束。附件是你尚未领取的奖励，请查收。`
    if (reward.length) sendMail(player, { title: `${event.name}奖励补发`, text, reward })
  }
  player.notes.storeTurns[event.id] = {
    begin: activityRun(player, event).begin,
    until: playEnd(player, event),
    draws: 0,
    wheelsDone: 0,
    claimed: [],
    tasks: newTasks(tasks(event)),
  }
}
