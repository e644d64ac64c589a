/*
 * Lists the boss rewards of the tower and claims them one at a time. Each entry carries a `claim`
 * callback, so a row needs no knowledge of the request. A reply updates `GuixuModel`, tells the
 * tower window through `BOSSREWARDCLAIMED` and rebuilds the list.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { BossRewardEntry } from './GuixuLeaderRewardItem.ts'
import { GuixuModel } from './GuixuModel.ts'

/** All rewards for the tower's bosses. */
export class GuixuBossReward extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    this.updateView()
  }

  override flushData(): void {
    this.updateView()
  }

  private updateView(): void {
    const { awardIdList } = GuixuModel.instance
    const claim = (id: number) => this.LeaderRewardHandler(id)
    const entries = Object.values(DBMgr.data.GuixuBossRewardDB).map(({ id }) => ({
      id,
      isAwarded: awardIdList.includes(id),
      claim,
    }))
    this.need('scrollView', UIScrollView).setDataList(entries.sort(this.leaderRewardSort))
  }

  /**
   * False counts as 0 and true as 1, so unclaimed rewards come first. The sort is stable: with
   * only 1 claimed out of 1, 2, 3 the list reads 2, 3, 1.
   */
  private readonly leaderRewardSort = (one: BossRewardEntry, other: BossRewardEntry): number =>
    Number(one.isAwarded) - Number(other.isAwarded)

  private LeaderRewardHandler(id: number): void {
    Http.send(10704, { id }, ({ awardIdList, shareResult }) => {
      // Stored before the event goes out, because its listener reads the claimed ids from the
      // model.
      GuixuModel.instance.awardIdList = awardIdList
      TipMgr.modifyRewardDataTip(DBMgr.row('GuixuBossRewardDB', id)?.BossReward, shareResult)
      MsgMgr.emit('BOSSREWARDCLAIMED')
      if (this.valid) this.updateView()
    })
  }
}
