/** The moments that a tutorial step can wait for (`time` of its row), with the value that comes along. */
export const GuideTrigger = {
  AT_ONCE: 0,
  /** Window name. */
  WINDOW_READY: 1,
  /** Window name. */
  WINDOW_CLOSED: 2,
  /** Story group. */
  STORY_ENDED: 3,
  FIRST_CARD: 5,
  /** Raised before `TALENT_CARD`. */
  FIRST_TALENT_CARD: 6,
  /** Wave number. */
  SIDES_MEET: 7,
  /** Checkpoint. */
  LEFT_WON_FIGHT: 8,
  SUMMON_RESULT: 9,
  /** Summons so far. */
  SUMMON_COUNT: 10,
  /** Feature id. */
  FEATURE_OPENED: 11,
  AFTER_DELAY: 12,
  FIGHT_LOST: 13,
  BACK_ON_STRIP: 14,
  BACK_IN_CITY: 15,
  /** Checkpoint. */
  FORMATION_OPENED: 16,
  FIGHT_OPENS: 17,
  TALENT_CARD: 18,
  /** Checkpoint to play next. */
  AT_CHECKPOINT: 19,
  /** The skill's effect node. */
  INSTANT_SKILL: 20,
  /** Window name. */
  FEATURE_WINDOW_READY: 21,
  /** Chapter number. */
  CHAPTER_OPENED: 22,
  SUMMON_REVEALED: 23,
  /** Highest storey. */
  GUIXU_OPENED: 24,
  KUNLUN_TEAM_SAVED: 25,
  /** Skill id. */
  KUNLUN_CAST: 26,
  WORLD_BOSS_WITHOUT_TREASURE: 27,
  /** The level that all three main heroes have, else 999. */
  MAIN_HEROES_LEVEL: 28,
  /** Role id. */
  HERO_OPENED: 29,
  /** Storey id. */
  GUIXU_LOST: 31,
  /** Checkpoint to play next. */
  SUMMON_OPENED: 32,
} as const

export type GuideTrigger = (typeof GuideTrigger)[keyof typeof GuideTrigger]

/** What a tutorial step does (`fun` of its row). */
export const GuideAction = {
  /** Points at a node through a clear mask; a fight stands still. */
  FORCE_PAUSED: 1,
  FORCE: 2,
  HINT: 3,
  /** Any tap goes on, and there is no finger. */
  FORCE_ANY_TAP: 4,
  HINT_WITH_WORDS: 5,
  DRAG: 6,
  /** Passed once the window named by the last parameter is ready. */
  FORCE_UNTIL_WINDOW: 7,
  SET_REVIVAL: 8,
  DEAL_CARDS: 9,
  LOCK_CONVEYOR: 10,
  POINT_AT_CARDS: 11,
  FORBID_CLEARS: 12,
  SHOW_SKILL: 13,
  FRAME: 14,
  HERO_TO_STAR_UP: 16,
  DEAL_TALENT_CARD: 17,
  SHOW_NEW_HERO: 18,
  CHARGE_TREASURE: 19,
  SHOW_STRIP: 20,
  HERO_TO_LEVEL_UP: 21,
  PASSING_HINT: 22,
} as const

export type GuideAction = (typeof GuideAction)[keyof typeof GuideAction]

/** `type` of the forced chain's rows; any other one names a side guide. */
export const FORCED_CHAIN = 1

/** When a step's progress is saved (`end` of its row). */
export const GuideSave = { NEVER: 0, WHEN_PASSED: 1, WHEN_BEGUN: 2 } as const
