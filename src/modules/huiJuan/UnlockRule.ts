/** What unlocks an entry of the picture scrolls (`unlockType` of its row). Under any other number it is always unlocked. */
export const UnlockRule = { CHECKPOINT: 1, RECORDED: 2, WEAPON: 3, NEVER: 4 } as const
