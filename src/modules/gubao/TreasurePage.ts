/*
 * Gives three windows a common menu that leads from one to another. On start it binds the badges,
 * paints the other windows' buttons as open or locked, and makes them lead there. A tap checks the
 * feature again, then either opens the target and hides this window or shows the unlock hint.
 * Subclasses name their own page and can replace how pages are left or opened.
 */
import { Label, Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedDotKeys } from '#managers/RedDotKeys.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { outwardShift } from '#utils/screenEdges.ts'

/**
 * The values are part of the node paths: page 2 is the button menu/btn2.
 */
export const Page = { TREASURES: 1, DRAW: 2, SUITES: 3 } as const
export type Page = (typeof Page)[keyof typeof Page]

const pages = [
  { page: Page.TREASURES, window: UIEnums.GUBAO, badge: RedDotKeys.GUBAO_SHOW },
  { page: Page.DRAW, window: UIEnums.GUBAOCALL, badge: RedDotKeys.GUBAO_CALL },
  { page: Page.SUITES, window: UIEnums.GUBAOSUITE, badge: RedDotKeys.GUBAOSUITE },
] as const

const UNLOCKED = { frame: 'dk_common_fenlan2_2', color: '#dcf1ff', outline: '#336681' }
const LOCKED = { frame: 'dk_common_fenlan2_3', color: '#ffffff', outline: '#565857' }

/** Base of the three windows that share the treasure menu; their prefab is a `<PageFrame>`. */
export abstract class TreasurePage extends UIBase {
  protected abstract _pageIndex: Page
  protected override _fullScreen = true
  /** The features that the menu's buttons wait for. */
  protected readonly features: Readonly<Record<Page, number>> = {
    [Page.TREASURES]: Feature.TREASURES,
    [Page.DRAW]: Feature.TREASURE_DRAW,
    [Page.SUITES]: Feature.TREASURES,
  }

  override start(): void {
    this.tap('title/btn_common_back', this.hide)
    for (const path of ['title', 'menu']) this.need(path).x -= outwardShift()
    for (const { page, window, badge } of pages) {
      const button = this.need(`menu/btn${page}`)
      // Bound before the skip below, so the button of the current page has its badge too, though
      // neither repainting nor a tap.
      RedMgr.bindRed(badge, button.need('red'), window)
      if (page === this._pageIndex) continue
      // The look is decided once at start, whereas turnTo asks again at each tap; a feature
      // unlocked in between opens even from a button painted as locked.
      const { frame, color, outline } = SceneModel.funOpen(this.features[page]) ? UNLOCKED : LOCKED
      button.need('', Sprite).src = `ui/public#${frame}`
      button.need('lb').color = color
      button.need('lb', Label).outline = outline
      this.tap(button, () => this.turnTo(page))
    }
  }

  /**
   * The page number is ignored here; a subclass with inner pages has to override this.
   */
  override jump(_page: number): void {
    this.show()
  }

  private turnTo(page: Page): void {
    const feature = this.features[page]
    if (SceneModel.funOpen(feature)) this.leaveFor(page)
    else TipMgr.showTip(DBMgr.data.FunctionUnlockDB[feature]?.clew ?? '')
  }

  protected leaveFor(page: Page): void {
    // The next window is requested first and this one hidden after it.
    this.openPage(page)
    this.hide()
  }

  /**
   * The three targets differ in their call: the treasure window gets its page number 1, the draw
   * window gets 0, and the suites are shown without a page.
   */
  protected openPage(page: Page, loaded?: () => void): void {
    if (page === Page.TREASURES) UIMgr.jumpPage(UIEnums.GUBAO, page, loaded)
    else if (page === Page.DRAW) UIMgr.jumpPage(UIEnums.GUBAOCALL, 0, loaded)
    else UIMgr.show(UIEnums.GUBAOSUITE, loaded)
  }
}
