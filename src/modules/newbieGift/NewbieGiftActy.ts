/*
 * Runs the page of newcomers' gifts: it asks the server for the purchase counts and the state of
 * the free box, and fills the list and the box from them. onLoad picks the gift rows once and
 * wires the events; start sends the request, and its reply leads to updateView. A finished
 * purchase calls start again, so the counts come from the server and aren't raised here. Opening
 * the box has a request of its own, whose reply redraws just the box.
 */
import { Sprite } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { DiscountActBase } from '#modules/welfare/DiscountActBase.ts'
import { sameId } from '#utils/num.ts'
import { FREE_BOX_DAYS, isGiftOffered, isSoldOut, type NewbieGift } from './rules.ts'
import './messages.ts'

/** A gift with what the player has of it. */
export type OfferedGift = NewbieGift & { activityId: number; buyCount: number }

/** Paid gifts for newcomers and, on the server's first days, a free box. */
export class NewbieGiftActy extends DiscountActBase {
  override curActivityId = 1001
  /**
   * Reads curActivityId, so it must stay below that field: initializers run in order.
   */
  private readonly curActivityTb: Row<'activityDB'> | undefined = DBMgr.row('activityDB', this.curActivityId)
  private listDataArr: readonly NewbieGift[] = []
  private buyNumMap: ById<number> = {}
  private dailyBoxList: readonly number[] = []
  private readonly list = this.need('scrollView', UIScrollView<OfferedGift>)

  override onLoad(): void {
    const type = this.curActivityTb?.activityType
    this.listDataArr = Object.values(DBMgr.data.newBagDB).filter(gift => gift.type === type)
    // The box stays hidden until the first reply has told whether it can be taken.
    this.need('top/boxBg').active = false
    this.tapRequest('top/boxBg/icon_xrlb_bx', this.on_box_tap)
    this.hear('NEWSERVERBUYSUCESS', this.start)
    this.hear('COMMONITEMCHANGE', () => this.list.flush())
  }

  override start(): void {
    Http.send(13201, {}, reply => {
      const user = UserModel.instance
      if (user.comActivityInfoMap) user.comActivityInfoMap.buyNumMap = reply.buyNumMap
      else user.comActInfoMap = reply
      // The page may be gone when the reply comes. The shared model is updated before this check,
      // while the rest touches the page's own nodes.
      if (!this.valid) return
      this.dailyBoxList = reply.freeGiftActivityIdList ?? []
      this.buyNumMap = reply.buyNumMap ?? {}
      this.updateView()
    })
  }

  updateView(): void {
    this.updateScrollView()
    // The last day counts: on day 7 the box is there, on day 8 it is not.
    const hasBox = SceneModel.getOpenSeverDay() <= FREE_BOX_DAYS
    this.need('top/boxBg').active = hasBox
    if (hasBox) this.updateBoxEffect()
  }

  updateScrollView(): void {
    const { payTotalNum } = UserModel.instance
    // Spreading makes new objects, so activityId and buyCount don't end up in the shared table
    // rows. A gift missing from the map was bought 0 times.
    const gifts = this.listDataArr
      .filter(gift => isGiftOffered(gift, payTotalNum, feature => SceneModel.funOpen(feature, false)))
      .map(gift => ({ ...gift, activityId: this.curActivityId, buyCount: this.buyNumMap[gift.id] ?? 0 }))
    // As a number, sold out is 1 and sinks to the end: gifts with sort 1, 2 and 3, the first sold
    // out, are listed as 2, 3, 1.
    const isEmpty = (gift: OfferedGift) => Number(this.isSellEmpty(gift))
    this.list.setDataList(gifts.toSorted((a, b) => isEmpty(a) - isEmpty(b) || a.sort - b.sort))
  }

  isSellEmpty(gift: OfferedGift): boolean {
    return isSoldOut(gift, gift.buyCount)
  }

  isCanGetBox(): boolean {
    // An activity's id in the list means that its box can no longer be taken.
    return !this.dailyBoxList.some(id => sameId(id, this.curActivityId))
  }

  updateBoxEffect(): void {
    const isClosed = this.isCanGetBox()
    // The closed picture and the dot go with a box that can still be taken; otherwise the name
    // ends in zh.
    this.need('top/boxBg/icon_xrlb_bx', Sprite).src = `ui/newServerGift#icon_xrlb_bx${isClosed ? '' : 'zh'}`
    this.need('top/boxBg/img_common_hongdian').active = isClosed
  }

  on_box_tap(): void {
    if (!this.isCanGetBox()) return
    Http.send(13203, { activityId: this.curActivityId }, reply => {
      // The reward is shown before the check, so it appears even if the page closed while waiting.
      TipMgr.modifyRewardDataTip(reply.awardItemMap, reply.shareResult)
      if (!this.valid) return
      this.dailyBoxList = reply.freeGiftActivityIdList ?? []
      this.updateBoxEffect()
    })
  }
}
