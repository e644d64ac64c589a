/** A hero's six places for equipment, in the order in which they show, each with the feature that opens it. */
export const EQUIPMENT_SLOTS = [
  { type: 1, feature: 54 },
  { type: 2, feature: 55 },
  { type: 3, feature: 56 },
  { type: 4, feature: 57 },
  { type: 7, feature: 58 },
  { type: 8, feature: 59 },
] as const

/** In these slots `itemId` is the id of an owned ornament, not of an item. */
export const ORNAMENT_SLOTS: readonly number[] = [5, 6]
