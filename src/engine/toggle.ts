import { Button } from './button.ts'
import { Component } from './component.ts'
import { copy, copyFields } from './own.ts'

declare module './node.ts' {
  interface NodeEvents {
    /** The player switched it, or another one of its group in its place. */
    toggled: [toggle: Toggle]
  }
}

/** A switch. Those of one parent that name the same group take turns: one of them is on. */
export class Toggle extends Component {
  /** What it stands for, for the one who hears of it. */
  value = ''
  group = ''
  #on = false
  #mark = 'checkmark'

  get checked(): boolean {
    return this.#on
  }

  set checked(on: boolean) {
    this.#on = on
    this.#show()
    if (on) for (const other of this.#others()) other.checked = false
  }

  /** Path of the node below it that shows while it is on. */
  get mark(): string {
    return this.#mark
  }

  set mark(path: string) {
    this.#mark = path
    this.#show()
  }

  #show(): void {
    const mark = this.find(this.#mark)
    if (mark && mark !== this.node) mark.active = this.#on
  }

  /** The others of its group that are on. */
  #others(): Toggle[] {
    const siblings = this.group ? (this.node.parent?.children ?? []) : []
    const toggles = siblings.flatMap(node => node.get(Toggle) ?? [])
    return toggles.filter(t => t !== this && t.group === this.group && t.checked)
  }

  override onEnable(): void {
    this.#show()
    this.node.on('touchend', this.#tap, this)
  }

  override onDisable(): void {
    this.node.off('touchend', this.#tap, this)
  }

  #tap(): void {
    if (this.node.get(Button)?.interactable === false || (this.group && this.#on)) return
    const others = this.#others()
    this.checked = !this.#on
    for (const toggle of [...others, this]) toggle.node.emit('toggled', toggle)
  }

  override [copy](from: this): void {
    copyFields<Toggle>(this, from, ['value', 'mark', 'checked', 'group'])
  }
}
