/*
 * Runs the star-up animation as a chain in which each step is started by the end of the previous
 * one, through a tween callback, an animation listener or a timer. The nodes are looked up once in
 * the constructor, and play starts the chain. Skipping breaks whichever link is pending and sets
 * the final picture directly. Both ways finish in the same private method, which sets the flag
 * that the popup reads and calls its callback.
 */
import { Layout, type Node, type Point, Skeleton, stopTweens, tween } from '#engine'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { chime, HeroEffect, playEffect } from './effects.ts'
import { bigFigurePlace, bigFigureScale, type Role, showLargeStars } from './heroLooks.ts'

/** The bar has so many places; further stars begin again at the first, in another colour. */
const SLOTS = 6
/** Seconds of each short move. */
const MOVE_SECONDS = 0.1
const FIGURE = { x: -245, y: -40 }
const TITLE = { first: { x: 0, y: 198 }, played: { x: 319, y: 173 }, skipped: { x: 334, y: 173 } }
const BAR_WIDTH = 368
const NAME_PLATE = { from: { width: 55, height: 75 }, width: 120, height: 275, seconds: 0.3 }
const PANEL = { height: 550, seconds: 0.5, rows: 3, flashOffset: { x: -100, y: -112 } }
const LAST_PAUSE = 1

/** The show of the star-up popup: figure, banner, stars, the new star, then name and values. It can be skipped at any step. */
export class StarUpSequence {
  hasEnded = false
  readonly #figure: Node
  readonly #title: Node
  readonly #banner: Skeleton
  readonly #barGround: Node
  readonly #bar: Node
  readonly #flash: Skeleton
  readonly #namePlate: Node
  readonly #panel: Node
  readonly #role: Role
  readonly #stars: number
  readonly #ended: () => void
  /**
   * Handles of the timers started so far, kept so that a skip can cancel those still waiting.
   */
  readonly #timers: number[] = []

  constructor(popup: Node, role: Role, stars: number, ended: () => void) {
    this.#figure = popup.need('img')
    this.#title = popup.need('title')
    this.#banner = this.#title.need('JSSX_ChengGongZi', Skeleton)
    this.#barGround = this.#title.need('starbg')
    this.#bar = this.#title.need('stars')
    this.#flash = this.#title.need('JSSX_XingXing', Skeleton)
    this.#namePlate = popup.need('names')
    this.#panel = popup.need('atts')
    this.#role = role
    this.#stars = stars
    this.#ended = ended
  }

  /**
   * Where the figure rests once it has made room for the panel: a hero's own offset of 10, 20
   * gives -235, -20.
   */
  get #figureAside(): Point {
    const { x, y } = bigFigurePlace(this.#role)
    return { x: FIGURE.x + x, y: FIGURE.y + y }
  }

