/*
 * Draws one combat power target in the list and passes a tap on its claim button to the page. The
 * cell sends no request itself: it emits the target's id with the button, at which the page shows
 * the reward text after the answer. Power and claimed ids come from the page's static data, so
 * that must be filled before the cells are drawn.
 */
import { showStage } from '#common/claims.ts'
import { Component, Label, ProgressBar } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { UserModel } from '#model/UserModel.ts'
import { updateItems } from '#utils/itemCells.ts'
import { CombatpowerActy } from './CombatpowerActy.ts'
import { stageOfTarget, type Target } from './targets.ts'

/** A target in the list of the combat power's event. */
export class CombatpowerActyAchieveItem extends Component implements ListCell<Target> {
  private target: Target | undefined

  override onLoad(): void {
    const claim = this.need('pulic_btn_yellow')
    onRequestTap(claim, () => {
      if (this.target) MsgMgr.emit('GETCOMBATPOWERFERACHIEVENT', { btn: claim, id: this.target.id })
    })
    this.need('pulic_btn_zi').on('touchend', () => UserModel.instance.itemWay(this.target?.getWayID ?? 0))
  }

  showItem(target: Target): void {
    this.target = target
    const { maxThreeFight = 0, awardIdList = [] } = CombatpowerActy.data ?? {}
    const { name, condition, reward } = target
    // Capped so that text and bar stop at the target: power 1500 for condition 1000 counts as
    // 1000, a full bar.
    const reached = Math.min(maxThreeFight, condition)
    this.need('lb_1', Label).text = name
    this.need('lb_2', Label).text = `${Tool.formatNumFloor(reached, 1)}/${Tool.formatNumFloor(condition, 1)}`
    this.need('progressBar', ProgressBar).progress = reached / condition
    updateItems(this.need('itemContent'), reward)
    showStage(
      this.node,
      ['pulic_btn_zi', 'pulic_btn_yellow', 'dk_common_bqk'],
      stageOfTarget(target, maxThreeFight, awardIdList),
    )
  }
}
