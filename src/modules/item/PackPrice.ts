/** The `priceType` of a gift pack. */
export const PackPrice = { ITEMS: 1, MONEY: 2, FREE: 3 } as const
