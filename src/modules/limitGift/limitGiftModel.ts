import { stage } from '#engine'
import type { Num } from '#types'
import { UIEnums } from '../../enums/UIEnums.ts'
import { UIMgr } from '../../koru/manager/UIMgr.ts'
import { DBMgr } from '../../managers/DBMgr.ts'
import { LoginPopMgr } from '../../managers/LoginPopMgr.ts'
import type { Row } from '../../model/db.ts'
import type { ById, GiftOffer } from '../../model/LoginSnapshot.ts'
import { UserModel } from '../../model/UserModel.ts'
import { sameId } from '../../utils/num.ts'

/** Gift offers that run out. */
export class limitGiftModel {
  /** The offers that wait until they may pop up, and those that do now. */
  static waitData: ById<GiftOffer> = {}
  static tempGiftList: ById<GiftOffer> = {}

  /** Takes offers in and pops up those whose place is on the screen; true when their window was opened for it. */
  static isSHow(offers: ById<GiftOffer>, force = false): boolean {
    const { waitData, tempGiftList } = this
    for (const [id, offer] of Object.entries(offers)) if (!offer.buyNum) waitData[id] = offer
    const mayPop = force || LoginPopMgr.isOverPop()
    for (const [id, offer] of Object.entries(waitData)) {
      const set = DBMgr.data.TimeLimitedGiftSetDB[id]
      if (!set) continue
      if (offer.endTime < UserModel.instance.servertime) delete waitData[id]
      else if (UIMgr.isShow(UIEnums.GETITEMTIP)) break
      else if (isOnScreen(set.showSystem) && (mayPop || UIMgr.isShow(UIEnums.LIMITGIFT))) {
        delete waitData[id]
        // an open window lists it anyway
        if (!UIMgr.isShow(UIEnums.LIMITGIFT)) tempGiftList[id] = offer
      }
    }
    if (!Object.keys(tempGiftList).length || UIMgr.isShow(UIEnums.LIMITGIFT)) return false
    UIMgr.show(UIEnums.LIMITGIFT)
    return true
  }

  /** For the return to the login screen. */
  static clearData(): void {
    this.waitData = {}
    this.tempGiftList = {}
  }

  /** The steps of an offer. */
  static getGiftList(gift: Num): Row<'TimeLimitedGiftDB'>[] {
    return Object.values(DBMgr.data.TimeLimitedGiftDB).filter(row => sameId(row.giftId, gift))
  }

  /** Whether the next step of an offer is free. */
  static getGiftRedPoint(offer: GiftOffer | undefined): boolean {
    const next = offer && this.getGiftList(offer.giftId).find(({ sort }) => sort === offer.buyNum + 1)
    return next !== undefined && !next.pay && !next.nonPay[0]?.length
  }

  static getAllGiftRedPoint(): boolean {
    return Object.values(UserModel.instance.limimtGift).some(offer => this.getGiftRedPoint(offer))
  }
}

/** Whether one of the places shows: on the main screen with nothing over it, or in the topmost window. No place is any. */
function isOnScreen(places: readonly string[]): boolean {
  const windows = stage.find('Canvas/MainUI/pop')?.children ?? []
  const shows = (path: string) => {
    if (!stage.find(path)?.active) return false
    if (!path.includes('pop')) return !windows.length
    const [, window] = /^(?:.*?\/)?pop\/([^/]+)/.exec(path) ?? []
    return window !== undefined && windows.at(-1)?.name === window
  }
  return !places.length || places.some(shows)
}
