import { Drawing } from './drawing.ts'
import type { Align } from './lettering.ts'
import { copy, copyFields } from './own.ts'
import { breakLines, type TextStyle } from './text.ts'

declare module './node.ts' {
  interface NodeEvents {
    editbegan: [box: EditBox]
    /** The player changed the text. */
    edited: [box: EditBox]
    /** The return key. */
    editreturn: [box: EditBox]
    editend: [box: EditBox]
  }
}

/** Which keys a phone offers. */
export type Keyboard = 'text' | 'number' | 'phone'

/**
 * The real input field, which the renderer lays over a box. It answers with `type`, `enter` and `blur`; without a screen
 * tests call these.
 */
export const editor = {
  begin(_: EditBox): void {},
  /** The text of the box that is edited is another now. */
  change(_: EditBox): void {},
  end(_: EditBox): void {},
}

let current: EditBox | undefined

/** A text that the player writes; its colour is the node's. */
export class EditBox extends Drawing {
  #text = ''
  #placeholder = ''
  #placeholderColor = '#8d8a80'
  #size = 22
  #font = ''
  #align: Align = 'left'
  #multiline = false
  #password = false
  /** Counted in UTF-16 units, as the server does; 0 for any length. */
  maxLength = 0
  keyboard: Keyboard = 'text'

  get text(): string {
    return this.#text
  }

  set text(text: string | number) {
    const next = String(text ?? '')
    if (next === this.#text) return
    this.#text = next
    this.redraw()
    if (this.editing) editor.change(this)
  }

  /** Shows while there is no text. */
  get placeholder(): string {
    return this.#placeholder
  }

  set placeholder(text: string) {
    this.#placeholder = text
    this.redraw()
  }

  get placeholderColor(): string {
    return this.#placeholderColor
  }

  set placeholderColor(color: string) {
    this.#placeholderColor = color
    this.redraw()
  }

  /** Font size in design units. */
  get size(): number {
    return this.#size
  }

  set size(size: number) {
    this.#size = size
    this.redraw()
  }

  get font(): string {
    return this.#font
  }

  set font(family: string) {
    this.#font = family
    this.redraw()
  }

  get align(): Align {
    return this.#align
  }

  set align(align: Align) {
    this.#align = align
    this.redraw()
  }

  /** Several lines, from the top; a single one stands in the middle of the height. */
  get multiline(): boolean {
    return this.#multiline
  }

  set multiline(multiline: boolean) {
    this.#multiline = multiline
    this.redraw()
  }

  get password(): boolean {
    return this.#password
  }

  set password(password: boolean) {
    this.#password = password
    this.redraw()
  }

  get style(): TextStyle {
    return { font: this.#font, size: this.#size, bold: false }
  }

  /** What shows, the placeholder too (see its colour); what is beyond the box is cut off. */
  get lines(): readonly string[] {
    const text = this.#password ? '●'.repeat(this.#text.length) : this.#text
    const shown = text || this.#placeholder
    return this.#multiline ? breakLines(shown, this.node.width, this.style) : [shown]
  }

  /** While it is edited the real input field shows the text. */
  get editing(): boolean {
    return current === this
  }

  focus(): void {
    if (this.editing || !this.enabled) return
    current?.blur()
    current = this
    this.redraw()
    editor.begin(this)
    this.node.emit('editbegan', this)
  }

  /** The player's text, in place of the one before. Outside an edit it is a whole edit, from its beginning to its end. */
  type(text: string): void {
    const alone = !this.editing
    this.focus()
    const next = this.#cut(text)
    if (this.editing && next !== this.#text) {
      this.text = next
      this.node.emit('edited', this)
    }
    if (alone) this.blur()
  }

  #cut(text: string): string {
    const kept = this.#multiline ? text : text.replace(/[\r\n]+/g, '')
    if (!this.maxLength || kept.length <= this.maxLength) return kept
    // half of a character is no character
    return kept.slice(0, this.maxLength).replace(/[\ud800-\udbff]$/, '')
  }

  /** The return key; it ends the edit of a single line. */
  enter(): void {
    this.node.emit('editreturn', this)
    if (!this.#multiline) this.blur()
  }

  blur(): void {
    if (!this.editing) return
    current = undefined
    this.redraw()
    editor.end(this)
    this.node.emit('editend', this)
  }

  override onEnable(): void {
    this.node.on('touchend', this.focus, this)
  }

  override onDisable(): void {
    this.node.off('touchend', this.focus, this)
    this.blur()
  }

  override [copy](from: this): void {
    copyFields<EditBox>(this, from, ['text', 'placeholder', 'placeholderColor', 'size', 'font', 'align', 'multiline'])
    copyFields<EditBox>(this, from, ['password', 'maxLength', 'keyboard'])
  }
}
