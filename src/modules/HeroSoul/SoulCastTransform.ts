/*
 * Turns one cast material into another at a fixed ratio, with a tab for each conversion. The page
 * picks the conversion, and the icons, the amount's limit and the request follow from it. The
 * counts are drawn from the amount's onChange, so page turns and data updates just set the limit.
 */
import { ItemView } from '#common/ItemView.ts'
import { showEdgeTab } from '#common/showChosen.ts'
import { Label, RichText } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { Amount } from './Amount.ts'
import { type Conversion, conversions } from './rules.ts'

/** Makes a cast material from the one below it, one page for each. */
export class SoulCastTransform extends UIBase {
  readonly #pages = conversions()
  readonly #amount = new Amount(this.need('fill'), 0)
  /**
   * Counts from 1 like the tab names; #conversion subtracts 1 for the index.
   */
  #page = 1

  get #conversion(): Conversion {
    return this.#pages[this.#page - 1]!
  }

  override init(): void {
    this.popup = Entrance.POP
    // Has to be set before the first #turnTo, which relies on it to get the counts drawn.
    this.#amount.onChange = () => this.#showCounts()
    for (const index of this.#pages.keys()) this.tap(`lan${index + 1}`, () => this.#turnTo(index + 1))
    this.tapRequest('fill/btnConfirm', this.#convert)
    this.#turnTo(1)
  }

  override jump(page: number): void {
    // A page that doesn't exist is ignored, and the window opens on the one it had.
    if (this.#pages[page - 1]) this.#turnTo(page)
    this.show()
  }

  override flushData(): void {
    this.#amount.limitBy(this.#conversion.source, this.#conversion.ratio)
  }

  #turnTo(page: number): void {
    this.#page = page
    const { source, target, ratio } = this.#conversion
    for (const index of this.#pages.keys()) showEdgeTab(this.need(`lan${index + 1}`), 'lb', index + 1 === page)
    ItemView.in(this.need('item1')).id = source
    ItemView.in(this.need('item2')).id = target
    this.#amount.limitBy(source, ratio, 0)
  }

  #showCounts(): void {
    const user = UserModel.instance
    const { source, target, ratio } = this.#conversion
    const { value, max } = this.#amount
    this.need('num1/held', Label).text = user.getItemNumFormat(source)
    // The ratio is source items for each target item: at a ratio of 3 and a value of 2 the source
    // shows -6 and the target +2. At 0 both stay blank.
    this.need('num1/change', Label).text = value ? `-${ratio * value}` : ''
    this.need('num2/held', Label).text = user.getItemNumFormat(target)
    this.need('num2/change', Label).text = value ? `+${value}` : ''
    // A max of 0 means that not even one can be made, so the controls give way to the shortage
    // text.
    this.need('fill').active = max > 0
    this.need('fill/ratio', RichText).text = DBMgr.getLang(1991 /* 合成比例 … */, `${ratio}:1`)
    this.need('short').active = max === 0
    this.need('short', RichText).text = DBMgr.getLang(
      1992 /* …不足…个，无法合成 */,
      DBMgr.row('itemsDB', source)?.name ?? '',
      ratio,
    )
  }

  #convert(): void {
    const { source, target, ratio } = this.#conversion
    // Kept for the reply, as the amount may have changed by then.
    const num = this.#amount.value
    if (!num || !TipMgr.checkItem(source, ratio * num)) return
    const show = this.whileOpen(() => {
      // the player may have turned the page meanwhile
      this.flushData()
      TipMgr.modifyRewardDataTip([[target, num]])
    })
    // The request names the target by its quality, not by its item id.
    Http.send(10519, { quality: DBMgr.row('itemsDB', target)?.quality ?? 0, num }, () => {
      show()
      // SoulCast redraws its counts on this event, so it is sent even if this window has closed.
      MsgMgr.emit('SOULCastHUOBIUPDATE')
    })
  }
}
