/*
 * Draws one tower target in the list and claims it. The record from the page carries the player's
 * storey, the flags and a callback, while name, reward and condition are looked up by the record's
 * id. After a claim the cell updates the user model and calls back, which makes the page rebuild
 * its list.
 */
import { Component, Label, ProgressBar } from '#engine'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { updateItems } from '#utils/itemCells.ts'
import type { StoreyTarget } from './GuixuActivity.ts'
import { clearedFloors, type Target } from './targets.ts'

/** A target in the list of the tower's event. */
export class GuixuActivityAchievementItem extends Component implements ListCell<StoreyTarget> {
  private record: StoreyTarget | undefined

  override onLoad(): void {
    this.need('pulic_btn_zi').on('touchend', () => UserModel.instance.itemWay(this.target?.getWayID ?? 0))
    onRequestTap(this.need('pulic_btn_yellow'), () => this.claim())
  }

  private get target(): Target | undefined {
    return DBMgr.data.ActivityGuixuLevelDB[this.record?.id ?? 0]
  }

  showItem(record: StoreyTarget): void {
    this.record = record
    const { target } = this
    if (!target) return
    const floors = DBMgr.data.GuixuChapterDB[target.condition]?.layer ?? 0
    // Progress is counted in floors of the target's own chapter: 3 cleared of 10 reads 3/10 and
    // fills 0.3 of the bar.
    const cleared = clearedFloors(target.condition, record.maxStorey)
    this.need('lb_1', Label).text = target.name
    this.need('lb_2', Label).text = `${cleared}/${floors}`
    this.need('progressBar', ProgressBar).progress = cleared / floors
    updateItems(this.need('itemContent'), target.reward)
    this.need('pulic_btn_zi').active = record.isNotReached
    this.need('pulic_btn_yellow').active = record.isCanGet
    this.need('dk_common_bqk').active = record.isGet
  }

  private claim(): void {
    // Both are held in constants, so the answer still reports the id that was claimed if showItem
    // has filled the cell with another record meanwhile.
    const { record, target } = this
    if (!record || !target) return
    Http.send(13207, { aId: record.activity, id: record.id }, ({ addHeroRetList, itemNumMap }) => {
      UserModel.instance.updateHero(addHeroRetList)
      UserModel.instance.updateItem(itemNumMap)
      record.cb(record.id)
      // Heroes and items are updated even if the cell is gone; only the floating text needs its
      // button.
      if (this.valid) TipMgr.rewardFloatingText(target.reward, this.need('pulic_btn_yellow'))
    })
  }
}
