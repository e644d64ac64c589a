/*
 * Plays a narrated story step as two tweens, one after the other, which a tap can cut short. The
 * natural end and the tap both go through finish, so the final state is set in one place.
 */
import type { DramaplotRow } from '#db/DramaplotDB.ts'
import { Component, Label, Sprite, stopTweens, tween } from '#engine'
import { withPlayerName } from './Dialogue.ts'

const PICTURE_SECONDS = 1.5
const WORDS = { seconds: 1, fromY: -360, toY: -285 }

/** A picture fades in, then the words below it rise. */
export class Narrator extends Component {
  private readonly picture = this.need('img')
  private readonly box = this.need('talk')
  private isComplete = false

  show({ Background, Content: [words] }: DramaplotRow): void {
    const { picture, box } = this
    // Stops whatever an earlier step is still playing. The flag has to be cleared after this call,
    // because finish sets it.
    this.finish()
    this.isComplete = false
    this.node.active = true
    picture.need('', Sprite).src = `others/${Background}`
    box.need('label', Label).text = withPlayerName(words)
    picture.opacity = box.opacity = 0
    box.y = WORDS.fromY
    tween(picture).to(PICTURE_SECONDS, { opacity: 255 }).start()
    // The words start at 1.5 seconds, when the picture is fully there, and stand still at 2.5.
    tween(box)
      .delay(PICTURE_SECONDS)
      .to(WORDS.seconds, { y: WORDS.toY, opacity: 255 })
      .call(() => this.finish())
      .start()
  }

  /** Jumps to the end; false if it was there already. */
  finish(): boolean {
    if (this.isComplete) return false
    this.isComplete = true
    for (const node of [this.picture, this.box]) {
      stopTweens(node)
      node.opacity = 255
    }
    this.box.y = WORDS.toY
    return true
  }
}
