import { Feature } from '#enums/Feature.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { LoginPopMgr } from '#managers/LoginPopMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { Global } from '#src/Global.ts'

declare module '#types' {
  interface Messages {
    /** Which rewards for the first payments the player has reached and taken. */
    12603: { ask: object; answer: FirstRecharge }
  }
  interface Events {
    /** A reward for the first payments was taken. */
    UPDATEFIRSTCHARGEBTN: []
  }
}

export interface FirstRecharge {
  /** By tier: how often its reward was taken, and when it was reached, in milliseconds. */
  payAwardMap: ById<{ id: number; awardPro: number; completeTime: number }>
  /** Gift packs of `RechargeDB` that were bought. */
  idList: number[]
}

/** How often the reward of each tier can be taken. */
const tiers: Readonly<Record<number, number>> = { 1: 3, 2: 1, 3: 1, 4: 1 }

/** Finds out whether there is still something for first payments, before the windows come that offer it. */
export function settleFirstRecharge(): void {
  if (!DBMgr.data.FunctionUnlockDB[Feature.FIRST_RECHARGE]?.opened) {
    LoginPopMgr.init()
    return
  }
  Http.send(
    12603,
    {},
    ({ payAwardMap }) => {
      Global.firstrechargeend = Object.entries(tiers).every(([tier, times]) => {
        const taken = payAwardMap[tier]?.awardPro ?? 0
        return taken >= times
      })
      LoginPopMgr.init()
    },
    0,
    () => LoginPopMgr.init(),
  )
}
