import type { Component, Node, Type } from '#engine'
import { onRequestTap } from '#koru/ui/locks.ts'
import { PopupManager } from '#managers/PopupManager.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'

/** A small popup that is a part of the map's screen. It is made once, and is open while its node is active. */
export class Panel {
  protected readonly node: Node

  constructor(node: Node, closing: readonly string[] = ['blackBg', 'info/pulic_btn_close']) {
    this.node = node
    node.active = false
    for (const path of closing) this.tap(path, () => this.hide())
  }

  protected need(path: string): Node
  protected need<T extends Component>(path: string, type: Type<T>): T
  protected need<T extends Component>(path: string, type?: Type<T>): Node | T {
    return type ? this.node.need(path, type) : this.node.need(path)
  }

  protected tap(target: string | Node, run: () => void): void {
    const node = typeof target === 'string' ? this.need(target) : target
    node.on('touchend', () => run(), this)
  }

  /** For a button that asks the server: locked until the request has ended. */
  protected tapRequest(target: string | Node, send: () => void): void {
    onRequestTap(typeof target === 'string' ? this.need(target) : target, () => send())
  }

  /** The screen may have closed before a reply comes. */
  protected get isThere(): boolean {
    return this.node.valid
  }

  get isOpen(): boolean {
    return this.node.active
  }

  show(): void {
    if (this.isOpen) return
    this.node.active = true
    PopupManager.popup2(this.node)
  }

  /** The player wants to leave it. */
  hide(): void {
    this.close()
  }

  close(): void {
    if (this.isThere) this.node.active = false
  }
}

/** The head of a holder that has one place for it; its holder says what a tap does. */
export function headIn(holder: Node, hero: { roleId: number; lv: number; starLv: number }): RoleHeadView {
  const found = holder.find('HeroView')
  const head = found instanceof RoleHeadView ? found : holder.add(RoleHeadView.create())
  head.show(hero.roleId, hero.lv, hero.starLv)
  head.showTip = false
  return head
}
