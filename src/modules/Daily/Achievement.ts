/*
 * Draws the current achievement of each group and the current points milestone, both worked out
 * from the record map in `UserModel`. A row's button reaches this panel as an event, while the
 * milestone box either claims or opens the list of all milestones. Nothing here writes the
 * records: after a claim's reply the views are simply drawn again from the model.
 */
import { Stage } from '#common/claims.ts'
import { smallIconOf } from '#common/costs.ts'
import { Component, Label, Skeleton, Sprite } from '#engine'
import { TaskKind } from '#enums/TaskKind.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { PopupManager } from '#managers/PopupManager.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { ACHIEVEMENT_POINTS } from './kinds.ts'
import { currentOf, currentOfGroups, standingOf, tasksOfKind } from './standing.ts'

export const MILESTONE_BAR_WIDTH = 890

const records = () => UserModel.instance.tgMap
const milestones = () => tasksOfKind(TaskKind.ACHIEVEMENT_MILESTONE)

/** The last milestone is the one that goes on counting. */
function points(): number | undefined {
  // Undefined while the last milestone has no record, so callers bring their own fallback: the
  // current milestone's progress on the panel, 0 in the list.
  return records()[milestones().at(-1)?.id ?? '']?.progress
}

/** The achievements that the player is working on, and the milestones of their points. */
export class Achievement extends Component {
  override onLoad(): void {
    MsgMgr.on('AHIEVEMENTTASKGET', this.claimTasks, this)
    onRequestTap(this.need('jianli/HuoYueBaoXiang'), () => this.tapBox())
  }

  override onDestroy(): void {
    MsgMgr.off('AHIEVEMENTTASKGET', this.claimTasks, this)
  }

  updateView(): void {
    this.need('scrollView', UIScrollView).setDataList(currentOfGroups(DBMgr.achievementTaskGroup, records()))
    this.showMilestone()
  }

  private showMilestone(): void {
    const milestone = currentOf(milestones(), records())
    // Without a current milestone the whole box is hidden, and the lines below would have nothing
    // to read.
    this.need('jianli').active = milestone !== undefined
    if (!milestone) return
    const { task, progress, need, stage } = milestone
    this.need('jianli/lb_1', Label).text = `${DBMgr.getLang(1455 /* 成就点 */)}:${progress}/${need}`
    // Capped at the full width: 150 points of 100 needed give 890, not 1335.
    this.need('jianli/bar').width = MILESTONE_BAR_WIDTH * Math.min(1, progress / need)
    this.need('jrhy/lb_1', Label).text = points() ?? progress
    this.need('jrhy/icon', Sprite).src = smallIconOf(ACHIEVEMENT_POINTS)
    GameTool.updateItems(this.need('jianli/dk_rcrw_qipao/content'), task.rewardItemsId)
    this.need('jianli/HuoYueBaoXiang', Skeleton).setAnimation(0, stage === Stage.CLAIMABLE ? 'box3b' : 'box3a', true)
  }

  private claimTasks(): void {
    // Tasks and milestone may both have moved, hence the full redraw; the box's own claim redraws
    // only the milestone.
    this.claim(11903, this.updateView)
  }

  private tapBox(): void {
    // The stage is worked out at the tap, not kept from the last drawing, so records that changed
    // in between count.
    if (currentOf(milestones(), records())?.stage === Stage.CLAIMABLE) this.claim(11904, this.showMilestone)
    else this.need('chengjiujiangli', AchievementReward).init()
  }

  /**
   * `redraw` comes in as a bare method and needs `call` to get its `this`. The gains are shown
   * even if the panel is gone by then; only the redraw needs it alive.
   */
  private claim(message: 11903 | 11904, redraw: (this: this) => void): void {
    Http.send(message, {}, ({ addItemMap, shareResult }) => {
      TipMgr.modifyRewardDataTip(addItemMap, shareResult)
      if (this.valid) redraw.call(this)
    })
  }
}

/** The list of all milestones. */
export class AchievementReward extends Component {
  override onLoad(): void {
    for (const name of ['blackBg', 'pulic_btn_close']) this.need(name).on('touchend', this.hide, this)
  }

  init(): void {
    const isClaimed = ({ stage }: { stage: number }) => Number(stage === Stage.CLAIMED)
    const standings = milestones().map(task => standingOf(task, records()))
    this.node.active = true
    // Claimed milestones sink to the end. The sort is stable, so within both halves the table's
    // order stays, and `standings` is a fresh array, so sorting it in place disturbs no one.
    this.need('UIScrollView', UIScrollView).setDataList(standings.sort((a, b) => isClaimed(a) - isClaimed(b)))
    this.need('lb', Label).text = `${DBMgr.getLang(1474 /* 当前成就点 */)}:${points() ?? 0}`
    PopupManager.popup2(this.node)
  }

  hide(): void {
    this.node.active = false
  }
}
