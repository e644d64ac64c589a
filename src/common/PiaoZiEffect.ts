/*
 * Shows one change of a value as a short floating line. `updateView` fills in the texts and starts
 * an animation that ends by destroying the node, so an instance serves for one showing. The
 * setters adjust single parts and are independent of `updateView`, which leaves those settings
 * alone.
 */
import { Component, Label, Sprite, tween } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Tool } from '#koru/utils/Tool.ts'

const Z = 99
/** Where the line appears and how far it floats. */
const START = 126
const STAY = 166
const END = 206

/** A line that tells of a value before and after, floats up and is gone. */
export class PiaoZiEffect extends Component {
  private readonly tip = this.need('tip')
  private readonly icon = this.need('tip/left/icon', Sprite)
  private readonly label = this.need('tip/left/name', Label)
  private readonly prevLbl = this.need('tip/right/prevLbl', Label)
  private readonly curLbl = this.need('tip/right/curLbl', Label)
  private readonly arrows = this.need('tip/right/arrows')

  updateView(icon: string, name: string, previous: string, current: string): void {
    const { node, tip } = this
    ResMgr.loadImage(`icon/${icon}_xiao`, this.icon)
    this.label.text = name
    this.prevLbl.text = previous
    this.curLbl.text = current
    node.z = Z
    // The tween names only its targets, so the small, transparent start must be set first. The
    // line grows in at 126, rises 40 to 166, then fades over another 40, 1.1 seconds in all.
    tip.scale = 0.3
    tip.opacity = 0
    tip.y = START
    tween(tip)
      .to(0.3, { scale: 1, opacity: 255 }, 'cubicIn')
      .to(0.3, { y: STAY })
      .to(0.5, { y: END, opacity: 0 }, 'quadOut')
      .call(() => node.destroy())
      .start()
  }

  set arrowsShow(shown: boolean) {
    this.arrows.active = shown
  }

  /**
   * The icon beside the name stays.
   */
  set nameShow(shown: boolean) {
    this.label.node.active = shown
  }

  set prevLblShow(shown: boolean) {
    this.prevLbl.node.active = shown
  }

  set curLblColor(color: string) {
    Tool.changeColor(this.curLbl, color)
  }
}
