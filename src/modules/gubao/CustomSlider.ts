import { type Node, Slider } from '#engine'

type Callback = (slider: CustomSlider) => void

/** A slider that calls back, and that code can't move from under the player's finger. */
export class CustomSlider extends Slider {
  #onStart: Callback | undefined
  #onMove: Callback | undefined
  #onEnd: Callback | undefined

  constructor() {
    super()
    this.node.on('slidebegan', () => this.#onStart?.(this))
    this.node.on('slide', () => this.#onMove?.(this))
    this.node.on('slideend', () => this.#onEnd?.(this))
  }

  /** The node whose width shows the share. */
  get nodeProgress(): Node {
    return this.need(this.fill)
  }

  handleDragStart(callback: Callback): void {
    this.#onStart = callback
  }

  handleDragMove(callback: Callback): void {
    this.#onMove = callback
  }

  /** The drag is over when this is called, so it may set the progress. */
  handleDragEnd(callback: Callback): void {
    this.#onEnd = callback
  }

  setProgress(progress: number): void {
    if (!this.dragging) this.progress = progress
  }
}
