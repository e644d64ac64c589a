/*
 * Shows the name and icon of a newly opened feature, tells the rest of the game about it, and
 * hides again when the lower animation completes.
 */
import { Label, Skeleton, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Layer } from '#koru/ui/window.ts'
import type { Row } from '#model/db.ts'

const UNLOCK_SOUND = 3021

/** Announces a feature that has just opened, and closes by itself when its light has played. */
export class FunOpen extends UIBase {
  protected override layer = Layer.MAIN
  private feature: Row<'FunctionUnlockDB'> | undefined

  override init(): void {
    this.openOn('FUNOPEN', this.showFeature)
  }

  private showFeature(feature: Row<'FunctionUnlockDB'>): void {
    this.feature = feature
    this.need('info', Label).text = feature.introduce
    ResMgr.loadImage(`icon/${feature.icon}`, this.need('icon', Sprite))
    for (const name of ['XGNKQ_Shang', 'XGNKQ_Xia']) this.need(name, Skeleton).setAnimation(0, 'animation')
    this.need('XGNKQ_Xia', Skeleton).setCompleteListener(() => this.hide())
    MsgMgr.emit('FUNCTIONOPEN', feature)
    MsgMgr.emit('SOUND', UNLOCK_SOUND)
  }

  override hide(): void {
    const { feature } = this
    // Cleared before closing, so a second call of hide cannot send the icon flying twice. The
    // event goes out after the window has been told to hide, and not at all if no feature was
    // shown.
    this.feature = undefined
    super.hide()
    if (feature) MsgMgr.emit('FUNICONFLY', feature)
  }
}
