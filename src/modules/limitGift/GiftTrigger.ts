/** What brings a gift, by `triggerType` of `TimeLimitedGiftSetDB`. */
export const GiftTrigger = {
  /** The highest checkpoint that the player has passed. */
  CHECKPOINT: 1,
  /** Heroes that he has ever called. */
  SUMMONS: 3,
  /** As the first one: it comes with a login and pops up then. Its parameter is the first day of the server. */
  LOGIN: 4,
} as const
