import { platform } from '#engine'
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { int } from '#utils/num.ts'
import { UserModel } from '../UserModel.ts'

// Days are counted on the calendar of the player's device: where clocks change, one lasts 23 or 25 hours.

/** The game week begins on Monday at this hour. */
const WEEK_HOUR = 5

const now = () => UserModel.instance.servertime

/** The same time of day, so many days later. */
export function addDays(time: number, days: number): number {
  const date = new Date(time)
  return date.setDate(date.getDate() + days)
}

/** Days from the start to the end, begun ones included. They begin at the given time of day, the first one before the end. */
export function diffDay(start: number, end = 0, hour = 0, minute = 0, second = 0, millisecond = 0): number {
  const until = end || now()
  const dayOf = (time: number) => new Date(time).setHours(hour, minute, second, millisecond)
  const first = dayOf(start)
  const last = dayOf(until)
  const days = Math.round((last - first) / DAY_MS)
  return days + (until > last ? 1 : 0) + (until < first ? 1 : 0)
}

/** The server's day, 1 from its opening to the next refresh of another date. */
export function getOpenSeverDay(): number {
  return diffDay(UserModel.instance.openServerTime * 1000, now(), DBMgr.refreshHour)
}

/** Whether the first such weekday from a server day on has come, 0 being Sunday. */
export function getOpenDayInWeekDay(day: number, weekday: number, tell = false): boolean {
  const from = addDays(UserModel.instance.openServerTime * 1000, day - 1)
  const wait = (weekday - new Date(from).getDay() + 7) % 7
  const today = getOpenSeverDay()
  if (today < day) {
    if (tell) TipMgr.langTip(2399 /* …天后开启 */, day - today + wait)
    return false
  }
  const opening = new Date(addDays(from, wait)).setHours(DBMgr.refreshHour, 0, 0, 0)
  if (now() > opening) return true
  if (tell) TipMgr.langTip(2399 /* …天后开启 */, Math.max(1, Math.floor((opening - now()) / DAY_MS)))
  return false
}

/** The next time at which it is this hour sharp. */
export function getNextRefreshTime(hour: number): number {
  if (!(hour >= 0 && hour <= 23)) throw new Error('Invalid hour value')
  const today = new Date(now()).setHours(hour, 0, 0, 0)
  return now() < today ? today : addDays(today, 1)
}

export function getEveryDayRefreshTime(): number {
  return getNextRefreshTime(DBMgr.refreshHour)
}

export function getEveryWeekRefreshTime(time = now()): number {
  const today = new Date(time)
  const monday = addDays(today.setHours(WEEK_HOUR, 0, 0, 0), -((today.getDay() + 6) % 7))
  return time < monday ? monday : addDays(monday, 7)
}

/** The beginning of a day that a setting names as "2024|3|5". */
export function formatDate(text: string): Date {
  const [year = 0, month = 1, day = 1] = text.split('|').map(part => int(part))
  return new Date(year, month - 1, day)
}

/** Days until then, begun ones included. */
export function daysUntilDate(date: Date): number {
  const sameTime = new Date(now()).setHours(
    date.getHours(),
    date.getMinutes(),
    date.getSeconds(),
    date.getMilliseconds(),
  )
  return Math.max(0, Math.round((date.getTime() - sameTime) / DAY_MS) + (now() < sameTime ? 1 : 0))
}

/** On the day of their settlement, given in seconds, ranks stand still until it is done. */
export function isRankLocked(settlement: number): boolean {
  const end = settlement * 1000
  return new Date(end).setHours(0, 0, 0, 0) <= now() && now() <= end
}

/** Whether the player still wants to be asked; he can refuse for the rest of the game day. */
export function getFucEveryDayEnable(key: string): boolean {
  const refused = int(platform.storage.get(`${key}Enable`)) === 1
  return !refused || Number(platform.storage.get(`${key}Time`)) !== getEveryDayRefreshTime()
}

export function setFucEveryDayEnable(key: string, refused: boolean): void {
  platform.storage.set(`${key}Enable`, refused ? '1' : '0')
  platform.storage.set(`${key}Time`, String(refused ? getEveryDayRefreshTime() : 0))
}
