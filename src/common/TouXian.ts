import { Component, Label } from '#engine'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { showRank } from './rankTitle.ts'

const NAME_SIZE = 24
const TAG_SCALE = 0.8
/** No tag is wide enough for more letters than these. */
const MAX_LETTERS = 40

/** A player's rank title and his name. See `NameTag` in the kit. */
export class TouXian extends Component {
  /** A name that would make the whole wider than this is cut short; 0 for any width. */
  maxWidth = 0

  readonly #tag = this.need('tag')
  readonly #name = this.need('userName', Label)
  #fullName = ''

  /** Shows either, or both; `grey` is for titles that count no more. */
  updateView(title: Num | null | undefined, name: string | null = null, grey = false): void {
    this.#tag.active = num(title ?? 0) > 0
    if (title && this.#tag.active) {
      showRank(this.#tag, this.#tag.need('name'), title, grey)
      this.#tag.scale = TAG_SCALE
    }
    this.#name.node.active = name !== null
    if (name === null) return
    this.#name.size = NAME_SIZE
    this.userName = name
  }

  #showName(): void {
    this.#name.text = this.#fullName
    if (!this.maxWidth) return
    const letters = [...this.#fullName].slice(0, MAX_LETTERS)
    while (this.node.width > this.maxWidth && letters.pop()) this.#name.text = `${letters.join('')}…`
  }

  set tagScale(scale: number) {
    this.#tag.scale = scale
  }

  /** 0 lets it begin at its place, 1 end there. */
  set anchorX(anchor: number) {
    this.node.anchorX = anchor
  }

  set userName(name: string) {
    this.#fullName = name
    this.#showName()
  }

  set userNameFontSize(size: number) {
    this.#name.size = size
    this.#name.node.active = true
    if (this.maxWidth) this.#showName()
  }

  set userNameColor(color: string) {
    this.#name.node.color = color
  }
}
