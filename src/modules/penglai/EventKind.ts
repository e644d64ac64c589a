/** Kinds of what waits on a node: `type` of `ExpeditionEventDB`. */
export const EventKind = {
  FIGHT: 2,
  CHEST: 3,
  /** Heals whoever still stands. */
  SPRING: 4,
  /** Raises the fallen. */
  SHRINE: 5,
  /** Leads to the next map, and out of a cave. */
  GATE: 6,
  HIRE: 7,
  STRENGTHEN: 8,
  SHOP: 9,
  /** Gives stamina. */
  DEW: 10,
  /** Bars the way. */
  BARRIER: 11,
  /** Leads into a map of its own. */
  CAVE: 12,
} as const

/** The event whose shop opens by itself when the piece arrives. */
export const FIRST_BAZAAR = 9001
/** First parameter of a fight that is always fought. */
export const NEVER_SWEPT = 3

/** The map on whose last node the run ends, and the one inside the caves. */
export const SUMMIT_MAP = 11
export const CAVE_MAP = 21
