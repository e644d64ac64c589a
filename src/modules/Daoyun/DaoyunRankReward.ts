/*
 * Shows the daily rewards and the rank rewards on pages of their own, with the time that the event
 * has left. The first page comes from DaoyunModel.showRewardType, which the opener may set
 * beforehand. A claim in a daily cell emits REFRESHVIEW, on which showPage draws the open page
 * again; flushData asks for the player's state first and then restarts the countdown as well.
 */
import { Countdown } from '#common/Countdown.ts'
import { showTab } from '#common/showChosen.ts'
import { twoUnitsText } from '#common/timeLeft.ts'
import { Label, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { bandOf } from '#utils/rankBands.ts'
import { DaoyunModel } from './DaoyunModel.ts'
import { difficultyName } from './DaoyunRank.ts'
import { RewardKind } from './rules.ts'

/** What the day's damage brings, and what the ranks bring at the term's end. */
export class DaoyunRankReward extends UIBase {
  /**
   * Taken once when the window is made; from then on the tabs change this field and not the
   * model's.
   */
  private type = DaoyunModel.showRewardType

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('REFRESHVIEW', this.showPage)
    this.tap('dk_common_menhei80', this.hide)
    // The nodes are named after the values of RewardKind, so a further kind would need a tab and a
    // view with its number.
    for (const type of Object.values(RewardKind)) {
      this.tap(`tab${type}`, () => {
        this.type = type
        this.showPage()
      })
    }
    this.need('view2/timeCaption', Label).text = `${DBMgr.getLang(1697 /* 活动剩余时间 */)}：`
    this.showTerm()
  }

  /** A new day has rewards of its own, and a new term another beast. */
  override flushData(): void {
    DaoyunModel.getActivity()
    DaoyunModel.sendDaoyunInfo().then(this.whileOpen(this.showTerm))
  }

  private showTerm(): void {
    Countdown.start(this.need('view2/timeLbl'), ActivityModel.activityEndTime(DaoyunModel.activityId) ?? 0, {
      format: twoUnitsText,
    })
    this.showPage()
  }

  override onDisable(): void {
    // Set back on closing, so the next opening starts with the daily rewards unless its opener
    // asks for the ranks.
    DaoyunModel.showRewardType = RewardKind.DAY
  }

  private showPage(): void {
    for (const type of Object.values(RewardKind)) {
      this.need(`view${type}`).active = type === this.type
      showTab(this.need(`tab${type}`), type === this.type)
    }
    if (this.type === RewardKind.DAY) this.showDayRewards()
    else this.showRankRewards()
  }

  private showDayRewards(): void {
    const { hard = 1 } = DaoyunModel.info ?? {}
    const page = this.need('view1')
    page.need('hardImg', Sprite).src = `ui/Daoyun#dk_yslx_nandu${hard}`
    page.need('hardLbl', Label).text = difficultyName(hard)
    // updateDayHurt also stores the percentage in the model, where the cells read it to judge what
    // is reached. It has to run before the list is filled, or they would go by the old damage.
    page.need('hurtLbl', Label).text = `${DaoyunModel.updateDayHurt()}%`
    page.need('scrollView', UIScrollView).setDataList(DaoyunModel.getRewardDB(RewardKind.DAY))
  }

  private showRankRewards(): void {
    const { currCopyId = 0, rank = 0 } = DaoyunModel.info ?? {}
    // The rank rewards are grouped by copy id; a copy without any gives an empty list.
    const rows = DaoyunModel.getRewardDB(RewardKind.RANK)[currCopyId] ?? []
    const own = bandOf(rows, rank)
    const page = this.need('view2')
    page.need('scrollView', UIScrollView).setDataList(rows)
    page.need('hasRank').active = own !== undefined
    page.need('notRank').active = !own
    page.need('hasRank/rankLbl', Label).text = `我的排名：${rank}`
    GameTool.updateItems(page.need('hasRank/rewards'), own?.reward)
  }
}
