/** The idle strip's rows of `SoundDB`. */
export const Sound = {
  CITY_MUSIC: 1001,
  STRIP_MUSIC: 1002,
  FAST_RUN: 3010,
  KNOCK_AWAY: 3011,
  WALK: 3019,
  CHAPTER_CHANGE: 3020,
  CHAPTER_UNLOCKED: 3027,
} as const
