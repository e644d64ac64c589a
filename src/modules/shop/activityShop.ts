import { Http } from '#koru/net/Http.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { Answer } from '#types'
import type { Purchases } from './ShopModel.ts'

/** What the player has bought of `activityShopDB`, by row. */
export interface ActivityShopInfo {
  activityShopBuyMap: ById<{ id?: number; buyNum: number }>
}

declare module '#types' {
  interface Messages {
    /** Before the first purchase the map may be missing. */
    14315: { ask: { activityId: number }; answer: Partial<ActivityShopInfo> }
    /** Buys goods of `activityShopDB`. */
    14316: {
      ask: { activityId: number; id: number; num: number }
      answer: { rewardMap: ById<number>; shareResult?: GainResult; activityShopBuy: Purchases }
    }
  }
}

/** Buys goods of an activity and shows them, whether or not the shop is still open by then. */
export function buyActivityGoods(
  activityId: number,
  id: number,
  num: number,
  done: (reply: Answer<14316>) => void,
): void {
  Http.send(14316, { activityId, id, num }, reply => {
    TipMgr.modifyRewardDataTip(reply.rewardMap, reply.shareResult)
    done(reply)
  })
}
