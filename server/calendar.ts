import { Circulate } from '#enums/Circulate.ts'
import { Ret } from '#koru/net/Ret.ts'
import { DAY_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ActivityInfo, ById } from '#model/LoginSnapshot.ts'
import { addDays } from '#model/scene/days.ts'
import {
  currentRun,
  dayStart,
  daysBetween,
  openingTime,
  periodStart,
  SEASON_DAYS,
  type Span,
  serverDay,
  toSeconds,
  weekStart,
} from './clock.ts'
import type { Player } from './Player.ts'
import { Goal, progress } from './progress.ts'
import { whole } from './read.ts'
import { ensure } from './refusal.ts'
import { isUnlocked } from './unlock.ts'

declare module './types.ts' {
  interface Notes {
    /** When the day, week, season and the run of each activity began that the player has last seen. */
    periods?: ById<number>
    /** The game day of the player's last own request. */
    loginDay?: number
  }
}

type Activity = Row<'activityDB'>

const periodHooks = [
  ['season', 'newSeason'],
  ['week', 'newWeek'],
  ['day', 'newDay'],
] as const

/** Tells the features what has begun since the player's last request: once each, however many have passed. */
export function catchUp(player: Player): void {
  const { turn, notes } = player
  notes.periods ??= {}
  const seen = notes.periods
  const isNew = (name: string | number, begin: number) => {
    const last = seen[name]
    seen[name] = begin
    return last !== begin
  }
  const activities = Object.values(DBMgr.data.activityDB)
  player.info.activityInfoList = activities.map(activity => activityInfo(player, activity))
  for (const [period, hook] of periodHooks) {
    if (isNew(period, periodStart(player, period))) for (const feature of turn.features) feature[hook]?.(player, turn)
  }
  for (const activity of activities) {
    const run = activity.continuedTime ? activityRun(player, activity).begin : 0
    if (isNew(activity.id, run)) for (const feature of turn.features) feature.newRun?.(player, activity)
  }
  for (const feature of turn.features) feature.beforeRequest?.(player, turn)
}

/** For a player's own requests: his first of a game day counts as a login, even where he has played through the night. */
export function countLoginDay(player: Player): void {
  const today = periodStart(player, 'day')
  if (player.notes.loginDay === today) return
  player.notes.loginDay = today
  progress(player, Goal.LOGIN_DAY)
}

/** The last run that was asked for, by activity. Runs change with the game day, but every request asks for all of them. */
const knownRuns = new WeakMap<Activity, { today: number; opening: number; run: Span }>()

/**
 * The run of an activity that is under way. For one that waits for its turn it is the next, and for one that runs only
 * once it may be over. All count from the server's first day.
 */
export function activityRun(player: Player, activity: Activity): Span {
  const today = dayStart(player.now)
  const opening = openingTime(player)
  const known = knownRuns.get(activity)
  if (known?.today === today && known.opening === opening) return known.run
  const run = findRun(player, activity)
  knownRuns.set(activity, { today, opening, run })
  return run
}

function findRun(player: Player, activity: Activity): Span {
  const days = daysOf(activity)
  if (activity.circulate === Circulate.GAME_WEEK) return spanOf(weekStart(player.now), 7)
  if (!days) return currentRun(player, Math.ceil((serverDay(player) + 1) / SEASON_DAYS) * SEASON_DAYS)
  if (activity.circulate === Circulate.REPEAT) return currentRun(player, days)
  if (activity.circulate === Circulate.ONCE) return spanOf(dayStart(openingTime(player)), days)
  const rotation = DBMgr.activetyLoopCirculateMap[activity.circulate] ?? [activity]
  const since = activity.byWeek ? weekStart(openingTime(player)) : undefined
  const round = currentRun(player, totalDays(rotation), since)
  const daysToWait = totalDays(rotation.filter(({ id }) => id < activity.id))
  const turn = spanOf(addDays(round.begin, daysToWait), days)
  return player.now < turn.end ? turn : spanOf(addDays(round.end, daysToWait), days)
}

const daysOf = ({ continuedTime }: Activity) => Math.ceil((continuedTime * SECOND_MS) / DAY_MS)
const totalDays = (activities: readonly Activity[]) => activities.reduce((sum, one) => sum + daysOf(one), 0)
const spanOf = (begin: number, days: number): Span => ({ begin, end: addDays(begin, days) })

/** The run under way or, while an activity waits for its turn, the last one. */
export function latestRun(player: Player, activity: Activity): Span {
  const run = activityRun(player, activity)
  if (run.begin <= player.now) return run
  const daysOfRound = totalDays(DBMgr.activetyLoopCirculateMap[activity.circulate] ?? [activity])
  return { begin: addDays(run.begin, -daysOfRound), end: addDays(run.end, -daysOfRound) }
}

/** When a run can't be played any more: until its end, the activity only shows how it went. */
export function playEnd(player: Player, activity: Activity): number {
  return activityRun(player, activity).end - (activity.settlingTime ?? 0) * SECOND_MS
}

/** Whether it runs for the player and can still be played. */
export function isPlayable(player: Player, activity: Activity): boolean {
  return isActivityRunning(player, activity) && player.now < playEnd(player, activity)
}

/** The day of an activity's current run, from 1 on. */
export function activityDay(player: Player, activity: Activity): number {
  return daysBetween(activityRun(player, activity).begin, player.now) + 1
}

/** Whether the player has unlocked it, and a run is under way. */
export function isActivityRunning(player: Player, activity: Activity): boolean {
  const { begin, end } = activityRun(player, activity)
  return begin <= player.now && player.now < end && isUnlocked(player, activity.unlockId)
}

/** The first activity of a template that runs for the player. */
export function runningActivity(player: Player, template: number): Activity | undefined {
  return DBMgr.activityTemplateMap[template]?.find(activity => isActivityRunning(player, activity))
}

/** The activity that a request names; refused unless it runs for the player and, where one is given, has this template. */
export function openActivity(player: Player, id: unknown, template?: number): Activity {
  const activity = DBMgr.data.activityDB[whole(id)]
  const fits = activity && (template === undefined || activity.activityId === template)
  ensure(fits && isUnlocked(player, activity.unlockId), '活动未开放')
  const ret = activity.circulate === Circulate.STORE_ROTATION ? Ret.STORE_CHANGED : Ret.REFUSED
  ensure(isActivityRunning(player, activity), '活动已结束', ret)
  return activity
}

/** One run of an activity, for what is sold only for that run. */
export interface ActivityRun {
  activityId: number
  begin: number
}

export function thisRun(player: Player, activity: Activity): ActivityRun {
  return { activityId: activity.id, begin: activityRun(player, activity).begin }
}

export function isUnderWay(player: Player, { activityId, begin }: ActivityRun): boolean {
  const activity = DBMgr.data.activityDB[activityId]
  return !!activity && isActivityRunning(player, activity) && activityRun(player, activity).begin === begin
}

function activityInfo(player: Player, activity: Activity): ActivityInfo {
  const { begin, end } = activityRun(player, activity)
  const closeTime = toSeconds(end)
  const endTime = toSeconds(playEnd(player, activity))
  return { id: activity.id, openTime: toSeconds(begin), endTime, closeTime, clearTime: closeTime }
}
