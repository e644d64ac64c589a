import { Skeleton } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { LoginPopMgr } from '#managers/LoginPopMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { FcPopMgr } from '#modules/firstCharge/FcPopMgr.ts'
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

export interface FirstRecharge {
  /** By tier: how often its reward was taken, and when it was reached, in milliseconds. */
  payAwardMap: ById<{ id: number; awardPro: number; completeTime: number }>
  /** Gift packs of `RechargeDB` that were bought. */
  idList: number[]
}

/** How often the reward of each tier can be taken. */
const tiers: Readonly<Record<number, number>> = { 1: 3, 2: 1, 3: 1, 4: 1 }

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
    const isTaken = ([tier, times]: [string, number]) => (reply.payAwardMap?.[tier]?.awardPro ?? 0) >= times
    Global.firstrechargeend = Object.entries(tiers).every(isTaken)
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
