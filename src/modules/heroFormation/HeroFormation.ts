/*
 * Shows the formations in a list as wide as the stage and refreshes it on `FORMATIOLVUPSUCESS`,
 * which `HeroFormationDetails` emits after a raise.
 */
import { stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import type { Formation } from './HeroFormationModel.ts'

/** All formations, side by side. */
export class HeroFormation extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView<Formation>)

  override init(): void {
    placeTitle(this.need('title'))
    this.list.node.width = stage.width
    this.list.setDataList(DBMgr.formationsArr)
    this.hear('FORMATIOLVUPSUCESS', () => this.list.flush())
    this.tap('title/btn_common_back', this.leave)
  }

  private leave(): void {
    this.hide()
    // The flag is cleared before the guide is checked, so it counts for a single departure: while
    // a guide runs, it is used up without `GUIXU` being shown.
    if (!SceneModel.backGuixu) return
    SceneModel.backGuixu = false
    if (!GuideMgr.guiding) UIMgr.show(UIEnums.GUIXU)
  }
}
