/*
 * Tells the player where a reset leads and what it pays, and passes his consent on as an event. It
 * opens only once progress is known, and fills its texts before it appears.
 */
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { KunlunModel } from './KunlunModel.ts'
import { placeOf, resetRewardOf, stagesKept, TOLLGATES_PER_STAGE } from './rules.ts'

/** What beginning the stage anew gives, and where it leads. */
export class KunlunResetTip extends UIBase {
  override init(): void {
    this.popup = Entrance.POP
    this.tap('ok', this.confirm)
  }

  override show(): void {
    const { kunlunInfo } = KunlunModel
    if (!kunlunInfo || this.isShow) return
    // Set before the two updates, so that whatever they read from it is already current.
    KunlunModel.isFirstClick = false
    RedMgr.updateRed(RedMgr.KUNLUNREWARD)
    RedMgr.updateRed(RedMgr.KUNLUNRESET)
    const goal = KunlunModel.isMax ? KunlunModel.getCurIndex() : TOLLGATES_PER_STAGE * stagesKept(kunlunInfo)
    // The last two digits of the id count within the stage: an id ending in 05 leaves
    // TOLLGATES_PER_STAGE - 4, and the stage's last tollgate leaves 1.
    const left = TOLLGATES_PER_STAGE + 1 - (kunlunInfo.tollgateId % 100)
    const lines = [
      DBMgr.getLang(2128 /* 最高登临：第{0}层 */, placeOf(KunlunModel.raiseMaxPoint())),
      DBMgr.getLang(2129 /* 重置后从第{0}层重新… */, goal),
      DBMgr.getLang(2115 /* 再登{0}层即可踏入下一… */, left),
    ]
    for (const [index, line] of lines.entries()) this.need(`lab${index + 1}`, Label).text = line
    this.need('scrollView', UIScrollView).setDataList(Object.entries(resetRewardOf(kunlunInfo.stageId)))
    super.show()
  }

  private confirm(): void {
    // Nothing is requested here; the listeners of this event carry the reset out.
    MsgMgr.emit('KUNLUNRESET')
    this.hide()
  }
}
