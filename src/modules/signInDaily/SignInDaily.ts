/*
 * Shows the sign-in calendar. Opening it requests the record with 14075, keeps the reply in a
 * static field and then redraws the totals and the list. The cells read that static record, so it
 * has to be set before `setDataList` runs. SIGNINSUCCESS repeats the same round after a claim.
 */
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { SignInRecord } from './messages.ts'

/** The calendar of rewards for the days on which the player signs in. */
export class SignInDaily extends UIBase {
  static signLnDailyArr: readonly Row<'SignInDailyDB'>[] = []
  static rsptData: SignInRecord | undefined
  protected override layer = Layer.MAIN
  protected override undisturbed = true
  private readonly days = this.need('scrollView', UIScrollView<Row<'SignInDailyDB'>>)

  override init(): void {
    this.popup = Entrance.POP
    SignInDaily.signLnDailyArr = DBMgr.signLnDailyArr
    this.hear('SIGNINSUCCESS', this.flushData)
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    this.request(14075, {}, reply => {
      SignInDaily.rsptData = reply
      this.updateView()
    })
  }

  updateView(): void {
    const { signLnDailyArr, rsptData } = SignInDaily
    // Capped by the number of rows: 31 claims against 30 rows show 30. A missing record counts as
    // 0.
    this.need('count', Label).text = Math.min(rsptData?.rewardList.length ?? 0, signLnDailyArr.length)
    this.need('total', Label).text = `/${signLnDailyArr.length}${DBMgr.getLang(1096 /* 天 */)}`
    this.days.setDataList([...signLnDailyArr])
  }
}
