import { stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { LoginPopMgr } from '#managers/LoginPopMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { Row } from '#model/db.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import type { ById, GiftOffer } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { sameId } from '#utils/num.ts'
import type { Patch } from '#utils/patch.ts'
import { isRecord } from '#utils/record.ts'

/** Gift offers that run out. */
export class limitGiftModel {
  /** The offers that wait until they may pop up, and those that do now. */
  static waitData: ById<GiftOffer> = {}
  static tempGiftList: ById<GiftOffer> = {}
  /** The window has come by itself, and so it praises its goods. */
  static isShowGiftTip = true

  /** Milliseconds until the first offer runs out, 0 without one, and how many offers there are. */
  static getMinTime(): { time: number; num: number } {
    const { limimtGift, servertime } = UserModel.instance
    const left = Object.values(limimtGift).map(({ endTime }) => endTime - servertime)
    const ahead = left.filter(time => time > 0)
    return { time: ahead.length ? Math.min(...ahead) : 0, num: left.length }
  }

  /**
   * Takes in what has changed in the player's offers, and pops up the new ones whose place is on the screen; true when
   * their window was opened for it. With a `delay` in milliseconds all of that comes later.
   */
  static isSHow(changes: Patch = {}, force = false, delay = 0): boolean {
    const { waitData, tempGiftList } = this
    if (delay > 0) {
      // the end of a fight must not end this wait, but the return to the login screen does
      setTimeout(() => waitData === this.waitData && this.isSHow(changes), delay)
      return false
    }
    if (!this.takeIn(changes)) return false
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

  /** False when the last offer that had popped up is gone, and its window with it. */
  private static takeIn(changes: Patch): boolean {
    const { waitData, tempGiftList } = this
    const { tlgMap } = UserModel.instance.info
    const hadPopped = Object.keys(tempGiftList).length > 0
    for (const queue of [waitData, tempGiftList]) {
      for (const id of Object.keys(queue)) if (!tlgMap[id]) delete queue[id]
    }
    for (const [id, change] of Object.entries(changes)) {
      const offer = tlgMap[id]
      const isNew = isRecord(change) && ('@set' in change || change.buyNum === 0)
      if (isNew && offer?.buyNum === 0) waitData[id] = offer
    }
    if (Object.keys(changes).length) RedMgr.updateRed(RedMgr.LIMITGIFT)
    if (!hadPopped || Object.keys(tempGiftList).length) return true
    UIMgr.hide(UIEnums.LIMITGIFT)
    return false
  }

  /** For the return to the login screen. */
  static clearData(): void {
    this.waitData = {}
    this.tempGiftList = {}
    this.isShowGiftTip = true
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
  const windows = stage.find(Layer.POP)?.children ?? []
  const shows = (path: string) => {
    if (!stage.find(path)?.active) return false
    if (!path.includes('pop')) return !windows.length
    const [, window] = /^(?:.*?\/)?pop\/([^/]+)/.exec(path) ?? []
    return window !== undefined && windows.at(-1)?.name === window
  }
  return !places.length || places.some(shows)
}

onReturnToLogin(() => limitGiftModel.clearData())