  #after(seconds: number, step: () => void): void {
    // The node is checked when the timer fires, because the popup may have been destroyed by then.
    this.#timers.push(TickerMgr.setTimeout(seconds, () => this.#figure.valid && step()))
  }

  play(): void {
    // Up to six stars, the full number is laid out and the new one stays transparent for now.
    // Beyond six, the new star recolours a filled place, so the bar must first show the state
    // before it: for 8 stars it is drawn with 7.
    showLargeStars(this.#bar, this.#stars > SLOTS ? this.#stars - 1 : this.#stars)
    this.#figure.place(0, this.#figureAside.y)
    tween(this.#figure)
      .to(MOVE_SECONDS, { scale: bigFigureScale(this.#role), x: 0 })
      .call(() => this.#showBanner())
      .start()
  }

  #showBanner(): void {
    this.#title.active = true
    this.#title.place(TITLE.first.x, TITLE.first.y)
    this.#banner.setAnimation(0, 'animation', false)
    this.#banner.setCompleteListener(() => this.#showOldStars())
  }

  #showOldStars(): void {
    this.#barGround.active = true
    this.#barGround.width = 0
    tween(this.#barGround).to(MOVE_SECONDS, { width: BAR_WIDTH }).start()
    this.#bar.active = true
    for (const [n, slot] of this.#bar.children.entries()) {
      slot.opacity = 0
      // Old stars fade in one after another; with 4 stars, places 0 to 2 start at 0.2, 0.3 and 0.4
      // seconds, and place 3 stays transparent until the flash is over.
      if (n < this.#stars - 1)
        tween(slot)
          .delay(MOVE_SECONDS * (n + 2))
          .to(MOVE_SECONDS, { opacity: 255 })
          .start()
    }
    this.#after(MOVE_SECONDS * (1 + (this.#stars % (SLOTS + 1))), () => this.#flashNewStar())
  }

  #flashNewStar(): void {
    const bar = this.#bar
    // The remainder wraps around the bar: star 4 lands on place 3, star 7 on place 0 again.
    const slot = bar.children[(this.#stars - 1) % SLOTS]!
    // The layout is brought up to date first, since the slot's position is read right after it.
    bar.need('', Layout).layoutNow()
    this.#flash.node.place(bar.x + slot.x * bar.scaleX, bar.y + slot.y)
    this.#flash.node.active = true
    this.#flash.setAnimation(0, this.#stars > SLOTS ? '3' : '1', false)
    this.#flash.setCompleteListener(() => this.#stepAside())
  }

  #showAllStars(): void {
    this.#flash.node.active = false
    this.#bar.active = true
    for (const slot of this.#bar.children) {
      // A fade still running would go on changing the opacity set next.
      stopTweens(slot)
      slot.opacity = 255
    }
    showLargeStars(this.#bar, this.#stars)
  }

  #stepAside(): void {
    this.#showAllStars()
    tween(this.#figure).to(MOVE_SECONDS, this.#figureAside).start()
    tween(this.#title)
      .to(MOVE_SECONDS, TITLE.played)
      .call(() => this.#unfold())
      .start()
  }

  #unfold(): void {
    const { from, width, height, seconds } = NAME_PLATE
    const panel = this.#panel
    this.#namePlate.active = true
    this.#namePlate.resize(from.width, from.height)
    // The plate grows to full height first and only then widens, 0.3 seconds each.
    tween(this.#namePlate).to(seconds, { height }).to(seconds, { width }).start()
    panel.active = true
    panel.height = 0
    tween(panel).to(PANEL.seconds, { height: PANEL.height }).start()
    chime(PANEL.rows)
    for (let row = 1; row <= PANEL.rows; row++) {
      const { x, y } = panel.need(`atts/jian${row}`)
      const place = { x: x + PANEL.flashOffset.x, y: y + PANEL.flashOffset.y }
      // The rows flash after 0.2, 0.3 and 0.4 seconds, while the panel is still unfolding.
      this.#after(MOVE_SECONDS * (row + 1), () => playEffect(HeroEffect.NEW_VALUE, panel, place))
    }
    // One second leaves room for the longest move above, the name plate with 0.6 seconds.
    this.#after(LAST_PAUSE, () => this.#end())
  }

  skip(): void {
    // Timers go first and tweens next, so that no pending step can start a later one over the
    // final picture.
    for (const timer of this.#timers) TickerMgr.clearTimeout(timer)
    for (const part of [this.#figure, this.#title, this.#barGround, this.#namePlate, this.#panel]) {
      stopTweens(part)
      // The skip may come before some of these parts have been shown at all.
      part.active = true
    }
    // The listener is removed before the banner is played again, or its end would bring back the
    // step with the old stars.
    this.#banner.setCompleteListener()
    this.#banner.setAnimation(0, 'animation', false)
    this.#banner.showLastFrame()
    this.#showAllStars()
    this.#figure.scale = bigFigureScale(this.#role)
    this.#figure.place(this.#figureAside.x, this.#figureAside.y)
    this.#title.place(TITLE.skipped.x, TITLE.skipped.y)
    this.#barGround.width = BAR_WIDTH
    this.#namePlate.resize(NAME_PLATE.width, NAME_PLATE.height)
    this.#panel.height = PANEL.height
    this.#end()
  }

  #end(): void {
    this.hasEnded = true
    this.#ended()
  }
}
