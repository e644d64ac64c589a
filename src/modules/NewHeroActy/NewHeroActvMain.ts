/*
 * Serves as the hub of the new-hero event: its buttons open the pages, carry badges and stand
 * beside a countdown to the event's end. Three of the targets share one window and are told apart
 * by a page number, while the others have windows of their own. Most buttons first ask whether
 * their activity is over. Closing the hub also refreshes the badge of the event as a whole.
 */
import { Countdown } from '#common/Countdown.ts'
import { timeLeftText } from '#common/timeLeft.ts'
import { Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { outwardShift } from '#utils/screenEdges.ts'
import { NewHeroActyModel as Model } from './NewHeroActyModel.ts'

/** The role whose portrait the event shows. */
const PORTRAIT_ROLE = 1058
const [PACKS_PAGE, STAR_UP_PAGE, SHOP_PAGE] = [35001, 29001, 38001]

/**
 * The shared window gets the number with the message and picks its page by it.
 */
const openPage = (page: number) => UIMgr.dispatch(UIEnums.NEWHEROACTYSUB, 'NEWHEROACTYSUB', page)

/** The entrance of the new-hero event, with the ways to its pages. */
export class NewHeroActvMain extends UIBase {
  override init(): void {
    this.fullScreen = true
    this.tap('title/btn_common_back', this.hide)
    this.leadTo('btnSignin', Model.getSigninActyId, () => UIMgr.show(UIEnums.NEWHEROACTYSIGNIN))
    this.leadTo('btnLiBao', Model.getPackageActyId, () => openPage(PACKS_PAGE))
    this.leadTo('btnHaoLi', Model.getStarActyId, () => openPage(STAR_UP_PAGE))
    this.leadTo('btnDraw', Model.getSummonActyId, () => UIMgr.show(UIEnums.NEWHEROACTYSUMMON))
    this.leadTo('btnShiLian', Model.getHeroTrialActyId, () => UIMgr.show(UIEnums.NEWHEROACTYTRIAL))
    // The shop has no check for an ended activity, so it opens at any time.
    this.tap('btnShop', () => openPage(SHOP_PAGE))
  }

  /**
   * Takes the activity as a function and calls it on each tap. The id is thus the current one, and
   * a window left open past the end of an activity gives the tip instead of the page.
   */
  private leadTo(button: string, activity: () => number, open: () => void): void {
    this.tap(button, () => {
      if (Model.isActyOver(activity())) TipMgr.langTip(1464 /* 已结束 */)
      else open()
    })
  }

  override onLoad(): void {
    const badges = {
      btnSignin: RedMgr.NEWHEROACTYSIGIN,
      btnLiBao: RedMgr.NEWHEROACTYPACKAGE,
      btnHaoLi: RedMgr.NEWHEROACTYSTAR,
      btnShiLian: RedMgr.NEWHEROACTYTRIAL,
      btnShop: RedMgr.NEWHEROACTYSHOP,
    }
    // Each key is the name of a button's node, whose `red` child shows the badge.
    for (const [button, badge] of Object.entries(badges)) {
      RedMgr.bindRed(badge, this.need(`${button}/red`), this.uiname)
    }
    // Shifts the nodes from where they stand, so it may run only once; that is why it is not part
    // of `flushData`, which can run again.
    this.spreadOut(outwardShift())
    this.flushData()
  }

  override flushData(): void {
    // Without a current activity both fallbacks lead to an end of 0.
    const end = ActivityModel.activityEndTime(Model.getCurMainActTb()?.id ?? 0) ?? 0
    Countdown.start(this.need('timeGroup/timeLbl'), end, { format: timeLeftText, roundDown: true })
  }

  private spreadOut(way: number): void {
    // A shift of 40 moves these three 40 to the left and the buttons 40 to the right, away from
    // the middle.
    for (const path of ['title', 'descImg', 'timeGroup']) this.need(path).x -= way
    for (const path of ['btnSignin', 'btnLiBao', 'btnHaoLi', 'btnDraw', 'btnShiLian', 'btnShop'])
      this.need(path).x += way
  }

  override start(): void {
    this.need('roleImg', Sprite).src = `roleBig/${DBMgr.row('RoleDB', PORTRAIT_ROLE)?.drawing}`
  }

  override hide(): void {
    super.hide()
    // Claims made on the pages opened from here may have changed what the event's badge should
    // show.
    RedMgr.updateRed(RedMgr.NEWHEROACTY)
  }
}
