import type { Num } from '#types'

/** A window, a `StepKind` and a path. */
export type TaskGuideStep = readonly Num[]

/** How a step of a source's `guide` names its control. */
export const StepKind = {
  PATH: 0,
  LOWEST_MAIN_HERO: 1,
  STRIP_BOX: 2,
  /** Child numbers stand in braces between the paths. */
  PATH_WITH_CHILDREN: 3,
  HIGHEST_MAIN_HERO: 4,
  HERO_TO_STAR_UP: 5,
  NEXT_STRONGHOLD: 6,
} as const
