import { Label, ScrollView, stopTweens, tween } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'

/** Seconds that the texts get to be laid out. */
const LAYOUT_DELAY = 0.1
/** Nearer to the end than this counts as being there. */
const END_TOLERANCE = 1

/** A hero's story. An arrow blinks while there is more below. */
export class HeroBiography extends UIBase {
  private readonly scroll = this.need('scrollView', ScrollView)
  private readonly arrow = this.need('dk_yxxq_xiaojiantou')

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('HEROBIOGRAPHY', this.showStory)
    this.tap('blackBg', this.hide)
    this.scroll.node.on('scrolling', this.updateArrow, this)
  }

  private showStory(hero: Num): boolean {
    const story = DBMgr.row('BiographyDB', hero)
    if (!story) return false
    this.scroll.content.need('desc1', Label).text = story.allusion
    this.scroll.content.need('desc2', Label).text = story.biography
    this.scheduleOnce(() => this.updateArrow(), LAYOUT_DELAY)
    return true
  }

  private updateArrow(): void {
    const { arrow, scroll } = this
    const hasMore = scroll.maxOffset.y > 0 && scroll.offset.y < scroll.maxOffset.y - END_TOLERANCE
    if (hasMore === arrow.active) return
    stopTweens(arrow)
    arrow.active = hasMore
    arrow.opacity = 255
    if (!hasMore) return
    tween(arrow)
      .repeat(blink => blink.to(0.4, { opacity: 0 }).to(0.4, { opacity: 255 }).delay(0.2))
      .start()
  }
}
