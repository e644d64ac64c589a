/*
 * Shows the rules of the hunt as one language text, placed in the first child of the scroll
 * content; without such a child the window opens with no text.
 */
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'

export class ActivityTreasureHuntingRule extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('blackBg', this.hide)
  }

  override start(): void {
    const [label] = this.need('scrollView/view/content').children
    if (label) label.need('', Label).text = DBMgr.getLang(1912 /* 1.每次探宝消耗1把… */)
  }
}
