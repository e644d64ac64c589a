/*
 * Shows the price and item of an `AuctionQuestion` and runs its callback on confirmation. The
 * event handler keeps the question, as the button is bound once and serves whichever question came
 * last.
 */
import { Label, RichText } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { AuctionQuestion } from './AuctionItem.ts'

/** Asks before gold is bid or spent. */
export class AuctionBuyTip extends UIBase {
  private question: AuctionQuestion | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('AUCTIONBUYTIP', question => {
      this.question = question
      const { state, price, itemId } = question
      this.need('state1').active = state === 0
      this.need('state2').active = state !== 0
      const shown = this.need(state === 0 ? 'state1' : 'state2')
      shown.need('content/countLbl', Label).text = price
      // Escaped, so that signs in a name are not read as rich text markup.
      shown.need('content2/nameLbl', RichText).text = RichText.escape(DBMgr.row('itemsDB', itemId)?.name ?? '')
    })
    for (const name of ['dk_common_menhei80', 'btnCancel']) this.tap(name, this.hide)
    this.tap('btnConfirm', () => {
      // The window closes without waiting for the request that the callback starts.
      this.question?.cb?.()
      this.hide()
    })
  }
}
