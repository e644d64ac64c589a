import { Component } from './component.ts'
import { Change, change } from './own.ts'

/** A look that the renderer gives to a node and what is in it, and how strong it is: 0 shows everything as it is. */
export interface Effect {
  readonly kind: 'blur' | 'dissolve' | 'glow' | 'oldPhoto' | 'saturation'
  readonly amount: number
}

/** A component that shows something in its node's box. A node carries one of them. */
export class Drawing extends Component {
  #effect: Effect | undefined

  get effect(): Effect | undefined {
    return this.#effect
  }

  set effect(effect: Effect | undefined) {
    this.#effect = effect
    this.redraw()
  }

  override get enabled(): boolean {
    return super.enabled
  }

  /** Switched off, it shows nothing. */
  override set enabled(enabled: boolean) {
    super.enabled = enabled
    this.redraw()
  }

  /** What it shows changed: the renderer looks at it before the next frame. */
  protected redraw(): void {
    change(this.node, Change.content)
  }
}
