/** Why something is asked. What its callbacks ask has the same reason. */
export const Reason = {
  /** The player does something. It is given up after some repeats: by then he may want something else. */
  DEED: 0,
  /** A window opens, or a day begins: there is nothing to show before the answer, so it waits for the line. */
  LOAD: 1,
  /** A screen is brought up to date. Where that fails, the next time will do. */
  REFRESH: 2,
} as const

export type Reason = (typeof Reason)[keyof typeof Reason]

let current: Reason = Reason.DEED

/** Runs what asks for this reason. */
export function askFor(reason: Reason, run: () => void): void {
  const before = current
  current = reason
  try {
    run()
  } finally {
    current = before
  }
}

/** The reason of what is asked now. */
export const currentReason = (): Reason => current
