/*
 * Shows the price and first item of the offered gift and sends the purchase once the player
 * confirms. It keeps no record of what was bought: the opener learns of it through `cb`.
 */
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Events } from '#types'
import { updateItems } from '#utils/itemCells.ts'

type Offer = Events['CELEBRATIONBUYGIFTTIP'][0]

/** Asks whether to buy a day's gift. */
export class CelebrationBuyGiftTip extends UIBase {
  protected override layer = Layer.MAIN

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('CELEBRATIONBUYGIFTTIP', this.showOffer)
    this.tap('pulic_btn_zi', this.hide)
    this.tap('close', this.hide)
  }

  private showOffer({ giftId, cb }: Offer): void {
    const gift = DBMgr.data.SevenDaysGiftDB[giftId]
    // The amount is the second value of the first price entry; an unknown gift reads 0.
    this.need('lab_num', Label).text = gift?.price[0]?.[1] ?? 0
    updateItems(this.need('items'), gift?.article1.slice(0, 1))
    this.tapRequest('btnBuy', () => {
      // Rewards, callback and closing all wait for the answer.
      this.request(13694, { giftId }, ({ itemNumMap, shareResult }) => {
        TipMgr.modifyRewardDataTip(itemNumMap, shareResult)
        cb(giftId)
        this.hide()
      })
    })
  }
}
