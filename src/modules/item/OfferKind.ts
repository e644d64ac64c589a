/** What is sold beside an item's sources: the entries of `goodieBagType` in `itemsDB`, the best first. */
export const OfferKind = { NEWBIE_GIFT: 1, GIFT_PACK: 2, MONTH_CARD: 3 } as const
