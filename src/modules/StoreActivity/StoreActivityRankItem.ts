/*
 * Draws one row of the ranking through the shared showRankRow, then adds the points.
 */
import { showRankRow } from '#common/ranking/places.ts'
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import type { RankEntry } from './StoreActivityRank.ts'

/** A place of the event's ranking, taken or free. */
export class StoreActivityRankItem extends Component implements ListCell<RankEntry> {
  showItem(entry: RankEntry, index: number): void {
    const body = showRankRow(this.node, index, entry, entry?.userLv)
    // A free place has no points to write, so the label is left as showRankRow leaves it.
    if (entry) body.need('points/lb_1', Label).text = entry.points
  }
}
