/*
 * Waits for an event that names a touched node, then sets a bubble beside that node and shows it.
 */
import type { Node } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'

const SCREEN_BOTTOM = -360

/** Says beside the touched reward whose fragments it is going to be. */
export class HeroWarOrderUnknownTip extends UIBase {
  private readonly bubble = this.need('tip')

  override init(): void {
    this.openOn('HEROWARORDERUNKNOWNTIP', ({ currentTarget }) => {
      this.scheduleOnce(() => this.point(currentTarget))
    })
    this.tap('dk_common_menhei80', this.hide)
  }

  private point(target: Node): void {
    const { x, y } = this.node.toLocal(target.toWorld())
    // Right of the middle the bubble's right edge sits at x, so it reaches inwards from either
    // half.
    this.bubble.anchorX = x > 0 ? 1 : 0
    this.bubble.place(x, Math.max(y, SCREEN_BOTTOM + this.bubble.height))
    this.bubble.active = true
  }
}
