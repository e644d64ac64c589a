/*
 * Shows what the unattended ascent has gathered, empties that tally and ends the ascent, then
 * leads on to the defeat window when all heroes have fallen.
 */
import { Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { stopAscent } from './duel.ts'
import { KunlunModel } from './KunlunModel.ts'

/** What the ascent by itself has brought. */
export class KunlunAutoReward extends UIBase {
  override init(): void {
    this.popup = Entrance.POP
    this.tap('ok', this.hide)
  }

  override show(): void {
    // The tally is cleared below, so a second call while open would replace the list with an empty
    // one.
    if (this.isShow) return
    this.need('scrollView', UIScrollView).setDataList(Object.entries(KunlunModel.tempReward ?? {}))
    this.need('lab1', Label).text = DBMgr.getLang(2328 /* 本次自动登仙，共登临… */, KunlunModel.autoSuccessCount)
    KunlunModel.autoSuccessCount = 0
    KunlunModel.tempReward = undefined
    stopAscent()
    super.show()
  }

  override hide(): void {
    // Read before closing, so that hiding an already closed window opens nothing.
    const isOpen = this.isShow
    super.hide()
    if (isOpen && KunlunModel.isAllDie) UIMgr.show(UIEnums.KUNLUNCHALLENGERESULT)
  }
}
