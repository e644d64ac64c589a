import { ItemView } from '#common/ItemView.ts'
import { Component } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import type { RewardRow } from '#model/scene/rewards.ts'

const SCALE = 0.9

/** One lot that the duel puts up for the auction. */
export class GuildDuelResultItem extends Component implements ListCell<RewardRow> {
  showItem([id, num]: RewardRow): void {
    const cell = ItemView.in(this.node)
    cell.scale = SCALE
    Object.assign(cell, { id, num })
  }
}
