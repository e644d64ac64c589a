import { CommonParamDB } from '#db/index.ts'

const DAY = 86_400
const MONTH = 30 * DAY
const refreshHour = Number(CommonParamDB.REFRESH_TIME?.value)

/** When the game day began that holds the time; both in milliseconds. */
export function dayStart(time: number): number {
  const date = new Date(time)
  if (date.getHours() < refreshHour) date.setDate(date.getDate() - 1)
  return date.setHours(refreshHour, 0, 0, 0)
}

/** What comes and goes runs for thirty days, and then begins anew: first and last second of the current run. */
export function currentRun(firstDay: number, now: number): { begin: number; end: number } {
  const first = dayStart(firstDay * 1000) / 1000
  const begin = first + Math.floor((now / 1000 - first) / MONTH) * MONTH
  return { begin, end: begin + MONTH }
}
