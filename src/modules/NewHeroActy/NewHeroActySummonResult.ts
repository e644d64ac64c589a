/*
 * Shows what a draw gave and lets the player repeat it at the same size. ResultReveal does the
 * revealing; this class supplies its nodes, the purses and the request for another draw. While
 * isBusy holds, confirming and drawing again do nothing. Confirming tells the summon window to
 * refresh and then closes this one.
 */
import { Label, type Node } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { spreadToEdges } from '#modules/summon/looks.ts'
import type { DrawResult } from '#modules/summon/messages.ts'
import { ResultReveal } from '#modules/summon/ResultReveal.ts'
import { canDraw, sendDraw, showDrawPrices } from './draws.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'
import { bindPurses, showPurses } from './purses.ts'

const [CURRENCIES, ESSENCE] = [NewHeroActyModel.summonActyhuobiIds, ItemEnums.JINGPO]

/** The heroes and artifacts of a draw in the event's summon. */
export class NewHeroActySummonResult extends ResultReveal {
  /**
   * Has to come before the next two fields, which look up their nodes inside it.
   */
  protected readonly purses = this.need('huobi')
  protected readonly essenceIcon = this.purses.need('item2/icon')
  protected readonly essenceCount = this.purses.need('item2/label', Label)
  protected readonly ok = this.need('btnConfirm')
  protected readonly okBesideAgain = -175
  private readonly buttons = { one: this.need('btnOne'), ten: this.need('btnTen') }

  override init(): void {
    super.init()
    this.hear('NEWHEROACTYSUMMONRESULT', this.receive)
    this.hear('COMMONITEMCHANGE', this.showCurrency)
    this.tap(this.ok, this.confirm)
    for (const button of Object.values(this.buttons)) this.tap(button, this.onAgain)
    // The condition holds while nothing is busy and the purses are not fully faded out.
    bindPurses(this.purses, [...CURRENCIES, ESSENCE], () => !this.isBusy && this.purses.opacity > 0)
    for (const button of Object.values(this.buttons)) button.active = false
    spreadToEdges(this.node, [], ['huobi'])
  }

  protected get again(): Node {
    // Follows the size of the draw: after a draw of ten, the button for ten is the one offered.
    return this.isTen ? this.buttons.ten : this.buttons.one
  }

  protected showCurrency(): void {
    // the essence has a counter of its own
    showPurses(this.purses, [...CURRENCIES, ESSENCE])
    // Written after showPurses, so this number is the one that stays in the label.
    this.essenceCount.text = DBMgr.formatNum(this.jingpoNum)
    showDrawPrices(this.buttons.one, this.buttons.ten)
  }

  private onAgain(): void {
    if (this.isBusy || !canDraw(this.isTen)) return
    // showDraw is passed without whileOpen, because it has work to do even after this window has
    // closed.
    this.drawAgain(refused => sendDraw(this.isTen, results => this.showDraw(results), { retries: 1, refused }))
  }

  /** The summon below shows its new state even if this window has closed meanwhile. */
  private showDraw(results: DrawResult[]): void {
    if (this.valid) this.showAgain(results)
    else MsgMgr.emit('UPDATENEWHEROACTYSUMMON')
  }

  private confirm(): void {
    if (this.isBusy) return
    MsgMgr.emit('UPDATENEWHEROACTYSUMMON')
    this.hide()
  }
}
