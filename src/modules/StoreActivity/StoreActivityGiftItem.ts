/*
 * Fills one gift pack's cell from its table row and from the purchase counts of
 * `StoreActivityGift`. A tap emits no more than the pack's id and leaves the purchase to that
 * window.
 */
import { colorOffer, packPrice, showPrice } from '#common/prices.ts'
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { type Pack, PackPrice, PackQuota } from '#modules/pay/packRules.ts'
import { GameTool } from '#utils/GameTool.ts'
import { StoreActivityGift } from './StoreActivityGift.ts'

/** One of the event's gift packs. */
export class StoreActivityGiftItem extends Component implements ListCell<Pack> {
  /**
   * Set by `showItem` and read at the tap, so a cell that is used again sells the pack it shows
   * now.
   */
  private pack = 0

  override onLoad(): void {
    onRequestTap(this.need('pulic_btn_yellow'), () => MsgMgr.emit('STOREACTIVITYGIFTBUY', this.pack))
  }

  showItem(pack: Pack): void {
    const { id, icon, name, commodity, priceType, quotaType, number } = pack
    const isSoldOut = StoreActivityGift.isLimitBuy(pack)
    const hasQuota = quotaType !== PackQuota.NONE
    this.pack = id
    this.need('icon', Sprite).src = `icon/${icon}`
    this.need('name', Label).text = name
    GameTool.updateItems(this.need('content'), commodity)
    colorOffer(this.need('pulic_btn_yellow'), priceType === PackPrice.FREE)
    showPrice(this.need('pulic_btn_yellow/layout'), packPrice(pack))
    this.need('limit').active = hasQuota
    this.need('limit/lb_1', Label).text = SceneModel.packBuyLimitLang(quotaType, number, StoreActivityGift.buyNum(id))
    // Mask and button exclude each other: a sold out pack is covered and cannot be tapped.
    this.need('mask').active = isSoldOut
    this.need('pulic_btn_yellow').active = !isSoldOut
    // Marks a free pack while its quota lasts. Without the quota condition, an unlimited free pack
    // would keep its mark however often it was taken.
    this.need('pulic_btn_yellow/red').active = hasQuota && !isSoldOut && priceType === PackPrice.FREE
  }
}
