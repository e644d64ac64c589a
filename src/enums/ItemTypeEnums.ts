/** Kinds of items: `type` of an `itemsDB` row. */
export const ItemTypeEnums = {
  CURRENCY: 1,
  METERIALS: 2,
  ROLEDEBRIS: 3,
  VESSEL_PIECE: 6,
  CHEST: 7,
  EQUIPMENT: 8,
  ROLE: 9,
  GUBAO: 10,
  GUBAODEBRIS: 11,
  ORNAMEMT: 12,
  WEAPON: 14,
  CHOICE_CHEST: 15,
  PIECES: 17,
  SKILL_BOOK: 19,
  EGG: 20,
  HERB: 21,
  HOURGLASS: 23,
  HERO_CHEST: 24,
  SOUL: 26,
  PILL: 27,
  ACTIVE_TREASURE: 31,
} as const

/**
 * The union of the numbers above, so a plain 8 passes as well as `ItemTypeEnums.EQUIPMENT`, while
 * an unlisted number such as 4 does not.
 */
export type ItemTypeEnums = (typeof ItemTypeEnums)[keyof typeof ItemTypeEnums]
