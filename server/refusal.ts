/** Return codes that the client has an answer for. */
export const Ret = {
  /** The message is shown as it is. */
  REFUSED: 99,
  /** The account's session has ended; it has to log in at the gateway again. */
  NO_ACCOUNT: 3,
  /** What was asked for has changed meanwhile; the message is shown, and the line-up is ready again. */
  OUTDATED: 5,
  MAINTENANCE: 12,
  /** The session has ended; the client goes back to its login screen. */
  NO_SESSION: 13,
  FULL: 14,
  NOT_OPEN: 15,
  NO_GUILD: 17,
  /** Another event of the store rotation has begun. No message is shown. */
  STORE_CHANGED: 107,
  /** The client leaves the fight. */
  BAD_FIGHT: 10003,
  /** A stage can't be skipped; the client opens the line-up instead. */
  MUST_FIGHT: 10004,
  /** The client leaves the fight and shows the stronghold again. */
  STRONGHOLD_CHANGED: 10002,
  /** A bid came too late; the client asks for the lots anew. */
  PRICE_CHANGED: 10006,
} as const

/** The player is told so, and nothing that the request changed stays. */
export class Refusal extends Error {
  readonly ret: number

  constructor(message: string, ret: number = Ret.REFUSED) {
    super(message)
    this.ret = ret
  }
}

/** Refuses the request unless the condition holds. */
export function ensure(condition: unknown, message: string, ret?: number): asserts condition {
  if (!condition) throw new Refusal(message, ret)
}
