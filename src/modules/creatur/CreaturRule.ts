/*
 * Shows one language text in a scroll view when the window starts. A tap on `dk_common_menhei80`
 * calls `hide`, which takes the `touchend` listener off that node before the base class closes the
 * window.
 */
import { RichText } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'

/** The rules of the creatures in a window of their own. */
export class CreaturRule extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.registerEvent()
  }

  registerEvent(): void {
    this.tap('dk_common_menhei80', this.hide)
  }

  unRegisterEvent(): void {
    this.need('dk_common_menhei80').off('touchend')
  }

  override start(): void {
    this.need('scrollView/view/content/text', RichText).text = DBMgr.getLang(1634 /* 获得在背包中孵化灵兽… */)
  }

  override hide(): void {
    this.unRegisterEvent()
    super.hide()
  }
}
