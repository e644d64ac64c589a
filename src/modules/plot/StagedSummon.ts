/*
 * Stages a summon in two phases: a start panel that waits for a touch, then a white cover that
 * fades away, returns and fades again to uncover the hero. The caller's callback runs when the
 * sequence is over.
 */
import { Component, Label, Sprite, stopTweens, tween } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'

const SUMMONED_HERO = 1016
const FADE_SECONDS = 0.5
const HOLD_SECONDS = 1

/** The story's own summon, which always brings the same hero. */
export class StagedSummon extends Component {
  private readonly cover = this.need('show/white')
  private ended = (): void => {}

  override onLoad(): void {
    this.need('start/btn').on('touchend', this.reveal, this)
  }

  show(ended: () => void): void {
    this.ended = ended
    stopTweens(this.cover)
    this.node.active = this.need('start').active = true
    this.need('show').active = false
  }

  /**
   * Switching the panel off midway also drops the pending callback, so an abandoned summon can't
   * end a later step.
   */
  override onDisable(): void {
    stopTweens(this.cover)
  }

  private reveal(): void {
    this.need('start').active = false
    this.need('show').active = true
    this.showHero(undefined)
    this.cover.opacity = 255
    // The hero is filled in at 2 seconds, while the cover is fully white, so the change is not
    // seen. The callback follows at 3.5 seconds.
    tween(this.cover)
      .to(FADE_SECONDS, { opacity: 0 })
      .delay(HOLD_SECONDS)
      .to(FADE_SECONDS, { opacity: 255 })
      .call(() => this.showHero(DBMgr.row('RoleDB', SUMMONED_HERO)))
      .to(FADE_SECONDS, { opacity: 0 })
      .delay(HOLD_SECONDS)
      .call(() => this.ended())
      .start()
  }

  private showHero(hero: { alias: string; drawing: string } | undefined): void {
    this.need('show/label', Label).text = hero?.alias ?? ''
    this.need('show/hero', Sprite).src = hero ? `roleBig/${hero.drawing}` : ''
  }
}
