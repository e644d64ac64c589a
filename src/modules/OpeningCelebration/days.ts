// Which of an event's days its tabs show and open.

interface Day {
  /** Its number, from 1 on. */
  days: number
}

/** The last day that has begun. */
export function latestDay<T extends Day>(days: readonly T[], today: number): T | undefined {
  return days.findLast(day => day.days <= today) ?? days[0]
}

/** Tomorrow's tasks can be looked at already, those behind them not. */
export const isFarAhead = ({ days }: Day, today: number): boolean => days > today + 1
