import { Component } from './component.ts'
import { copy, copyFields, own } from './own.ts'

type Pin = number | undefined

/** Pins its node to edges or the middle of the parent, and follows when one of the two changes its size. */
export class Widget extends Component {
  #left: Pin
  #right: Pin
  #top: Pin
  #bottom: Pin
  #centerX: Pin
  #centerY: Pin

  constructor() {
    super()
    this.node[own].pin = () => this.align()
  }

  align(): void {
    const { node } = this
    const outer = this.enabled && node.parent?.box
    if (!outer) return
    const x = fit(outer.x, outer.width, node.width * Math.abs(node.scaleX), this.#left, this.#right, this.#centerX)
    const y = fit(outer.y, outer.height, node.height * Math.abs(node.scaleY), this.#bottom, this.#top, this.#centerY)
    if (x?.stretched || y?.stretched) {
      const width = x?.stretched && node.scaleX ? x.size / Math.abs(node.scaleX) : node.width
      node.resize(width, y?.stretched && node.scaleY ? y.size / Math.abs(node.scaleY) : node.height)
    }
    // a mirrored node has its anchor on the other side
    const anchorX = node.scaleX < 0 ? 1 - node.anchorX : node.anchorX
    const anchorY = node.scaleY < 0 ? 1 - node.anchorY : node.anchorY
    node.place(x ? x.from + x.size * anchorX : node.x, y ? y.from + y.size * anchorY : node.y)
  }

  override onEnable(): void {
    this.align()
  }

  /** Distance from the parent's left edge. With both sides given, the node stretches between them. */
  get left(): Pin {
    return this.#left
  }

  set left(distance: Pin) {
    this.#left = distance
    this.align()
  }

  get right(): Pin {
    return this.#right
  }

  set right(distance: Pin) {
    this.#right = distance
    this.align()
  }

  get top(): Pin {
    return this.#top
  }

  set top(distance: Pin) {
    this.#top = distance
    this.align()
  }

  get bottom(): Pin {
    return this.#bottom
  }

  set bottom(distance: Pin) {
    this.#bottom = distance
    this.align()
  }

  /** Distance from middle to middle, to the right. */
  get centerX(): Pin {
    return this.#centerX
  }

  set centerX(distance: Pin) {
    this.#centerX = distance
    this.align()
  }

  /** Distance from middle to middle, upwards. */
  get centerY(): Pin {
    return this.#centerY
  }

  set centerY(distance: Pin) {
    this.#centerY = distance
    this.align()
  }

  override [copy](from: this): void {
    copyFields<Widget>(this, from, ['left', 'right', 'top', 'bottom', 'centerX', 'centerY'])
  }
}

interface Fit {
  readonly from: number
  readonly size: number
  readonly stretched: boolean
}

/** Place and size on one axis, from its lower end; `undefined` where nothing is pinned. */
function fit(from: number, room: number, size: number, low: Pin, high: Pin, middle: Pin): Fit | undefined {
  if (low !== undefined && high !== undefined)
    return { from: from + low, size: Math.max(0, room - low - high), stretched: true }
  if (low !== undefined) return { from: from + low, size, stretched: false }
  if (high !== undefined) return { from: from + room - high - size, size, stretched: false }
  if (middle !== undefined) return { from: from + (room - size) / 2 + middle, size, stretched: false }
  return undefined
}
