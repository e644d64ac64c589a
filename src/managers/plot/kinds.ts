/** The moments that a story step can wait for (`time` of its row), with the values that come along. */
export const PlotTrigger = {
  AT_ONCE: 0,
  /** Window name. */
  WINDOW_LOADS: 1,
  /** Checkpoint and wave; wave 0 before the fight opens. */
  WAVE: 2,
  MAIN_SCREEN: 3,
  /** Checkpoint and wave. */
  ATTACK: 4,
  /** Checkpoint. */
  FIGHT_DECIDED: 5,
  /** Window name. */
  WINDOW_CLOSED: 6,
  /** Checkpoint. */
  BEFORE_FIGHT: 7,
  WALK_ENDED: 8,
  FIGHT_BUTTON: 9,
  /** Group of the forced tutorial. */
  GUIDE_GROUP_ENDED: 10,
  /** Lesson id. */
  LESSON_WON: 12,
  /** Window name and the activity's stage. */
  WORLD_BOSS: 13,
  /** Checkpoint to play next. */
  AT_CHECKPOINT: 14,
  /** The dungeon's form id. */
  DUNGEON_FORMATION: 15,
} as const

export type PlotTrigger = (typeof PlotTrigger)[keyof typeof PlotTrigger]

/** What a story step does (`Types` of its row). */
export const PlotType = {
  DIALOGUE: 1,
  CHOICE: 2,
  NARRATOR: 3,
  ANIMATION: 4,
  BLACK_CARD: 5,
  WHITE_CARD: 6,
  BLACK_CARD_WITH_WORDS: 7,
  EYES_OPEN: 8,
  BACKGROUND: 9,
  RENAME: 10,
  STAGED_SUMMON: 11,
  MUSIC_OFF: 12,
  MAIN_PANEL: 13,
  SCROLL_CITY: 14,
  OPEN_WINDOW: 15,
  BUBBLE: 16,
  BUBBLE_WITH_CHOICE: 17,
  OPENING_BATTLE: 18,
  MAIN_LINE_FIGHT: 19,
} as const

/** Steps from this id on belong to the activity line. */
export const FIRST_ACTIVITY_STEP = 10_001
