/*
 * Shows the featured hero with the stars the player has for him, above the list of what each
 * number of stars gives.
 */
import { Label, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { NewHeroActyModel as Model } from './NewHeroActyModel.ts'

const DEFAULT_ACTIVITY = 34001
const STAR_GAP = 17

/** What each star of the featured hero gives to his team in the trial. */
export class NewHeroActyTrialAddInfo extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    const hero = Model.getCurMainRoleTb()
    // A hero that the player doesn't own, or no featured hero at all, counts as 0 stars.
    const stars = UserModel.instance.heroMap[hero?.id ?? 0]?.starLv ?? 0
    const label = this.need('nameLbl', Label)
    label.text = `${hero?.alias ?? ''}${stars}`
    // Put off until the label has taken the width of its new text: at x 100 and 60 wide, it puts
    // the star at 177.
    this.scheduleOnce(() => {
      this.need('starImg').x = label.node.x + label.node.width + STAR_GAP
    })
    this.need('quality', Sprite).src = `ui/public#quality0${hero?.quality ?? 1}`
    this.need('icon', Sprite).src = hero ? `icon/${hero.icon}` : ''
    const rows = DBMgr.newHeroActyTrialAddMap
    // An activity without rows of its own uses those of the default one.
    this.need('scrollView', UIScrollView).setDataList(rows[Model.getHeroTrialActyId()] ?? rows[DEFAULT_ACTIVITY])
  }
}
