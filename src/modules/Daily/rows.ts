/*
 * Fills the rows of the task lists and of the milestone list. The three task rows share a base
 * that sets texts, rewards and the button for the stage. Their claim button sends no request
 * itself: it emits the row's event, and the panel that owns the list claims and redraws. Milestone
 * rows have no claim at all.
 */
import { Stage, showStage } from '#common/claims.ts'
import { Button, Component, Label, ProgressBar } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { type Standing, standingOf, type Task } from './standing.ts'

declare module '#types' {
  interface Events {
    /** A row's claim button; the server grants all that is due. */
    DAILYITEM: []
    /**
     * The spelling is part of the contract: `Achievement` listens for exactly this name.
     */
    AHIEVEMENTTASKGET: []
    GUILDTASKGET: []
  }
}

export const ROW_BAR_WIDTH = 469

/** What the rows of the three lists share: rewards, and one of "go", "get" and "geted". */
abstract class TaskItem extends Component {
  protected abstract readonly claimEvent: 'DAILYITEM' | 'AHIEVEMENTTASKGET' | 'GUILDTASKGET'
  /**
   * Where "go" leads, taken from the task last shown; 0 or less leads nowhere.
   */
  private way = 0

  override onLoad(): void {
    onRequestTap(this.need('get'), () => MsgMgr.emit(this.claimEvent))
    // Registered once per row, yet `way` is read at the tap, so a row that was given another task
    // leads to that one.
    this.need('go').on('touchend', () => this.way > 0 && UserModel.instance.itemWay(this.way))
  }

  /**
   * `texts` maps the name of a label's node to what it shall say.
   */
  protected showStanding({ task, stage }: Standing, texts: Record<string, string>): void {
    this.way = task.getWayID
    for (const [label, text] of Object.entries(texts)) this.need(label, Label).text = text
    GameTool.updateItems(this.need('content'), task.rewardItemsId)
    showStage(this.node, ['go', 'get', 'geted'], stage)
  }

  protected showBar({ task, progress, need }: Standing): void {
    // Only the bar is capped: 7 of 5 fills all 469, while the label still says 7/5.
    this.need('bar').width = Math.min(1, progress / need) * ROW_BAR_WIDTH
    this.need('lb_5', Label).text = `${progress}/${need}`
    this.need('go', Button).interactable = task.getWayID > 0
  }
}

export class DailyItem extends TaskItem implements ListCell<Task> {
  protected readonly claimEvent = 'DAILYITEM'

  showItem(task: Task): void {
    // This list holds bare tasks, so the standing is worked out here, from the records at the time
    // of drawing.
    const standing = standingOf(task, UserModel.instance.dailyDB?.taskDailyMap)
    this.showStanding(standing, { lb_1: task.name })
    this.showBar(standing)
  }
}

export class AchievementItem extends TaskItem implements ListCell<Standing> {
  protected readonly claimEvent = 'AHIEVEMENTTASKGET'

  showItem(standing: Standing): void {
    this.showStanding(standing, { lb_1: standing.task.groupName, lb_2: standing.task.name })
    this.showBar(standing)
  }
}

export class GuildTaskItem extends TaskItem implements ListCell<Standing> {
  protected readonly claimEvent = 'GUILDTASKGET'

  showItem(standing: Standing): void {
    const { task, progress, need } = standing
    this.showStanding(standing, { lb_1: task.name, lb_2: `${progress}/${need}` })
    // This row has a `ProgressBar`, which takes a share from 0 to 1 instead of a width, so
    // `showBar` is not used.
    this.need('progressBar', ProgressBar).progress = Math.min(1, progress / need)
  }
}

/** A milestone in the list of them all; it is claimed only with the box. */
export class AchievementRewardItem extends Component implements ListCell<Standing> {
  private isShort = false

  override onLoad(): void {
    // The button answers only while the milestone is short; once reached, it is just a sign.
    this.need('btn').on('touchend', () => this.isShort && TipMgr.langTip(1454 /* 尚未达成，继续努力吧 */))
  }

  showItem({ task, stage }: Standing): void {
    // Set at each filling, since the tap handler goes by it and the row may have shown another
    // milestone before.
    this.isShort = stage === Stage.UNDER_WAY
    this.need('lb', Label).text = task.name
    GameTool.updateItems(this.need('content'), task.rewardItemsId)
    this.need('dk_common_bqk').active = stage === Stage.CLAIMED
    this.need('btn').active = stage !== Stage.CLAIMED
    this.need('btn/lb', Label).text = this.isShort ? '未达成' : '已达成'
  }
}
