/*
 * Shows what the missing tickets cost beside what the player owns, and leaves the purchase to the
 * caller. The `SUMMONSUPPLEMENT` event opens it with the offer; agreeing runs the offer's
 * callback, and cancelling just closes.
 */
import { Label } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { UserModel } from '#model/UserModel.ts'
import { spreadToEdges } from './looks.ts'
import type { Supplement } from './messages.ts'

/** Offers to make up a ten-pull's missing tickets with gold. */
export class SummonSupplement extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('SUMMONSUPPLEMENT', this.showOffer)
    this.tap('cancel', this.hide)
    this.tap('dk_common_menhei80', this.hide)
    spreadToEdges(this.node, [], ['ziyuan'])
  }

  private showOffer({ num1, num2, cb }: Supplement): void {
    // Both numbers are taken from the offer as they are; nothing is computed here. The purses
    // below are read from the user at the moment of opening.
    this.need('owned/num1', Label).text = num1
    this.need('price/num2', Label).text = num2
    this.need('ziyuan/lb_gold', Label).text = UserModel.instance.getItemNum(ItemEnums.GOLD)
    this.need('ziyuan/lb_ticket', Label).text = UserModel.instance.getItemNumFormat(ItemEnums.CHOUKA)
    this.tap('ok', () => {
      // The callback is optional, and it runs before the window closes.
      cb?.()
      this.hide()
    })
  }
}
