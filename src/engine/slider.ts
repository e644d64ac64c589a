import { Component } from './component.ts'
import { inRect } from './geometry.ts'
import type { Node } from './node.ts'
import { copy, copyFields } from './own.ts'
import type { TouchInfo } from './touch.ts'

declare module './node.ts' {
  interface NodeEvents {
    /** Each comes when handle and fill have moved already. */
    slidebegan: [slider: Slider]
    slide: [slider: Slider]
    /** The finger has gone: `dragging` is false. */
    slideend: [slider: Slider]
  }
}

/** A share from 0 to 1 that the player sets by a handle, from left to right over the node's width. */
export class Slider extends Component {
  /** Path of the node that moves with the share. Without one the slider can't be dragged. */
  handle = 'handle'
  /** Path of the node whose width shows the share. */
  fill = 'bar'
  #progress = 0
  #touch: TouchInfo | undefined
  /** From the handle's place to where it was taken. */
  #grip = 0
  #listening: Node | undefined

  get progress(): number {
    return this.#progress
  }

  set progress(progress: number) {
    this.#progress = Math.max(0, Math.min(1, progress || 0))
    this.#show()
  }

  get dragging(): boolean {
    return this.#touch !== undefined
  }

  #show(): void {
    const { x, width } = this.node.box
    const handle = this.find(this.handle)
    const fill = this.find(this.fill)
    if (handle) handle.x = x + width * this.#progress
    if (fill) fill.width = width * this.#progress
  }

  override onEnable(): void {
    const { node } = this
    this.#show()
    node.on('size', this.#show, this)
    node.on('touchstart', this.#start, this)
    node.on('touchmove', this.#move, this)
    node.on('touchend', this.#end, this)
    node.on('touchcancel', this.#end, this)
    // a handle stands out of the slider's box and must be found there too
    this.#listening = this.find(this.handle)
    this.#listening?.on('touchstart', this.#found, this)
  }

  override onDisable(): void {
    const { node } = this
    node.off('size', this.#show, this)
    node.off('touchstart', this.#start, this)
    node.off('touchmove', this.#move, this)
    node.off('touchend', this.#end, this)
    node.off('touchcancel', this.#end, this)
    this.#listening?.off('touchstart', this.#found, this)
    this.#touch = undefined
  }

  #found(): void {}

  #start(touch: TouchInfo): void {
    const handle = this.find(this.handle)
    if (!handle || this.#touch) return
    touch.stop()
    this.#touch = touch
    const { x, y } = this.node.toLocal(touch)
    this.#grip = inRect(handle.bounds, x, y) ? x - handle.x : 0
    this.#follow(touch)
    this.node.emit('slidebegan', this)
  }

  #move(touch: TouchInfo): void {
    if (touch !== this.#touch) return
    this.#follow(touch)
    this.node.emit('slide', this)
  }

  #end(touch: TouchInfo): void {
    if (touch !== this.#touch) return
    touch.stop()
    this.#touch = undefined
    this.node.emit('slideend', this)
  }

  #follow(touch: TouchInfo): void {
    const { x, width } = this.node.box
    if (width) this.progress = (this.node.toLocal(touch).x - this.#grip - x) / width
  }

  override [copy](from: this): void {
    copyFields<Slider>(this, from, ['handle', 'fill', 'progress'])
  }
}
