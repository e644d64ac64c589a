import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { PackPrice } from '#modules/item/PackPrice.ts'
import { defineFeature, ensure, grant, type Player, pay, placeOrder, row } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** How often each gift pack was bought. */
    packs: ById<number>
  }
  interface Sales {
    pack: { id: number }
  }
}

export function isPackOnSale({ notes }: Player, id: number): boolean {
  return (notes.packs[id] ?? 0) < (DBMgr.data.packageDB[id]?.limit ?? 0)
}

function handOver({ notes }: Player, id: number) {
  notes.packs[id] = (notes.packs[id] ?? 0) + 1
  return row('packageDB', id).commodity
}

export default defineFeature({
  notes: { packs: {} },
  messages: {
    13802(player, ask) {
      const pack = row('packageDB', ask.id)
      const { id, priceType } = pack
      ensure(isPackOnSale(player, id), '礼包已售罄')
      if (priceType === PackPrice.MONEY) return placeOrder(player, pack.pay, { kind: 'pack', details: { id } })
      if (priceType === PackPrice.ITEMS) pay(player, pack.nonPay)
      return grant(player, handOver(player, id))
    },
  },
  goods: { pack: (player, { id }) => ({ items: handOver(player, id) }) },
})
