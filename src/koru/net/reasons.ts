/** Why something is asked. What its callbacks ask has the same reason. */
export const Reason = {
  /** The player does something. It is given up after some repeats: by then he may want something else. */
  DEED: 0,
  /** A window opens, or a day begins: there is nothing to show before the answer, so it is repeated until that comes. */
  LOAD: 1,
  /** A screen is brought up to date. Where that fails, the next time will do. */
  REFRESH: 2,
} as const

export type Reason = (typeof Reason)[keyof typeof Reason]

let current: Reason = Reason.DEED
/** Of requests without an answer, by the moment at which they were asked first. */
const reasons = new Map<number, Reason>()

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

/** Of the request that was asked first at this moment: its repeats keep the reason that holds now. */
export function reasonOf(asked: number): Reason {
  const reason = reasons.get(asked) ?? current
  if (reason !== Reason.DEED) reasons.set(asked, reason)
  return reason
}

export const forgetReason = (asked: number) => reasons.delete(asked)

export const forgetReasons = () => reasons.clear()
