/*
 * Draws a soul and reports taps on it as an event, leaving to the window what a tap means.
 */
import { Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { SoulModel } from './SoulModel.ts'

/** A soul that is chosen for transmutation. */
export class SoulTransmutationItem2 extends Component implements ListCell<number> {
  protected readonly style: 1 | 2 = 2
  #id = 0

  override onLoad(): void {
    // Style and id are read at the tap, so one listener serves the subclass and whichever soul the
    // cell holds by then.
    this.node.on('touchend', () => MsgMgr.emit('SOULTRANSMUTATIONCHOOSE', { style: this.style, id: this.#id }))
  }

  showItem(id: number): void {
    this.#id = id
    SoulModel.refreshSoul(this.need('soul'), id, true)
  }
}
