import { stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { Layer } from '#koru/ui/window.ts'
import { flog } from '#koru/utils/flog.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { LoginPopMgr } from '#managers/LoginPopMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import type { ById, GiftOffer } from '#model/LoginSnapshot.ts'
import type { Order } from '#model/orders.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer, Num } from '#types'
import type { Patch } from '#utils/patch.ts'
import { isRecord } from '#utils/record.ts'
import { type ChainEntry, isFree, layoutChain, productsOf } from './chain.ts'

declare module '#types' {
  interface Messages {
    /** Takes the next product of a gift; one for money is only ordered. */
    14501: {
      ask: { giftId: number; productId: number }
      answer: Partial<Order> & { rewardItemMap?: ById<number>; shareResult?: GainResult }
    }
  }
  interface Events {
    /** The window of the gifts lists them anew, `withoutWaiting` without those that may still pop up. */
    REFRESHLIMITEDPACKAGE: [withoutWaiting?: boolean]
  }
}

/** Gifts that run out, and when they pop up. */
export class limitGiftModel {
  /** The gifts that wait until they may pop up, and those that do now. */
  static waitData: ById<GiftOffer> = {}
  static tempGiftList: ById<GiftOffer> = {}
  /** When the gifts that wait no more run out. The server may tell of the same gift several times. */
  private static told: ById<number> = {}
  /** The window has come by itself, and so it praises its goods. */
  static isShowGiftTip = true

  /** Milliseconds until the first gift runs out, 0 without one, and how many gifts there are. */
  static getMinTime(): { time: number; num: number } {
    const gifts = Object.values(UserModel.instance.limimtGift)
    const ahead = gifts.map(gift => this.getRefreshTime(gift)).filter(time => time > 0)
    return { time: ahead.length ? Math.min(...ahead) : 0, num: gifts.length }
  }

  /** Milliseconds until a gift runs out. */
  static getRefreshTime({ endTime }: GiftOffer): number {
    return endTime - UserModel.instance.servertime
  }

  // Popping up

  /**
   * Takes in what has changed in the player's gifts, and pops up the new ones whose place is on the screen; true when
   * their window was opened for it. With a `delay` in milliseconds all of that comes later.
   */
  static isSHow(changes: Patch = {}, force = false, delay = 0): boolean {
    const { waitData, tempGiftList } = this
    if (delay > 0) {
      // the end of a fight must not end this wait, but the return to the login screen does
      setTimeout(() => waitData === this.waitData && this.isSHow(changes), delay)
      return false
    }
    if (Object.keys(changes).length && !this.takeIn(changes)) return false
    const isOpen = UIMgr.isShow(UIEnums.LIMITGIFT)
    const mayPop = force || LoginPopMgr.isOverPop()
    for (const [id, gift] of Object.entries(waitData)) {
      const set = DBMgr.data.TimeLimitedGiftSetDB[id]
      if (!set) continue
      if (this.getRefreshTime(gift) < 0) delete waitData[id]
      else if (isPlayerBusy()) break
      else if (this.isOnScreen(set.showSystem) && (isOpen || mayPop)) {
        this.stopWaiting(id, gift)
        // the open window finds it among the player's gifts
        if (!isOpen) tempGiftList[id] = gift
      }
    }
    if (!Object.keys(tempGiftList).length || isOpen) return false
    UIMgr.show(UIEnums.LIMITGIFT)
    return true
  }

  /** False when the last gift that had popped up is gone, and its window with it. */
  private static takeIn(changes: Patch): boolean {
    const { waitData, tempGiftList } = this
    const { tlgMap } = UserModel.instance.info
    const hadPopped = Object.keys(tempGiftList).length > 0
    const areRemoved = '@del' in changes || '@set' in changes
    for (const queue of areRemoved ? [waitData, tempGiftList] : []) {
      for (const id of Object.keys(queue)) if (!tlgMap[id]) delete queue[id]
    }
    for (const [id, change] of Object.entries(changes)) {
      const gift = tlgMap[id]
      const isNew = isRecord(change) && ('@set' in change || change.buyNum === 0)
      if (!isNew || gift?.buyNum !== 0) continue
      if (this.told[id] !== gift.endTime) waitData[id] = gift
      if (tempGiftList[id]) tempGiftList[id] = gift
    }
    RedMgr.updateRed(RedMgr.LIMITGIFT)
    if (!areRemoved || !hadPopped) return true
    const stillPops = Object.keys(tempGiftList).length > 0
    if (stillPops) MsgMgr.emit('REFRESHLIMITEDPACKAGE')
    else UIMgr.hide(UIEnums.LIMITGIFT)
    return stillPops
  }

  private static stopWaiting(id: string, { endTime }: GiftOffer): void {
    this.told[id] = endTime
    delete this.waitData[id]
  }

  /** Whether one of the places shows: on the main screen with nothing over it, or in the topmost window. No place is any. */
  private static isOnScreen(places: readonly string[]): boolean {
    const windows = stage.find(Layer.POP)?.children ?? []
    const shows = (path: string) => {
      if (!stage.find(path)?.active) return false
      if (!path.includes('pop')) return !windows.length
      const window = stage.find(this.getPopNodeUrl(path))
      return window !== undefined && window === windows.at(-1)
    }
    return !places.length || places.some(shows)
  }

  /** The path of the window in the popup layer to which a node's path leads; empty where it leads to none. */
  static getPopNodeUrl(path: string): string {
    return /^(?:.*?\/)?pop\/[^/]+/.exec(path)?.[0] ?? ''
  }

  // What the window shows

  /** The gifts that pop up, or else all; those that still waited for their moment are first, and wait no more. */
  static getList(withoutWaiting = false): GiftOffer[] {
    const isAhead = (gift: GiftOffer) => this.getRefreshTime(gift) > 0
    const popping = Object.entries(this.tempGiftList)
    // one that was just bought out stays among them until its reward has been seen
    const { tlgMap } = UserModel.instance.info
    if (popping.length) return popping.flatMap(([id, gift]) => (tlgMap[id] && isAhead(gift) ? gift : []))
    const waiting = withoutWaiting ? {} : { ...this.waitData }
    for (const [id, gift] of Object.entries(waiting)) this.stopWaiting(id, gift)
    const others = Object.entries(UserModel.instance.limimtGift).filter(([id]) => !waiting[id])
    return [...Object.values(waiting), ...others.map(([, gift]) => gift)].filter(isAhead)
  }

  /** The products of a gift. */
  static getGiftList(giftId: Num): Row<'TimeLimitedGiftDB'>[] {
    return productsOf(giftId)
  }

  /** The same as the window lays them out, two in a row. */
  static getlimitGiftList(giftId: Num, setId: number): ChainEntry[] {
    return layoutChain(productsOf(giftId), setId)
  }

  /** Whether the next product of a gift is free. */
  static getGiftRedPoint(gift: GiftOffer | undefined): boolean {
    const next = gift && productsOf(gift.giftId).find(({ sort }) => sort === gift.buyNum + 1)
    return next !== undefined && isFree(next)
  }

  static getAllGiftRedPoint(): boolean {
    return Object.values(UserModel.instance.limimtGift).some(gift => this.getGiftRedPoint(gift))
  }

  /** Takes a product, or orders it. Its reward is shown by then. A refusal is told to the player, and never answered. */
  static sendBuyLimitGift(setId: number, productId: number): Promise<Answer<14501>> {
    return new Promise(resolve =>
      Http.send(14501, { giftId: setId, productId }, reply => {
        flog.log('购买礼包', reply)
        if (reply.rewardItemMap) TipMgr.modifyRewardDataTip(reply.rewardItemMap, reply.shareResult)
        resolve(reply)
      }),
    )
  }

  /** For the return to the login screen. */
  static clearData(): void {
    this.waitData = {}
    this.tempGiftList = {}
    this.told = {}
    this.isShowGiftTip = true
  }
}

/** He has rewards, news or a level to look at first, or is led by a story or a guide. */
function isPlayerBusy(): boolean {
  if (GuideMgr.guiding || PlotMgr.ploting || SceneModel.funopenshow) return true
  const popups = stage.find(Layer.POP)
  return UIMgr.openWindows.some(({ uiname, node }) => uiname !== UIEnums.LIMITGIFT && node.parent !== popups)
}

onReturnToLogin(() => limitGiftModel.clearData())
