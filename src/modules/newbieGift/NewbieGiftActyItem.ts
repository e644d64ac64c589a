/*
 * Draws one gift of the list and starts its purchase. showItem stores the gift and redraws the
 * cell; a tap on the button orders the stored gift and passes the ids from the reply to TipMgr,
 * together with a callback. That callback emits NEWSERVERBUYSUCESS, on which the page fetches the
 * counts anew and so brings the cell its new state.
 */
import { showMoneyPrice, showStruck } from '#common/prices.ts'
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import type { OfferedGift } from './NewbieGiftActy.ts'
import { isSoldOut } from './rules.ts'

const withYuanSign = (yuan: number | string) => `¥${yuan}`

/** A gift for newcomers, with its price. */
export class NewbieGiftActyItem extends Component implements ListCell<OfferedGift> {
  /**
   * Undefined until the first showItem; drawing and buying do nothing until then.
   */
  private _data: OfferedGift | undefined
  private readonly btnBuy = this.need('btnBuy')

  override onLoad(): void {
    onRequestTap(this.btnBuy, () => this.on_btnBuy_tap())
  }

  showItem(gift: OfferedGift): void {
    this._data = gift
    this.updataView()
  }

  updataView(): void {
    const { _data: gift, btnBuy } = this
    if (!gift) return
    // With a limit of 3 and 3 bought, btnGray takes the button's place. Both are set on each call,
    // since the next gift shown here may differ.
    const isEmpty = isSoldOut(gift, gift.buyCount)
    this.need('nameLbl', Label).text = gift.name
    this.need('limitLbl', Label).text = `${DBMgr.getLang(1466 /* 限购 */)}(${gift.buyCount}/${gift.limitQuantity})`
    GameTool.updateItems(this.need('content'), gift.commodity, true, { geted: isEmpty })
    this.need('btnGray').active = isEmpty
    btnBuy.active = !isEmpty
    showStruck(btnBuy.need('lab1'), withYuanSign(gift.price2), btnBuy.need('huaxian'))
    showMoneyPrice(btnBuy, gift.price1, 'lab2', withYuanSign)
  }

  on_btnBuy_tap(): void {
    const { _data: gift } = this
    if (!gift) return
    // Runs when the payment is reported, which can be long after the tap, so it first checks that
    // the cell still exists.
    const paid = () => {
      if (!this.valid) return
      MsgMgr.emit('NEWSERVERBUYSUCESS')
      if (SceneModel.isBuyAllNewBag()) RedMgr.updateRed(RedMgr.DISCOUNTACT)
    }
    // The payment needs the ids from this reply, so it can't start before the reply is in.
    Http.send(13202, { activityId: gift.activityId, id: gift.id }, ({ rechargeId, orderId }) =>
      TipMgr.rechargeCheckTip(rechargeId, orderId, paid),
    )
  }
}
