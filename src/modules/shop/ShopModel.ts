import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { offerForPatches, onOtherPlayer } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { Answer, Num } from '#types'

export interface Purchases {
  id: number
  /** In the current period. */
  buyNum: number
}

export interface ShopInfo {
  shopBuyNumMap: ById<Purchases>
  /** 1 to 5: whose race the hero page offers today. */
  loopDay?: number
}

interface WeaponPage {
  usedRefreshNum: number
  itemList: number[]
}

declare module '#types' {
  interface Messages {
    11301: { ask: object; answer: ShopInfo }
    /** Buys goods of `ShopDB`. */
    11302: {
      ask: { id: number; num: number }
      answer: { itemNumMap: ById<number>; shopBuyNum?: Purchases; shareResult?: GainResult }
    }
    /** What the weapon page offers, and its refresh. */
    13752: { ask: object; answer: WeaponPage }
    13753: { ask: object; answer: WeaponPage & { shopInfoResult: ShopInfo } }
  }
  interface Events {
    /** The server has told the purchases anew: after the login, and at the start of each game day. */
    SHOPINFOUPDATE: []
    SUMMONSHOPUPDATE: [purchase: Answer<11302>]
  }
}

export class ShopModel {
  static readonly instance = new ShopModel()

  /** What the player bought, as the server told it; patches keep it current. */
  rspdData: ShopInfo | undefined

  rqstInfoDataMap(): void {
    Http.send(11301, {}, reply => {
      this.rspdData = reply
      MsgMgr.emit('SHOPINFOUPDATE')
    })
  }

  getBuyCountById(id: Num): number {
    return this.rspdData?.shopBuyNumMap?.[id]?.buyNum ?? 0
  }

  /** Purchases left in this period; 0 or less for goods without a limit. */
  getLeftCountById(id: Num): number {
    return (DBMgr.data.ShopDB[id]?.limitQuantity ?? 0) - this.getBuyCountById(id)
  }

  isSellOutShop(id: Num): boolean {
    return Boolean(DBMgr.data.ShopDB[id]?.limitQuantity) && this.getLeftCountById(id) <= 0
  }
}

offerForPatches(11301, () => ShopModel.instance.rspdData)
onOtherPlayer(() => {
  ShopModel.instance.rspdData = undefined
})
