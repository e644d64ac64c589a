import { Component, Layout, type Node, ScrollView, type TouchInfo } from '#engine'
import { MsgMgr } from '../manager/MsgMgr.ts'

declare module '#types' {
  interface Events {
    /** The labyrinth's difficulty with this index came to rest in front. */
    CHAOSLABYRINTHSCROLLENDED: [index: number]
  }
}

/** Drags that are shorter than this choose nothing. */
const MIN_DRAG_DISTANCE = 50
/** Heights on the screen between which an entry counts as chosen. */
const BAND = [320, 380] as const

/**
 * Bends the column of a scroll view onto an arc and tells which entry comes to rest in its middle. The node carries the
 * scroll view; the content has a layout.
 */
export class CircularScrollView extends Component {
  /** A positive one bends the column to the right, a negative one to the left. */
  radius = 200
  readonly #scroll = this.need('', ScrollView)
  #ready = false
  /** Height at which the first drag since the last rest began, and where the finger was last. */
  #from: number | undefined
  #to = 0

  override start(): void {
    const { node } = this
    node.on('scrolling', this.#bend, this)
    node.on('scrollend', this.#rest, this)
    node.on('touchmove', this.#drag, this, { capture: true })
    // unseen until the layout has put everything in its place
    const { opacity } = node
    node.opacity = 0
    this.scheduleOnce(() => {
      node.opacity = opacity
      this.#begin()
    }, 0.2)
  }

  /** Makes room so that the first and the last entry can come to the middle too. */
  #begin(): void {
    const { content } = this.#scroll
    const [first] = content.children
    const layout = content.get(Layout)
    if (first && layout) {
      const room = this.#height(first)
      layout.paddingTop = room
      layout.paddingBottom = room
      layout.layoutNow()
    }
    this.#ready = true
    this.#bend()
  }

  /** Of an entry above the middle of the circle, which is this node's anchor. */
  #height(entry: Node): number {
    return this.node.toLocal(entry.toWorld()).y
  }

  #bend(): void {
    if (!this.#ready) return
    const { content } = this.#scroll
    for (const entry of content.children) {
      const y = this.#height(entry)
      const x = Math.sign(this.radius) * Math.sqrt(Math.abs(this.radius ** 2 - y ** 2))
      entry.x = content.toLocal(this.node.toWorld(x, y)).x
    }
  }

  #drag(touch: TouchInfo): void {
    this.#from ??= touch.startY
    this.#to = touch.y
  }

  #rest(): void {
    const from = this.#from
    this.#from = undefined
    if (from === undefined || Math.abs(this.#to - from) <= MIN_DRAG_DISTANCE) return
    this.#scroll.content.children.forEach((entry, index) => {
      const { y } = entry.toWorld()
      if (y > BAND[0] && y < BAND[1]) MsgMgr.emit('CHAOSLABYRINTHSCROLLENDED', index)
    })
  }

  /** Scrolls an entry to the middle. */
  moveTo(index: number, animate = true): void {
    const last = this.#scroll.content.children.length - 1
    if (last > 0) this.#scroll.scrollToShare({ y: 1 - index / last }, animate ? 0.5 : 0.1)
  }
}
