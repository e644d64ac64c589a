/*
 * Draws a light that sheds fading specks as it moves. Once `show` has run, a timer keeps dropping
 * pooled specks, and a tween shrinks each one before it goes back. When the light's lifetime ends,
 * the timer stops and specks still fading are returned early.
 */
import { Node, Sprite, tween } from '#engine'
import { Lifetime } from '#koru/ticker/Lifetime.ts'
import type { TimerId } from '#koru/ticker/TimeMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { returnSpeck, takeSpeck } from './trail.ts'

const TICK_MS = 1
const FADE_SECONDS = 0.2
const SPECK = { opacity: 200, z: 100 }

/** A light in the colour of a quality that draws a fading trail wherever it is moved. */
export class Energy extends Node {
  readonly #quality: number
  readonly #src: string
  readonly #specks = new Set<Node>()
  #timer: TimerId | undefined

  constructor(quality: number) {
    super(`EnergyEffect${quality}`)
    this.#quality = quality
    this.#src = `ui/game#feixing-${SceneModel.itemeffs[quality]}`
    this.add(new Node('light')).use(Sprite, { src: this.#src, additive: true })
    this.use(Lifetime).onEnd(() => {
      clearInterval(this.#timer)
      for (const speck of this.#specks) this.#retire(speck)
    })
  }

  show(): void {
    let { x, y } = this
    clearInterval(this.#timer)
    this.#timer = setInterval(() => {
      // The speck lands where the light stood a tick earlier, so the trail stays behind it.
      this.#leaveSpeck(x, y)
      x = this.x
      y = this.y
    }, TICK_MS)
  }

  #leaveSpeck(x: number, y: number): void {
    // Specks hang on the parent, so they stay put while the light moves on. Without a parent none
    // is taken.
    const speck = this.parent?.add(takeSpeck(this.#quality, this.#src, true))
    if (!speck) return
    Object.assign(speck, SPECK, { x, y })
    this.#specks.add(speck)
    tween(speck)
      .to(FADE_SECONDS, { scale: 0, opacity: 0 })
      .call(() => this.#retire(speck))
      .start()
  }

  #retire(speck: Node): void {
    this.#specks.delete(speck)
    returnSpeck(this.#quality, speck)
  }
}
