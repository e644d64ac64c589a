/*
 * Presents the heroes of a pull beside the player's purses, and lets the same pull be made again.
 * Heroes come in two ways: the `SUMMONRESULT` event goes to the inherited `receive`, while a
 * repeated pull runs from `onAgain` to `showReply`. The price and the purses are drawn anew from
 * the models at each currency event. Taps on the buttons do nothing while the inherited `isBusy`
 * holds.
 */
import { Label } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { showPrice, spreadToEdges } from './looks.ts'
import type { PullReply } from './messages.ts'
import { announcePull, confirmPull, offerReview, sendPull } from './pulls.ts'
import { ResultReveal } from './ResultReveal.ts'
import type { Price } from './rules.ts'
import { SummonModel } from './SummonModel.ts'

/**
 * Where the caption stands while a price shares the button; a free pull has no price, so its
 * caption moves to 0.
 */
const CAPTION_BESIDE_PRICE = -52
/**
 * The order must match the prefab: index 1, gold, belongs to the button `btn_main_add2`.
 */
const SOURCES = [ItemEnums.JINGPO, ItemEnums.GOLD, ItemEnums.CHOUKA]

/** The heroes of a pull. */
export class SummonResult extends ResultReveal {
  protected readonly purses = this.need('ziyuan')
  protected readonly essenceIcon = this.purses.need('icon1')
  protected readonly essenceCount = this.purses.need('lb_txt01', Label)
  protected readonly ok = this.need('btn1')
  protected readonly again = this.need('btn2')
  protected readonly okBesideAgain = -170

  override init(): void {
    super.init()
    this.hear('SUMMONRESULT', this.receive)
    this.hear('UPDATEGOLD', this.showCurrency)
    this.hear('UPDATECHOUKA', this.showCurrency)
    this.hear('FREEDRAWSCHANGE', this.showCurrency)
    this.tap(this.ok, this.onOk)
    this.tap(this.again, this.onAgain)
    for (const [index, item] of SOURCES.entries()) {
      this.tap(`ziyuan/btn_main_add${index + 1}`, () => {
        // The add buttons answer to the opacity of the purses, so a bar that is fully faded out
        // opens no tip.
        if (!this.isBusy && this.purses.opacity) TipMgr.itemWay(item)
      })
    }
    spreadToEdges(this.node, [], ['ziyuan'])
  }

  protected override get playsEffect(): boolean {
    return Global.summonAnimation
  }

  /** What the same pull would cost now. */
  private get _need(): Price {
    return this.isTen ? SummonModel.getTenUseItem() : SummonModel.getOneUseItem()
  }

  /**
   * Free pulls count for a single pull alone. With one left, a single pull gets caption 1887 and
   * no price, while a ten-pull keeps caption 1552 and its price.
   */
  protected showCurrency(): void {
    const user = UserModel.instance
    const isFree = !this.isTen && SummonModel.freePulls > 0
    const [caption, icon, count] = [
      this.again.need('label', Label),
      this.again.need('icon_juanzhou'),
      this.again.need('lb2'),
    ]
    this.purses.need('lb_txt02', Label).text = user.formatGold
    this.purses.need('lb_txt03', Label).text = user.getItemNumFormat(ItemEnums.CHOUKA)
    caption.text = DBMgr.getLang(this.isTen ? 1552 : isFree ? 1887 : 1553)
    caption.node.x = isFree ? 0 : CAPTION_BESIDE_PRICE
    icon.active = count.active = !isFree
    showPrice(icon, count, this._need)
  }

  protected override finish(): void {
    super.finish()
    offerReview()
  }

  /** A new day may bring a free draw. */
  override flushData(): void {
    this.showCurrency()
  }

  private onAgain(): void {
    if (this.isBusy) return
    // Nothing is sent until `confirmPull` runs its callback. `drawAgain` then supplies `refused`,
    // which `sendPull` receives as its last argument beside the handler of the reply.
    confirmPull(this.isTen, () =>
      this.drawAgain(refused => sendPull(this.isTen, reply => this.showReply(reply), refused)),
    )
  }

  /** The screen below hears of the pull even if this window has closed meanwhile. */
  private showReply(reply: PullReply): void {
    announcePull(reply)
    if (this.valid) this.showAgain(reply.shareResult.addHeroRetList ?? [])
  }

  private onOk(): void {
    if (this.isBusy) return
    MsgMgr.emit('SUMMONBOXREWARDTIP')
    this.hide()
  }

  /**
   * The guide hears the total of pulls before the window closes, whichever way `hide` is reached.
   */
  override hide(): void {
    GuideMgr.trigger(GuideTrigger.SUMMON_COUNT, UserModel.instance.info.callTotalNum)
    super.hide()
  }
}
