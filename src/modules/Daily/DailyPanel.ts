/*
 * Shows the day's tasks, the boxes and the points bar from `dailyDB` in the user model, which is
 * fetched first if it is absent. Claiming tasks redraws the list but holds back the bar and boxes:
 * `isFlightPending` stays set until `flyPoints` runs, so that the bar can grow from its old width
 * while the points fly. Claiming boxes redraws only the boxes.
 */
import { Stage } from '#common/claims.ts'
import { ItemFlyEff } from '#common/ItemFlyEff.ts'
import { Component, Label, type Node, Skeleton, Sprite, tween } from '#engine'
import { TaskKind } from '#enums/TaskKind.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { isOffered } from './kinds.ts'
import { standingOf, type Task, tasksOfKind } from './standing.ts'

export const BOXES = 5
export const POINTS_BAR_WIDTH = 752
const BAR_SECONDS = 0.3
const FLY_Z = 100
const BOX_LOOKS = { [Stage.UNDER_WAY]: '1', [Stage.CLAIMABLE]: '2', [Stage.CLAIMED]: '3' }

const user = () => UserModel.instance
const standing = (task: Task) => standingOf(task, user().dailyDB?.taskDailyMap)

/** The day's tasks, and the boxes that their points open. */
export class DailyPanel extends Component {
  private readonly list = this.need('scrollVIew', UIScrollView)
  private readonly bar = this.need('jianli/bar')
  /**
   * Box number `index` belongs to the nodes `box` and `lb_` with `index + 1`, so more than five
   * would find no place.
   */
  private readonly boxes = tasksOfKind(TaskKind.DAILY_BOX).slice(0, BOXES)
  /**
   * Filtered once, when the panel is created; a level or checkpoint reached later does not add
   * tasks to this instance.
   */
  private readonly tasks = tasksOfKind(TaskKind.DAILY).filter(task =>
    isOffered(task, user().userLv, user().maxCheckpointId),
  )
  private isFlightPending = false
  private flight: ItemFlyEff | undefined

  override onLoad(): void {
    for (const [index, box] of this.boxes.entries()) {
      this.need(`jianli/lb_${index + 1}`, Label).text = box.parameter[0] ?? ''
      onRequestTap(this.need(`jianli/box${index + 1}`), () => this.tapBox(box))
    }
  }

  updateView(): void {
    this.showPassButton()
    if (!user().dailyDB) {
      Http.send(10809, {}, reply => {
        // Stored even if the panel is gone, so that the next one need not ask. The second
        // `updateView` then finds the data and goes on to draw.
        user().dailyDB = reply
        if (this.valid) this.updateView()
      })
      return
    }
    this.showTasks()
    this.showBoxes()
    // While a flight is due the bar keeps its old width; setting it here would leave the tween
    // nothing to show.
    if (!this.isFlightPending) this.bar.width = this.barWidth
  }

  private get barWidth(): number {
    const last = this.boxes.at(-1)
    // Measured against the last box: 60 of 100 points give 0.6 * 752 = 451.2. Without boxes it is
    // 0 of 1, an empty bar.
    const { progress = 0, need = 1 } = last ? standing(last) : {}
    return Math.min(1, progress / need) * POINTS_BAR_WIDTH
  }

  private showTasks(): void {
    // The sort reorders `tasks` itself; the list gets a copy, so it never holds the array that the
    // next sort changes.
    this.list.setDataList([...this.tasks.sort((a, b) => user().dailyTaskListSort(a, b))])
  }

  private showBoxes(): void {
    for (const [index, box] of this.boxes.entries()) {
      const { stage } = standing(box)
      // Only a claimable box loops its animation; the others play once.
      this.need(`jianli/box${index + 1}/chest`, Skeleton).setAnimation(0, BOX_LOOKS[stage], stage === Stage.CLAIMABLE)
    }
  }

  private showPassButton(): void {
    const animation = RedMgr.isRed(RedMgr.WARORDERACT) ? 'uiEft_richangzl' : 'uiEft_richangzl1'
    this.need('btnWarOrder/uiEft_richangzl', Skeleton).setAnimation(0, animation, true)
  }

  claimTasks(): void {
    Http.send(10820, {}, ({ addItemMap, shareResult }) => {
      if (!this.valid) return
      TipMgr.modifyRewardDataTip(addItemMap, shareResult)
      this.showTasks()
      this.isFlightPending = true
    })
  }

  private tapBox(box: Task): void {
    // Boxes under way and boxes already claimed both show just their contents.
    if (standing(box).stage !== Stage.CLAIMABLE) {
      TipMgr.rewardPreview(box.rewardItemsId, DBMgr.getLang(1213 /* 活跃度达到…可领取 */, box.parameter[0] ?? ''))
      return
    }
    // No box is named, as the server claims all that are due; therefore all are redrawn.
    Http.send(10821, {}, ({ addItemMap }) => {
      if (!this.valid) return
      TipMgr.showItems(addItemMap)
      this.showBoxes()
    })
  }

  /** After the reward was seen, the points fly to the pass and the bar grows. */
  flyPoints(icon: Node, window: Node): void {
    if (!this.isFlightPending) return
    this.isFlightPending = false
    // Created at the first flight and reused, with the target point worked out that first time.
    this.flight ??= ItemFlyEff.create(icon.need('', Sprite), window, this.need('btnWarOrder').toWorld(0, 0))
    this.flight.z = FLY_Z
    this.flight.play()
    // The boxes change their looks only once the bar has arrived.
    tween(this.bar)
      .to(BAR_SECONDS, { width: this.barWidth })
      .call(() => this.showBoxes())
      .start()
    this.showPassButton()
  }

  stopFlight(): void {
    this.flight?.stop()
  }
}
