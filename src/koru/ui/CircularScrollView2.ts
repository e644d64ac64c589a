import { Component, marks, type Node, stopTweens, type TouchInfo, tween } from '#engine'
import { MsgMgr } from '../manager/MsgMgr.ts'

declare module '#types' {
  interface Events {
    /** The wheel of titles came to rest on the entry with this index. */
    TIANDAOTASKSCROLLENDED: [index: number]
  }
}

declare module '../../engine/marks.ts' {
  interface Marks {
    /** Of an entry on a wheel: its place in the list and its angle, in radians from the right-most point. */
    index?: number
    radian?: number
  }
}

/** Degrees between two entries. */
const STEP = 30
/** Way of a finger that turns the wheel by one radian. */
const DRAG = 300
/** The wheel's middle lies above the node's. */
const LIFT = 6

const radians = (degrees: number): number => (degrees * Math.PI) / 180

/**
 * A wheel that fingers turn up and down. The window gives it its entries, marks each with `index` and `radian`, and
 * answers the event at the end of a drag with `moveToIndex`.
 */
export class CircularScrollView2 extends Component {
  radius = 261
  /** The entries, in the order of their indices. */
  target: readonly Node[] = []
  /** The window's records of the entries. */
  dtArr: readonly unknown[] = []
  /** The entry in front. */
  index = 0
  /** Indices of the entries that are shown. */
  indexArr: readonly number[] = []
  /** The wheel turns by itself: fingers have to wait. */
  isAction = false
  /** The index for which `indexArr` was made. */
  #shown: number | undefined

  override onEnable(): void {
    const { node } = this
    node.on('touchmove', this.#drag, this)
    node.on('touchend', this.#release, this)
    node.on('touchcancel', this.#release, this)
  }

  override onDisable(): void {
    const { node } = this
    node.off('touchmove', this.#drag, this)
    node.off('touchend', this.#release, this)
    node.off('touchcancel', this.#release, this)
  }

  /** Turns one entry by an angle in radians. */
  updateCircleMotion(angle: number, entry: Node): void {
    const { radian = 0 } = marks(entry)
    this.#put(entry, radian + angle)
  }

  #put(entry: Node, radian: number): void {
    const mark = marks(entry)
    mark.radian = radian
    entry.place(this.radius * Math.cos(radian), this.radius * Math.sin(radian) + LIFT)
    entry.active = this.indexArr.includes(mark.index ?? 0)
  }

  /** Turns the wheel until an entry is in front. */
  moveToIndex(index: number): void {
    stopTweens(this)
    this.isAction = true
    const from = this.target.map(entry => marks(entry).radian ?? 0)
    const turn = (share: number) => {
      for (const [k, entry] of this.target.entries()) {
        const start = from[k] ?? 0
        if (entry.valid) this.#put(entry, start + (radians(STEP * (k - index)) - start) * share)
      }
    }
    tween(this)
      .custom(0.2, () => turn)
      .call(() => {
        this.isAction = false
      })
      .start()
  }

  #drag(touch: TouchInfo): void {
    if (this.isAction || this.index > this.dtArr.length) return
    for (const entry of this.target) this.updateCircleMotion(touch.dy / DRAG, entry)
  }

  #release(): void {
    if (this.isAction) return
    this.index = Math.max(0, Math.min(this.dtArr.length - 1, this.index))
    MsgMgr.emit('TIANDAOTASKSCROLLENDED', this.index)
  }

  override update(): void {
    const [first] = this.target
    if (!first) return
    this.index = Math.round((-(marks(first).radian ?? 0) * 180) / Math.PI / STEP) + 0
    if (this.index === this.#shown) return
    this.#shown = this.index
    const end = Math.max(9 + this.index, 0)
    this.indexArr = end < 12 ? range(0, end) : range(this.index - 3, this.index + 9)
    for (const entry of this.target) entry.active = this.indexArr.includes(marks(entry).index ?? 0)
  }
}

const range = (from: number, end: number) => Array.from({ length: end - from }, (_, i) => from + i)
