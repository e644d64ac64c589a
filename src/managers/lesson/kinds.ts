/** How a lesson deals its cards (`type` of its first step). */
export const LessonCards = {
  /** Only as its script says, and only the guide taps them. */
  SCRIPTED: 1,
  /** The first ones in a fixed order. */
  ORDERED: 2,
  /** More of one hero. */
  WEIGHTED: 3,
  WEIGHTED_AND_ORDERED: 4,
} as const

/** The moments that a lesson's step can wait for (`time` of its row), with the value that comes along. */
export const LessonTrigger = {
  AT_ONCE: 0,
  ENEMIES_NEAR: 1,
  /** Wave number. */
  SIDES_MEET: 2,
  /** Window name; a description page also reports its closing without one. */
  WINDOW_CLOSED: 3,
  /** Window name. */
  WINDOW_READY: 4,
  AFTER_DELAY: 6,
} as const

export type LessonTrigger = (typeof LessonTrigger)[keyof typeof LessonTrigger]

/** What a lesson's step does (`fun` of its row). */
export const LessonAction = { POINT_AT_NODE: 1, SHOW_PAGES: 2, POINT_AT_CARDS: 3 } as const

export type LessonAction = (typeof LessonAction)[keyof typeof LessonAction]

/** Kinds of the conditions in `grouplock`. */
export const LessonLock = { NONE: 1, LESSON: 2, CHECKPOINT: 3, LEVEL: 4 } as const
