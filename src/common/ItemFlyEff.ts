import { clone, Node, type Point, type Sprite, tween } from '#engine'

/** Seconds in which the copies hang in the air before they fly off. */
const HOVER_SECONDS = 0.1
/** How far a flight bends aside, after so much of its way. */
const BEND = 150
const BEND_AT = 0.15

/** Bursts copies of a picture around a point and lets them fly into a target, as points that go into a counter. */
export class ItemFlyEff extends Node {
  itemcount = 25
  minRadius = 15
  maxRadius = 150
  /** Units a second. */
  speed = 1000
  isplay = false
  readonly sprite: Sprite
  readonly #end: Point
  readonly #done: (() => void) | undefined

  /** `end` is a place in the world. */
  static create(sprite: Sprite, parent: Node, end: Point, done?: () => void): ItemFlyEff {
    return new ItemFlyEff(sprite, parent, end, done)
  }

  constructor(sprite: Sprite, parent: Node, end: Point, done?: () => void) {
    super('ItemFlyEff')
    this.sprite = sprite
    this.#done = done
    parent.add(this)
    this.#end = this.toLocal(end)
  }

  /** Starts a burst, unless one is on its way. */
  play(): void {
    if (this.isplay) return
    this.isplay = true
    const times = Array.from({ length: this.itemcount }, (_, i) => this.#launch(i))
    tween<Node>(this)
      .delay(Math.max(...times) + 0.01)
      .call(() => {
        this.isplay = false
        this.#done?.()
      })
      .start()
  }

  /** Takes the copies away. Whoever waits for the end still hears of it in its time. */
  stop(): void {
    this.isplay = false
    this.clear()
  }

  /** Sends the copy off into its sector of the circle; answers how long it takes to the target. */
  #launch(i: number): number {
    const radius = this.minRadius + Math.random() * (this.maxRadius - this.minRadius)
    const turn = ((i + Math.random()) / this.itemcount) * 2 * Math.PI
    const from = { x: radius * Math.sin(turn), y: radius * Math.cos(turn) }
    const end = this.#end
    const burst = radius / this.speed
    const flight = Math.hypot(end.x - from.x, end.y - from.y) / this.speed
    const copy = this.add(clone(this.sprite.node))
    // The picture may be a hidden pattern.
    copy.active = true
    copy.place(0, 0)
    tween(copy)
      .to(burst, from)
      .delay(HOVER_SECONDS)
      .curve(flight, from, bend(from, end), end)
      .call(() => copy.destroy())
      .start()
    return burst + HOVER_SECONDS + flight
  }
}

/** Draws a flight away from the straight line between start and target, to the side on which it begins. */
function bend(from: Point, end: Point): Point {
  const way = { x: end.x - from.x, y: end.y - from.y }
  const length = Math.hypot(way.x, way.y) || 1
  const side = end.x === 0 ? from.x : (end.y / end.x) * from.y - from.x
  const aside = ((side < 0 ? -BEND : BEND) * (Math.sign(way.y) || 1)) / length
  return { x: from.x + way.x * BEND_AT + way.y * aside, y: from.y + way.y * BEND_AT - way.x * aside }
}
