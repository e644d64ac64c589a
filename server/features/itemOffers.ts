/*
 * Tells a player where an item can be had, as the answer to request 15420. The handler walks the
 * kinds listed in the item's row in their order and stops at the first for which a lookup finds an
 * offer. Each lookup searches its own table for a row that both brings the item and is on sale to
 * this very player.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import { OfferKind } from '#modules/item/OfferKind.ts'
import { PackPrice, PackType } from '#modules/pay/packRules.ts'
import { defineFeature, type Player, row, runningActivity } from '#server/kit.ts'
import { isOnSale } from '#server/orders.ts'
import { sameId } from '#utils/num.ts'
import { MONTH_CARD_TEMPLATE } from './monthCards.ts'
import { isPackOnSale } from './packs.ts'

const brings = (rewards: readonly Pair[], item: number) => rewards.some(([id]) => sameId(id, item))

/** The first thing of each kind that the player can buy for money and that brings the item. */
const offers: Readonly<Record<number, (player: Player, item: number) => { id: number } | undefined>> = {
  [OfferKind.NEWBIE_GIFT]: (player, item) =>
    Object.values(DBMgr.data.newBagDB).find(
      ({ id, commodity }) => brings(commodity, item) && isOnSale(player, { kind: 'newbieGift', details: { id } }),
    ),

  [OfferKind.GIFT_PACK]: (player, item) =>
    DBMgr.payGiftPackTypeMap[PackType.GIFT_PAGE]?.find(
      ({ id, priceType, commodity }) =>
        priceType === PackPrice.MONEY && brings(commodity, item) && isPackOnSale(player, id),
    ),

  // Without a running activity of this template no card is offered, whatever the table holds. What
  // comes with the purchase and the card's other reward both count.
  [OfferKind.MONTH_CARD](player, item) {
    if (!runningActivity(player, MONTH_CARD_TEMPLATE)) return undefined
    return Object.values(DBMgr.data.ActivityMonthlyCardDB).find(
      ({ id, purchaseReward, reward }) =>
        brings([...purchaseReward, ...reward], item) &&
        isOnSale(player, { kind: 'monthCard', details: { id, coupon: 0 } }),
    )
  },
}

export default defineFeature({
  messages: {
    15420(player, { itemId }) {
      const { id, goodieBagType = [] } = row('itemsDB', itemId)
      for (const kind of goodieBagType) {
        // A kind that has no lookup gives undefined here, so the search goes on with the next one.
        const offer = offers[kind]?.(player, id)
        if (offer) return { goodieBagType: kind, goodieBagID: offer.id }
      }
      return { goodieBagType: 0, goodieBagID: 0 }
    },
  },
})
