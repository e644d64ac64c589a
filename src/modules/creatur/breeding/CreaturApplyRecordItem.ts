/*
 * Draws one of the player's creatures as a list row with a red mark and a lending count, and opens
 * that creature's applications on a tap. The list hands over the record through `showItem`;
 * drawing and tapping both read the stored record.
 */
import { Component, Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { showCreatureRow } from '../cards.ts'
import { leasesLeft } from '../rules.ts'
import type { OwnCreature } from './messages.ts'

export class CreaturApplyRecordItem extends Component implements ListCell<OwnCreature> {
  #row: OwnCreature | undefined

  override onEnable(): void {
    this.node.on('touchend', this.on_item_tap, this)
  }

  override onDisable(): void {
    this.node.off('touchend', this.on_item_tap, this)
  }

  showItem(row: OwnCreature): void {
    this.#row = row
    this.updateView()
  }

  updateView(): void {
    const row = this.#row
    if (!row) return
    showCreatureRow(this.node, row)
    this.need('red').active = !!row.redPoint
    // A missing or null count is taken as 0.
    this.need('countLbl', Label).text = leasesLeft(row, row.leaseNum ?? 0)
  }

  on_item_tap(): void {
    if (this.#row) UIMgr.dispatch(UIEnums.CREATURAPPLYRECORDLOOK, 'CREATURAPPLYRECORDLOOK', this.#row.id)
  }
}
