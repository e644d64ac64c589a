import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { defineFeature, ensure, pay, placeOrder, row, text, toSeconds } from '#server/kit.ts'
import { finishOrder, orderOf, priceOf } from '#server/orders.ts'
import { num } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface Sales {
    /** A row of `MoneytopupDB`. */
    topUp: { id: number }
  }
}

export default defineFeature({
  notes: { orders: {} },
  messages: {
    12602(player, ask) {
      const { id, money1 } = row('MoneytopupDB', ask.id)
      return placeOrder(player, money1, { kind: 'topUp', details: { id } })
    },

    12606(player, { orderId }) {
      const { result } = orderOf(player, text(orderId))
      ensure(result, '订单尚未支付')
      return result
    },

    12607(player, { gameOrderId }) {
      const orderId = text(gameOrderId)
      const vouchers = Math.floor(priceOf(orderOf(player, orderId)) * num(DBMgr.setting('VOUCHER_PROPORTION')))
      pay(player, [[ItemEnums.VOUCHER, vouchers]])
      const finishOrderResultList = [finishOrder(player, orderId)]
      return { shareResult: { ...player.shareResult, finishOrderResultList } }
    },

    12608({ info, now }) {
      info.payVipTime ||= toSeconds(now)
    },
  },
  goods: {
    topUp({ notes }, { id }) {
      const { item, firstReward, money1 } = row('MoneytopupDB', id)
      const isFirst = !Object.values(notes.orders).some(order => order.paid && order.rechargeId === money1)
      return { items: isFirst ? [...item, ...firstReward] : item }
    },
  },
})
