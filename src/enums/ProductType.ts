/** `type` of a row of `RechargeDB`: the table of its goods. */
export const ProductType = {
  OTHER: 0,
  NEWBIE_GIFT: 1,
  CELEBRATION_GIFT: 2,
  PRICING: 3,
  TOP_UP: 4,
  PACK: 5,
  MONTH_CARD: 6,
} as const
