/*
 * Fills the cells of the jade page from the top-up rows and hands a tapped tier to the
 * confirmation popup. The answer to 12601 drives it: `start` asks for it, and `UPDATEPAYVIEW` asks
 * again after an order. That answer is kept statically, so `PayConfirmTip` can call
 * `hasFirstBonus` without a reference to the page, and its two totals are passed on to
 * `IndulgeMgr`.
 */
import { showMoneyPrice } from '#common/prices.ts'
import { Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { IndulgeMgr } from '#managers/IndulgeMgr.ts'
import type { Row } from '#model/db.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import type { Answer } from '#types'
import { sameId } from '#utils/num.ts'
import { PayUIBase } from './PayUIBase.ts'

export type Tier = Row<'MoneytopupDB'>

declare module '#types' {
  interface Messages {
    /** The tiers whose first-purchase bonus is used up, and the yuan paid in this month and in all. */
    12601: { ask: object; answer: { idList: number[]; monthAmt: number; payTotalNum: number } }
  }
  interface Events {
    PAYCONFIRMTIP: [tier: Tier]
    /** A tier was paid. */
    UPDATEPAYVIEW: []
  }
}

const FIRST_PURCHASE_MARKS = ['bq_chongzhi_scsb', 'zengsong', 'num1', 'icon_yuanbao']

/** The six tiers in which jade is sold. */
export class Pay extends PayUIBase {
  static _rspd: Answer<12601> | undefined
  private isLoaded = false
  /**
   * Cells and rows are matched by position alone, so the order of the children under `content`
   * must follow the table. A cell without a row is left out, and no later step touches it.
   */
  private readonly tiers = this.need('content').children.flatMap((cell, index) => {
    const tier = DBMgr.moneytopups[index]
    return tier ? [{ cell, tier }] : []
  })

  static hasFirstBonus({ id }: Tier): boolean {
    // Before the first answer there is no list to search, so each tier counts as still having its
    // bonus.
    return !Pay._rspd?.idList?.some(bought => sameId(bought, id))
  }

  protected override initSeting(): void {
    this.moduleName = UIEnums.PAY
  }

  override start(): void {
    for (const { cell, tier } of this.tiers) {
      cell.need('gold/num', Label).text = tier.item[0]?.[1] ?? 0
      cell.need('num1', Label).text = tier.firstReward[0]?.[1] ?? 0
      cell.need('icon', Sprite).src = `ui/Pay1#${tier.icon}`
      this.tap(cell.need('btnBuy'), () => this.itemHandler(tier))
    }
    this.showPrices()
    this.hear('COMMONITEMCHANGE', this.showPrices)
    this.hear('UPDATEPAYVIEW', this.rqst)
    this.rqst()
  }

  private showPrices(): void {
    for (const { cell, tier } of this.tiers) showMoneyPrice(cell.need('btnBuy'), tier.money1, 'money')
  }

  private rqst(): void {
    Http.send(12601, {}, reply => {
      Pay._rspd = reply
      IndulgeMgr.monthAmt = reply.monthAmt
      IndulgeMgr.payTotalNum = reply.payTotalNum
      // The totals above are stored even if the page was closed meanwhile; just the drawing needs
      // its nodes.
      if (this.valid) this.updateView()
    })
  }

  private updateView(): void {
    this.isLoaded = true
    for (const { cell, tier } of this.tiers) {
      for (const mark of FIRST_PURCHASE_MARKS) cell.need(mark).active = Pay.hasFirstBonus(tier)
    }
  }

  /** The check for minors needs the month's total, so a tap waits for it. */
  private itemHandler(tier: Tier): void {
    // A tap that comes too early is not replayed: it asks the server again, and the player has to
    // tap once more.
    if (this.isLoaded) UIMgr.dispatch(UIEnums.PAYCONFIRMTIP, 'PAYCONFIRMTIP', tier)
    else this.rqst()
  }
}

// The static answer outlives the page, so without this the next account would start with the marks
// of the one before.
onReturnToLogin(() => {
  Pay._rspd = undefined
})
