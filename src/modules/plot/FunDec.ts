/*
 * Lays a feature's pages side by side on one strip and moves the strip to turn them. A FUNDEC
 * message brings the id of the table row that fills the pages. Buttons and swipes then go through
 * the same turn method, which keeps the page index, the page number and the strip's position in
 * step. Closing notifies the fight guide and emits FUNDECHIDE.
 */
import { Label, RichText, Sprite, stopTweens, type TouchInfo, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { FightGuideMgr } from '#managers/FightGuideMgr.ts'
import { LessonTrigger } from '#managers/lesson/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { fillRows } from '#utils/fillRows.ts'

const TURN_SECONDS = 0.25
/** A drag of so many pixels turns the page. */
const SWIPE = 60

/** A small picture book that explains a feature. */
export class FunDec extends UIBase {
  protected override layer = Layer.TOP
  private readonly pageView = this.need('pageview')
  private readonly pages = this.need('pageview/content')
  private pageCount = 0
  private page = 0

  override init(): void {
    this.openOn('FUNDEC', this.showPages)
    this.tap('left', () => this.turn(-1))
    this.tap('right', () => this.turn(1))
    for (const event of ['touchend', 'touchcancel'] as const) this.pageView.on(event, this.swipe, this)
    if (!SceneModel.guide) this.tap('blackBg', this.hide)
  }

  private showPages(id: Num): void {
    const { pics = [], des = [] } = DBMgr.row('FunctionDeclarationDB', id) ?? {}
    this.pageCount = pics.length
    fillRows(this.pages, pics, (page, picture, index) => {
      page.x = index * this.pageView.width
      page.need('img', Sprite).src = `others/${picture}`
      page.need('richtext', RichText).text = des[index] ?? ''
    })
    for (const control of ['left', 'right', 'pageNum']) this.need(control).active = pics.length > 1
    this.turn(0)
    this.show()
    FightGuideMgr.checkPassFun()
  }

  /**
   * Dragging left brings the next page: from 300 to 200, startX - x is 100, so the sign is 1.
   */
  private swipe({ x, startX }: TouchInfo): void {
    if (Math.abs(x - startX) >= SWIPE) this.turn(Math.sign(startX - x))
  }

  private turn(by: number): void {
    // Wraps at both ends: with 3 pages, going back from page 0 gives (0 - 1 + 3) % 3 = 2. Without
    // pictures the divisor is 1, since a remainder by 0 would make the index NaN.
    this.page = (this.page + by + this.pageCount) % (this.pageCount || 1)
    this.need('pageNum', Label).text = `${this.page + 1}/${this.pageCount}`
    // On quick turns, an unfinished slide would otherwise go on pulling at x beside the new one.
    stopTweens(this.pages)
    tween(this.pages)
      .to(TURN_SECONDS, { x: -this.page * this.pageView.width }, 'sineOut')
      .start()
  }

  override hide(): void {
    super.hide()
    FightGuideMgr.trigger(LessonTrigger.WINDOW_CLOSED)
    MsgMgr.emit('FUNDECHIDE')
  }
}
