import { SECOND_MS } from './time.ts'

/** Milliseconds by which the server's clock is ahead of this machine's. */
let lead: number | undefined

/** The server's clock in milliseconds; this machine's until a server has told its time. */
export const serverClock = {
  get now(): number {
    return Date.now() + (lead ?? 0)
  },
  set now(time: number) {
    lead = time - Date.now()
  },
  get isKnown(): boolean {
    return lead !== undefined
  },
}

/**
 * Seconds until a moment on the server's clock; one that isn't given is long past. A begun second counts: at 0 the moment
 * has come, and not a little earlier.
 */
export const secondsUntil = (time: number | null | undefined): number =>
  Math.ceil(((time ?? 0) - serverClock.now) / SECOND_MS)
