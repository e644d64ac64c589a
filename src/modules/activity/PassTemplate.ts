/** The passes that count the fights of a mode, by the templates of their activities. */
export const PassTemplate = { LABYRINTH: 27, SWORD_POOL: 28 } as const
/** The daily dungeon whose fights count. */
export const SWORD_POOL = 5
