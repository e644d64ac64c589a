import { Skeleton } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { LoginPopMgr } from '#managers/LoginPopMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { FcPopMgr } from '#modules/firstCharge/FcPopMgr.ts'
import { partsOfTier } from '#modules/firstCharge/rules.ts'
import { Global } from '#src/Global.ts'
import type { MainUI } from '#src/MainUI.ts'
import { offerButton } from './column.ts'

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

/** How far a player is with a tier of payments. */
export interface TierRecord {
  id: number
  /** How often its reward was claimed. */
  awardPro: number
  /** When the payments reached it, in milliseconds. */
  completeTime: number
}

export interface FirstRecharge {
  /** A tier that is not reached is absent. */
  payAwardMap: ById<TierRecord>
  /** Recommended packs, by their rows of `RechargeDB`, that were bought. */
  idList: number[]
}

/** Finds out whether there is still something for first payments, before the windows come that offer it. */
export function updateFcBtnActive(screen: MainUI): void {
  const startPopups = () => LoginPopMgr.init()
  if (!DBMgr.data.FunctionUnlockDB[Feature.FIRST_RECHARGE]?.opened) {
    startPopups()
    return
  }
  const showButton = (reply: FirstRecharge) => {
    if (!screen.valid) return
    FcPopMgr.init(reply)
    Global.firstrechargeend = Object.values(DBMgr.data.FirstChargeDB).every(
      tier => (reply.payAwardMap?.[tier.id]?.awardPro ?? 0) >= partsOfTier(tier).length,
    )
    offerButton(screen, 'firstCharge', !Global.firstrechargeend)
    startPopups()
  }
  Http.send(12603, {}, showButton, 0, startPopups)
}

/** The button's effect shows the step that the next payment leads to. */
export function updateFirstRechargeEffect(screen: MainUI): void {
  const button = screen._activitys.need('firstCharge')
  if (!button.active) return
  const steps = Object.values(DBMgr.data.FirstChargeDB)
  const next = steps.findIndex(({ Payment }) => Payment > UserModel.instance.payTotalNum) + 1 || steps.length
  button.need('btnFirstCharge/uiEft_shouchong', Skeleton).setAnimation(0, `uiEft_shouchong${next}`, true)
}
