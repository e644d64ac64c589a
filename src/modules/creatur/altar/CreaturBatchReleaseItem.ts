/*
 * Draws one creature in the batch list and adds it to or removes it from the shared choice on a
 * tap. The event sent afterwards makes the window redraw, which brings the mask up to date.
 */
import { Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { CreaturModel } from '../CreaturModel.ts'
import { showCard } from '../cards.ts'

export class CreaturBatchReleaseItem extends Component implements ListCell<CreaturRecord> {
  #id = 0

  override onLoad(): void {
    this.node.on('touchend', () => {
      // Read at each tap, since the window swaps the array for a new one.
      const chosen = CreaturModel.creaturReleaseListIds
      if (chosen.includes(this.#id)) chosen.splice(chosen.indexOf(this.#id), 1)
      else chosen.push(this.#id)
      MsgMgr.emit('CREATURRELEASEITEMHANDLE')
    })
  }

  showItem(creature: CreaturRecord): void {
    this.#id = creature.id
    showCard(this.node, creature, AttMgr.creaturFight(creature))
    this.need('mask').active = CreaturModel.creaturReleaseListIds.includes(creature.id)
  }
}
