import { Component } from './component.ts'
import type { Node } from './node.ts'
import { copy } from './own.ts'
import { Sprite } from './sprite.ts'

/** By cutting the picture off, by the bar's width or by its horizontal scale. */
export type ProgressKind = 'fill' | 'width' | 'scale'

/** A bar that shows a share: the node's child of this name or, without one, its own picture. */
export class ProgressBar extends Component {
  #progress = 1
  #kind: ProgressKind | undefined
  #bar = 'bar'
  /** Width of the full bar, known once it was needed. */
  #length: number | undefined

  /** From 0 to 1; less shows empty, more shows full. */
  get progress(): number {
    return this.#progress
  }

  set progress(progress: number) {
    this.#progress = progress || 0
    this.#show(this.#progress)
  }

  /** Without a choice, a bar with fixed rims changes its width and any other one is cut. */
  get kind(): ProgressKind {
    return this.#kind ?? (this.#target.get(Sprite)?.mode === 'sliced' ? 'width' : 'fill')
  }

  set kind(kind: ProgressKind) {
    this.#show(1)
    this.#kind = kind
    this.#show(this.#progress)
  }

  /** Path of the bar. */
  get bar(): string {
    return this.#bar
  }

  set bar(path: string) {
    this.#show(1)
    this.#bar = path
    this.#length = undefined
    this.#show(this.#progress)
  }

  /** Width of the full bar. */
  get length(): number {
    this.#length ??= this.#target.width
    return this.#length
  }

  set length(length: number) {
    this.#length = length
    this.#show(this.#progress)
  }

  get #target(): Node {
    return this.find(this.#bar) ?? this.node
  }

  #show(progress: number): void {
    const share = Math.max(0, Math.min(1, progress))
    const bar = this.#target
    const { kind } = this
    if (kind === 'width') bar.width = this.length * share
    else if (kind === 'scale') bar.scaleX = share
    else {
      const sprite = bar.get(Sprite)
      if (!sprite) return
      if (sprite.mode === 'simple') sprite.mode = 'horizontal'
      sprite.fill = share
    }
  }

  override [copy](from: this): void {
    this.#bar = from.#bar
    this.#kind = from.#kind
    this.#length = from.#length
    this.#progress = from.#progress
    this.#show(this.#progress)
  }
}
