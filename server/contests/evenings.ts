import { addDays } from '#model/scene/days.ts'

// The contests settle their ranks in the evening, while most players are there.

const EVENING_HOUR = 21

/** The latest evening's hour, at or before a time. */
export function lastEvening(time: number): number {
  const today = new Date(time).setHours(EVENING_HOUR, 0, 0, 0)
  return time < today ? addDays(today, -1) : today
}

/** Sunday's hour, the last one of a game week that began at this time. */
export function lastEveningOfWeek(weekBegin: number): number {
  return new Date(addDays(weekBegin, 6)).setHours(EVENING_HOUR, 0, 0, 0)
}
