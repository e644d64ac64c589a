// The hero pass as windows, tables and server know it.

export const HERO_PASS_TEMPLATE = 16
/** The group of levels and tasks that every pass uses. */
export const PASS_GROUP = 1
/** The item that counts a player's experience in the running pass. */
export const PASS_EXPERIENCE = 57_200

/** `type` of a growth task: how long there is time for it. */
export const PassTask = { DAILY: 1, WEEKLY: 2, SEASON: 3 } as const

/** `quality` of the heroes for whom a pass can be. */
export const CHOOSABLE_QUALITY = 5
