import { Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { showLayer } from './layers.ts'
import type { LayerEntry } from './messages.ts'

/** A grand prize; a tap leads to its layer in the list below. */
export class ActivityTreasureHuntingLayerRewardItem1 extends Component implements ListCell<LayerEntry> {
  private entry: LayerEntry | undefined

  override onLoad(): void {
    this.node.on('touchend', () => this.entry && MsgMgr.emit('ACTTREASUREHUNTINGLAYERREWARDJUMP', this.entry))
  }

  showItem(entry: LayerEntry): void {
    this.entry = entry
    showLayer(this.node, entry.thStoreyBase)
  }
}
