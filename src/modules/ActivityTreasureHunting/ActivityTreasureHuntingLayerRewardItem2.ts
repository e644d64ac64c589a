/*
 * Draws one layer of the full list with its rewards, marked as received or still to come.
 */
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GameTool } from '#utils/GameTool.ts'
import type { LayerEntry } from './messages.ts'

export class ActivityTreasureHuntingLayerRewardItem2 extends Component implements ListCell<LayerEntry> {
  showItem({ curLayerId, thStoreyBase: { storey, reward } }: LayerEntry): void {
    GameTool.updateItems(this.need('content'), reward)
    this.need('lb_1', Label).text = DBMgr.getLang(1580 /* 第…层 */, storey)
    // The current layer still counts as open: on layer 5, storeys 1 to 4 are received, 5 and above
    // aren't.
    this.need('btn').active = storey >= curLayerId
    this.need('geted').active = storey < curLayerId
  }
}
