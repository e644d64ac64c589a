import type { ById, GubaoResult, HeroResult } from '#model/LoginSnapshot.ts'
import type { Order } from '#model/orders.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { RechargeTier } from './rules.ts'

declare module '#types' {
  interface Messages {
    /** Claims a tier's next reward. */
    12604: {
      ask: { id: number }
      answer: {
        rewardMap: ById<number>
        shareResult?: GainResult
        addHeroRetList?: readonly HeroResult[]
        addGubaoRetList?: readonly GubaoResult[]
        itemNumMap?: ById<number>
      }
    }
    /** Orders one of a tier's recommended packs. */
    12605: { ask: { id: number; rechargeId: number }; answer: Order }
  }
  interface Events {
    /** Something changed what the page of the first recharge shows. */
    FIRSTCHARGE: []
    /** One of a tier's recommended packs: the first or the second. */
    RECHARGERECOMMEND: [offer: { data: RechargeTier; index: number }]
  }
}
