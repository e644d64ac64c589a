/** The return codes to which client and server give a meaning of their own; 0 is success. Further ones have only a text. */
export const Ret = {
  /** The message is shown as it is. */
  REFUSED: 99,
  /** The account's session has ended; it has to log in at the gateway again. */
  NO_ACCOUNT: 3,
  /** The target has changed, is gone or is too strong for this. The message is shown, and the line-up is ready again. */
  OUT_OF_REACH: 5,
  /** Somebody else has logged in to the account; the client goes back to its login screen. */
  LOGGED_IN_ELSEWHERE: 9,
  MAINTENANCE: 12,
  /** The session has ended; the client goes back to its login screen. */
  NO_SESSION: 13,
  FULL: 14,
  NOT_OPEN: 15,
  /** The login is refused, and its reply says until when. */
  BANNED: 16,
  /** The player is in no guild any more; all windows close. */
  NO_GUILD: 17,
  /** Another event of the store rotation has begun. No message is shown. */
  STORE_CHANGED: 107,
  /** Heroes of the line-up can't fight any more; it has to be chosen anew. */
  LINE_UP_CHANGED: 1001,
  /** The client leaves the fight and shows the stronghold again. */
  STRONGHOLD_CHANGED: 10002,
  /** The client leaves the fight. */
  BAD_FIGHT: 10003,
  /** A stage can't be skipped; the client opens the line-up instead. */
  MUST_FIGHT: 10004,
  /** The client leaves the fight, and says that its conditions have changed. */
  FIGHT_OVER: 10004,
  /** Somebody else fights the opponent now. */
  OPPONENT_BUSY: 10005,
  /** A bid came too late; the client asks for the lots anew. */
  PRICE_CHANGED: 10006,
} as const
