import { stopTweens, tween } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Layer } from '#koru/ui/window.ts'
import { Dialogue } from './Dialogue.ts'

const FADE_SECONDS = 0.3

/** Base of the windows that tell a story: they fade out before they close. */
export class StoryWindow extends UIBase {
  protected override layer = Layer.MAIN
  protected override undisturbed = true
  protected readonly dialogue = this.need('talk', Dialogue)
  private isFading = false

  /** Also calls off a fade that has begun. */
  protected showOpaque(): void {
    if (this.isFading) stopTweens(this.node)
    this.isFading = false
    this.node.opacity = 255
    this.show()
  }

  override hide(): void {
    if (this.isFading) return
    this.isFading = true
    this.dialogue.stopTyping()
    tween(this.node)
      .to(FADE_SECONDS, { opacity: 0 })
      .call(() => this.close())
      .start()
  }

  protected close(): void {
    super.hide()
  }
}
