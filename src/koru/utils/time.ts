/** Lengths of time in seconds, the unit of config tables and of the server's times. */
export const MINUTE = 60
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR

/** The same in milliseconds, the unit of clocks and timers. */
export const SECOND_MS = 1000
export const MINUTE_MS = MINUTE * SECOND_MS
export const HOUR_MS = HOUR * SECOND_MS
export const DAY_MS = DAY * SECOND_MS
