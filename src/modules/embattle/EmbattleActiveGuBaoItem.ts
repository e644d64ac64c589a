/*
 * Draws one owned treasure as a row, passing on the affix card found in `SceneModel.buffTip` at
 * that moment.
 */
import type { ListCell } from '#koru/ui/cells.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { TreasureCell } from './TreasureCell.ts'
import type { OwnedTreasure } from './treasureRow.ts'

export class EmbattleActiveGuBaoItem extends TreasureCell implements ListCell<OwnedTreasure> {
  showItem(treasure: OwnedTreasure): void {
    this.draw(treasure, SceneModel.buffTip)
  }
}
