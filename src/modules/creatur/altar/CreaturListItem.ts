/*
 * Draws one creature of the list and makes it the selected one on a tap. Cells know their creature
 * by its index, which `showItem` renews whenever the list fills them.
 */
import { Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { showCard } from '../cards.ts'
import { CreaturList } from './CreaturList.ts'

export class CreaturListItem extends Component implements ListCell<CreaturRecord> {
  #index = 0

  override onLoad(): void {
    this.node.on('touchend', () => {
      if (this.#index === CreaturList._curSelectIndex) return
      // Set before the event, whose listener reads it to redraw marks and details.
      CreaturList._curSelectIndex = this.#index
      MsgMgr.emit('TRAINHOUSEITEMHANDLE')
    })
  }

  showItem(creature: CreaturRecord, index: number): void {
    this.#index = index
    showCard(this.node, creature, AttMgr.creaturFight(creature))
    this.need('selected').active = index === CreaturList._curSelectIndex
  }
}
