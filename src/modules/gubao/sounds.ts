/** Rows of `SoundDB`. */
export const TreasureSound = { UPGRADE: 3013, OBTAINED: 3014, UPGRADED: 3015, DRAW_RESULT: 3018 } as const
