/** Kinds of items: `type` of an `itemsDB` row. */
export const ItemTypeEnums = {
  CURRENCY: 1,
  METERIALS: 2,
  ROLEDEBRIS: 3,
  VESSEL_PIECE: 6,
  ROLE: 9,
  GUBAO: 10,
  GUBAODEBRIS: 11,
  ORNAMEMT: 12,
  WEAPON: 14,
} as const

export type ItemTypeEnums = (typeof ItemTypeEnums)[keyof typeof ItemTypeEnums]
