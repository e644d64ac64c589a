/*
 * Answers the requests around paying: what was topped up, new orders, the state of an order and
 * paying one with vouchers. Top-up tiers are one kind of sale among others, so voucher payment
 * works on whatever sale the order holds.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import {
  defineFeature,
  ensure,
  monthStart,
  type Player,
  paidSince,
  pay,
  placeOrder,
  row,
  text,
  toSeconds,
} from '#server/kit.ts'
import { ensureOnSale, findPaidOrder, finishOrder, orderOf, vouchersFor } from '#server/orders.ts'

declare module '#server/types.ts' {
  interface Sales {
    /** A row of `MoneytopupDB`. */
    topUp: { id: number }
  }
}

/**
 * Purchases are remembered by price, not by tier id, so tiers of the same price share one first
 * purchase.
 */
const wasBought = ({ notes }: Player, { money1 }: Row<'MoneytopupDB'>) => notes.productsBought.includes(money1)

export default defineFeature({
  notes: { orders: {}, productsBought: [] },
  messages: {
    12601: player => ({
      idList: DBMgr.moneytopups.filter(tier => wasBought(player, tier)).map(({ id }) => id),
      monthAmt: paidSince(player, monthStart(player.now)),
      payTotalNum: player.info.payTotalNum,
    }),

    12602(player, ask) {
      const { id, money1 } = row('MoneytopupDB', ask.id)
      return placeOrder(player, money1, { kind: 'topUp', details: { id } })
    },

    12606: (player, { orderId }) => findPaidOrder(player, text(orderId)),

    12607(player, { gameOrderId }) {
      const orderId = text(gameOrderId)
      const order = orderOf(player, orderId)
      ensure(!order.paid, '订单已支付')
      // Time may have passed since the order was placed, so the sale is checked again before
      // vouchers are taken.
      ensureOnSale(player, order.sale)
      pay(player, vouchersFor(order))
      const finishOrderResultList = [finishOrder(player, orderId)]
      return { shareResult: { ...player.shareResult, finishOrderResultList } }
    },

    12608({ info, now }) {
      // `||=` keeps the first time that was set; later requests change nothing.
      info.payVipTime ||= toSeconds(now)
    },
  },
  goods: {
    topUp: {
      isOnSale: () => true,
      deliver(player, { id }) {
        const tier = row('MoneytopupDB', id)
        // The first reward is added while the price isn't yet in `productsBought`. It must be
        // entered there after this has run, or the bonus would be lost.
        return { items: wasBought(player, tier) ? tier.item : [...tier.item, ...tier.firstReward] }
      },
    },
  },
})
