import type { Row } from '#model/db.ts'

// What the page of the newcomers' gifts and the server agree on.

export type NewbieGift = Row<'newBagDB'>

/** The free box is there on the server's first days. */
export const FREE_BOX_DAYS = 7

export const isSoldOut = ({ limitQuantity }: NewbieGift, bought: number): boolean => bought >= limitQuantity

/** Some gifts wait for what the player has paid in all, or for a feature. */
export function isGiftOffered(gift: NewbieGift, payTotalNum: number, isOpen: (feature: number) => boolean): boolean {
  return payTotalNum >= gift.rechargeLimit && (!gift.unlockId || isOpen(gift.unlockId))
}
