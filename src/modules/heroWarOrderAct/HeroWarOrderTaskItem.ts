/*
 * Draws a growth task with its progress and rewards, and lets the player claim it or go where it
 * is done. A claim emits a message that makes the pass page load its state again, so the cell does
 * not change its own entry.
 */
import { showStage } from '#common/claims.ts'
import { Component, Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { standingOf } from '#modules/Daily/standing.ts'
import { GameTool } from '#utils/GameTool.ts'
import { HeroWarOrderActModel } from './HeroWarOrderActModel.ts'

export interface PassTaskEntry {
  id: number
  type: number
  progress: number
  state: boolean | number
  /** The hero whom the pass is for. */
  heroId: number
}

const BAR_LENGTH = 429

/** A growth task: the pass rises by those that are claimed. */
export class HeroWarOrderTaskItem extends Component implements ListCell<PassTaskEntry> {
  private entry: PassTaskEntry | undefined

  override onLoad(): void {
    onRequestTap(this.need('btnGet'), () => this.on_btnGet_tap())
    this.need('btnGo').on('touchend', () => this.on_btnGo_tap())
  }

  showItem(entry: PassTaskEntry): void {
    this.entry = entry
    const task = DBMgr.row('TaskDB', entry.id)
    if (!task) return
    // standingOf looks records up by task id, so the entry is passed as a map that holds only
    // itself.
    const { progress, need, stage } = standingOf(task, { [entry.id]: entry })
    // Progress can exceed the need: 7 of 5 is capped at 1 and fills all 429, while 2 of 5 gives
    // 171.6.
    this.need('bar').width = BAR_LENGTH * Math.min(1, progress / need)
    this.need('progressLbl', Label).text = `${progress}/${need}`
    // A function as the replacement keeps a `$` in the hero's name from being read as a pattern.
    this.need('nameLbl', Label).text = task.name.replace('{0}', () => DBMgr.row('RoleDB', entry.heroId)?.alias ?? '')
    GameTool.updateItems(this.need('rewards'), task.rewardItemsId)
    showStage(this.node, ['btnGo', 'btnGet', 'cmp'], stage)
    this.need('btnGet/red').active = !HeroWarOrderActModel.isFullLevel()
  }

  private on_btnGet_tap(): void {
    if (!this.entry) return
    Http.send(14031, { configId: this.entry.id }, ({ itemNumMap, lv }) => {
      // The cell may be gone when the answer comes; then nothing is shown or sent.
      if (!this.valid) return
      TipMgr.showItems(itemNumMap)
      MsgMgr.emit('HEROWARORDERACTYTASKGETHANDLE')
      if (lv) UIMgr.dispatch(UIEnums.HEROWARORDEUPGRADETIP, 'HEROWARORDEUPGRADETIP', lv)
    })
  }

  private on_btnGo_tap(): void {
    const way = this.entry && DBMgr.row('TaskDB', this.entry.id)?.getWayID
    // The page closes even if the task names no way to go.
    UIMgr.hide(UIEnums.HEROWARORDERACTY)
    if (way) UserModel.instance.itemWay(way)
  }
}
