/*
 * Asks for the player's trial fights on each opening and lists them, or shows a note when there
 * are none.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'

/** The player's fights in the trial, the latest first. */
export class NewHeroActyTrialRecord extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    this.request(15206, { pAId: NewHeroActyModel.getHeroTrialActyId() }, ({ recordList }) => {
      // A missing list counts as empty. The sorting makes a new array and leaves the answer as it
      // came.
      const fights = (recordList ?? []).toSorted((a, b) => b.recordTime - a.recordTime)
      this.need('scrollView', UIScrollView).setDataList(fights)
      this.need('empty').active = fights.length === 0
    })
  }
}
