import { Http } from '#koru/net/Http.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Order } from '#model/orders.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { type Pack, PackPrice, type PackPurchase } from './packRules.ts'

/** The reply to a purchase, or the confirmation of its payment. Money that came too late for the pack brings no count. */
export interface PackReceipt {
  packageBuyNum?: PackPurchase
}

declare module '#types' {
  interface Messages {
    /** The packs that were bought in their current periods. */
    13801: { ask: object; answer: { buyNumMap: ById<PackPurchase> } }
    /** Orders a pack that costs money; any other is given at once. */
    13802: {
      ask: { id: number }
      answer: Partial<Order> & PackReceipt & { rewardMap?: ById<number>; shareResult?: GainResult }
    }
  }
  interface Events {
    /** A pack was bought through the confirmation popup. */
    PAYGIFTPACKREFRESH: [receipt: PackReceipt]
    PAYGIFTPACKCOMFIRMTIP: [pack: PackPurchase]
  }
}

interface Options {
  /** The window that sells it: once that has closed, no payment begins and nothing is shown. */
  window?: { readonly valid: boolean }
  /** The server has answered; a pack for money is not paid yet. */
  answered?(): void
}

/** Buys a pack in the way that its `priceType` says and shows what it brought. `bought` runs once the player has it. */
export function buyPack({ id, priceType }: Pack, bought: (receipt: PackReceipt) => void, options: Options = {}): void {
  Http.send(13802, { id }, reply => {
    const { rechargeId, orderId } = reply
    const isWindowOpen = options.window?.valid !== false
    if (priceType !== PackPrice.MONEY) {
      if (isWindowOpen) TipMgr.modifyRewardDataTip(reply.rewardMap, reply.shareResult)
      bought(reply)
    } else if (rechargeId && orderId && isWindowOpen) {
      TipMgr.rechargeCheckTip(rechargeId, orderId, bought)
    }
    options.answered?.()
  })
}
