/*
 * Hands out rewards for reaching tiers of total payment and sells the packs shown with them. After
 * a request, each tier that the total has reached gets a record, and its parts are then claimed
 * one by one through that record. A purchase only places an order here.
 */
import { ProductType } from '#enums/ProductType.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { discountsOf, partsOfTier, type RechargeTier, stateOfTier, TierState } from '#modules/firstCharge/rules.ts'
import type { FirstRecharge } from '#modules/mainui/firstrecharge.ts'
import { defineFeature, ensure, grant, type Player, placeOrder, row, whole } from '#server/kit.ts'
import { orderMonthCard } from './monthCards.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The tiers of payments that the player has reached. */
    firstRecharge: FirstRecharge['payAwardMap']
  }
}

const BADGE = 25
const tiers = () => Object.values(DBMgr.data.FirstChargeDB)
const stateOf = ({ notes, now }: Player, tier: RechargeTier) => stateOfTier(tier, notes.firstRecharge[tier.id], now)

/** A pack counts as bought at whatever price. */
function wasBought({ notes: { productsBought } }: Player, recharge: number): boolean {
  // Looks for the pack itself or one of its discounted versions, since each has a product id of
  // its own.
  return [recharge, ...discountsOf(recharge).map(({ id }) => id)].some(id => productsBought.includes(id))
}

/** Rewards for the first payments. */
export default defineFeature({
  notes: { firstRecharge: {} },
  messages: {
    12603: player => ({
      payAwardMap: player.notes.firstRecharge,
      idList: [...new Set(tiers().flatMap(({ Giftbags }) => Giftbags))].filter(id => wasBought(player, id)),
    }),

    12604(player, ask) {
      const tier = row('FirstChargeDB', ask.id)
      const record = player.notes.firstRecharge[tier.id]
      ensure(record && stateOf(player, tier) === TierState.CLAIMABLE, '暂无可领取的奖励')
      // Pays the part at the present position and then moves on: awardPro 0 gives the first part
      // and becomes 1. A missing part pays nothing.
      return grant(player, partsOfTier(tier)[record.awardPro++] ?? [])
    },

    12605(player, ask) {
      const recharge = whole(ask.rechargeId)
      // A pack can only be ordered through a tier that lists it.
      ensure(row('FirstChargeDB', ask.id).Giftbags.includes(recharge), '商品暂未上架')
      const { type, parameter } = row('RechargeDB', recharge)
      if (type === ProductType.MONTH_CARD) return orderMonthCard(player, row('ActivityMonthlyCardDB', parameter), 0)
      const gift = row('newBagDB', parameter)
      return placeOrder(player, gift.price1, { kind: 'newbieGift', details: { id: gift.id } })
    },
  },
  afterRequest({ info, notes, now }) {
    for (const { id, Payment } of tiers()) {
      // An existing record stays untouched, which preserves its progress and the time when the
      // tier was first reached.
      if (info.payTotalNum >= Payment) notes.firstRecharge[id] ??= { id, awardPro: 0, completeTime: now }
    }
  },
  badges: player => ({ [BADGE]: tiers().some(tier => stateOf(player, tier) === TierState.CLAIMABLE) }),
})
