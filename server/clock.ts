import { DAY_MS, MINUTE_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { addDays } from '#model/scene/days.ts'
import type { Player } from './Player.ts'

/** Game days on the machine's calendar. Times are milliseconds. */

export const SEASON_DAYS = 30
const QUARTER_MS = 15 * MINUTE_MS

/** From its first moment to the first of the next. */
export interface Span {
  begin: number
  end: number
}

export function toSeconds(time: number): number {
  return Math.floor(time / SECOND_MS)
}

/** By quarter of an hour: no game day begins within one, in any time zone. Every request asks for hundreds. */
const knownDayStarts = new Map<number, number>()

/** When the game day began that holds the time. */
export function dayStart(time: number): number {
  const quarter = Math.floor(time / QUARTER_MS)
  const known = knownDayStarts.get(quarter)
  if (known !== undefined) return known
  const today = new Date(time).setHours(DBMgr.refreshHour, 0, 0, 0)
  const begin = time < today ? addDays(today, -1) : today
  knownDayStarts.set(quarter, begin)
  return begin
}

/** The game week begins with Monday's game day. */
export function weekStart(time: number): number {
  const day = dayStart(time)
  return addDays(day, -((new Date(day).getDay() + 6) % 7))
}

export function monthStart(time: number): number {
  return new Date(dayStart(time)).setDate(1)
}

/** How many game days have begun after the one time, up to the other. */
export function daysBetween(from: number, to: number): number {
  return Math.round((dayStart(to) - dayStart(from)) / DAY_MS)
}

/** The day of the player's game server, from 1 on. For each player it opens when he first comes. */
export function serverDay(player: Player): number {
  return daysBetween(openingTime(player), player.now) + 1
}

export const openingTime = ({ info }: Player): number => info.openServerTime * SECOND_MS

/** The current run of something that lasts so many days and then begins anew, from the server's first day on. */
export function currentRun(player: Player, days: number, since = openingTime(player)): Span {
  const passed = Math.max(0, daysBetween(since, player.now)) % days
  const begin = addDays(dayStart(player.now), -passed)
  return { begin, end: addDays(begin, days) }
}

export function currentSeason(player: Player): Span {
  return currentRun(player, SEASON_DAYS)
}

const starts = {
  day: ({ now }: Player) => dayStart(now),
  week: ({ now }: Player) => weekStart(now),
  month: ({ now }: Player) => monthStart(now),
  season: (player: Player) => currentSeason(player).begin,
  ever: () => 0,
}

export type Period = keyof typeof starts

/** When the current period of this kind began. */
export function periodStart(player: Player, period: Period): number {
  return starts[period](player)
}
