/*
 * Draws one hero collection task from its id and reports taps on its claim button. The standing
 * comes from the page's shared records, so the page has to store new records before it redraws the
 * list.
 */
import { showStage } from '#common/claims.ts'
import { Component, Label, ProgressBar } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { updateItems } from '#utils/itemCells.ts'
import { HeroCollect } from './HeroCollect.ts'

/** A task of the hero collection. */
export class HeroCollectItem extends Component implements ListCell<number> {
  private id = 0

  override onLoad(): void {
    const target = this.need('get')
    // The button travels with the id because the page shows the reward text at it; the id is read
    // at the tap.
    onRequestTap(target, () => MsgMgr.emit('HEROCOLLECTTASKUPDATE', { id: this.id, target }))
  }

  showItem(id: number): void {
    this.id = id
    const standing = HeroCollect.standingOf(id)
    if (!standing) return
    const { task, progress, need, stage } = standing
    this.need('lb_3', Label).text = task.name
    this.need('lb_2', Label).text = `${progress}/${need}`
    this.need('progressBar', ProgressBar).progress = progress / need
    updateItems(this.need('icon'), task.rewardItemsId)
    showStage(this.node, ['unfinished', 'get', 'cmp'], stage)
  }
}
