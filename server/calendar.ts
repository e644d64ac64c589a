import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ActivityInfo, ById } from '#model/LoginSnapshot.ts'
import { currentRun, daysBetween, periodStart, SEASON_DAYS, type Span, serverDay, toSeconds } from './clock.ts'
import type { Player } from './Player.ts'
import { Goal, progress } from './progress.ts'
import { whole } from './read.ts'
import { ensure, Ret } from './refusal.ts'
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

/** Every activity is on, from the server's first day: it lasts its `continuedTime` and begins anew, or never ends. */
export function activityRun(player: Player, { continuedTime }: Activity): Span {
  const neverEnding = Math.ceil((serverDay(player) + 1) / SEASON_DAYS) * SEASON_DAYS
  return currentRun(player, continuedTime || neverEnding)
}

/** The day of an activity's current run, from 1 on. */
export function activityDay(player: Player, activity: Activity): number {
  return daysBetween(activityRun(player, activity).begin, player.now) + 1
}

/** The activity that a request names; refused unless it is unlocked and, where one is given, of this template. */
export function openActivity(player: Player, id: unknown, template?: number): Activity {
  const activity = DBMgr.data.activityDB[whole(id)]
  const fits = activity && (template === undefined || activity.activityId === template)
  ensure(fits && isUnlocked(player, activity.unlockId), '活动尚未开启', Ret.ACTIVITY_OVER)
  return activity
}

function activityInfo(player: Player, activity: Activity): ActivityInfo {
  const { begin, end } = activityRun(player, activity)
  const endTime = toSeconds(end)
  return { id: activity.id, openTime: toSeconds(begin), endTime, closeTime: endTime, clearTime: endTime }
}
