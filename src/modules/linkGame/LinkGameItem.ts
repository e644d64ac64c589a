/*
 * Shows one cell's tile, its selection and its removal. The node is used again when the board is
 * laid out anew, so showItem undoes whatever a removal left behind or still has running.
 */
import { Component, Skeleton, Sprite, stopTweens, tween } from '#engine'
import { playOnce } from '#utils/playOnce.ts'

const SHRINK = { seconds: 0.15, scale: 0.8 }

/** The tile of one cell. */
export class LinkGameItem extends Component {
  row = 0
  column = 0
  /** The type that it shows, 0 for none. */
  num = 0
  private readonly icon = this.need('icon', Sprite)
  private readonly burst = this.need('uiEft_lianlian_bao', Skeleton)

  showItem(row: number, column: number, x: number, y: number, type: number): void {
    this.row = row
    this.column = column
    this.num = type
    this.node.place(x, y)
    this.node.active = true
    // its last tile may still be bursting
    this.burst.setCompleteListener()
    this.burst.node.active = false
    // A shrink still running would make the new icon transparent at its end.
    stopTweens(this.icon.node)
    this.icon.node.scale = 1
    this.icon.node.opacity = 255
    this.icon.src = `ui/WorldExplore#icon_xiaoyouxi_${type}`
    this.seletced = false
  }

  set seletced(isSelected: boolean) {
    this.need('selected').active = isSelected
  }

  /**
   * The icon shrinks and vanishes after 0.15 seconds, but the node stays active until the burst
   * has ended, since the burst would disappear with it.
   */
  remove(): void {
    tween(this.icon.node)
      .to(SHRINK.seconds, { scale: SHRINK.scale })
      .call(icon => {
        icon.opacity = 0
      })
      .start()
    playOnce(this.burst, 'animation', () => {
      this.node.active = false
    })
  }
}
