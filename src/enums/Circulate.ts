/** `circulate` of `activityDB`. From 2 on, the activities with the same number take turns, in the order of their ids. */
export const Circulate = {
  /** From the server's first day. */
  ONCE: 0,
  /** Begins anew as it ends. */
  REPEAT: 1,
  /** With the game week, for all players alike. No two rows take turns under it. */
  GAME_WEEK: 2,
  /** The events around the tower and the combat power, each with two sets of targets. */
  TOWER_EVENT: 3,
  POWER_EVENT: 17,
  STORE_ROTATION: 4,
  WORLD_BOSS: 11,
  SECRET_REALM: 41,
} as const
