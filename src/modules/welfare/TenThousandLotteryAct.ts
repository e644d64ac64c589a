/*
 * Shows one round of login days, all with the same reward, and claims every waiting day at once.
 * start requests the two counts and draw turns them into ticks and highlights. After a claim start
 * runs again, so the counts come from the server and are never adjusted here.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { int } from '#utils/num.ts'
import { WelfareActivityBase } from './WelfareActivityBase.ts'

/** Each day on which the player logs in brings the same reward. The page shows the days in rounds. */
export class TenThousandLotteryAct extends WelfareActivityBase {
  override curActivityId = 18_001
  /**
   * Day numbers from 1 to the round's length, which must be above 0 because draw takes a remainder
   * by it.
   */
  private readonly days = Array.from({ length: int(DBMgr.setting('TENTHOUSANDLOTTERYACTIVITE_LOOP')) }, (_, i) => i + 1)
  private readonly reward = DBMgr.setting('TENTHOUSANDLOTTERYACTIVITE_REWARD').split('|')

  override onLoad(): void {
    this.tapRequest('btnOneKey', this.claim)
  }

  override start(): void {
    this.request(14077, {}, ({ registerDayNum, receiveDayNum }) => this.draw(registerDayNum, receiveDayNum))
  }

  private draw(loginDays: number, claimedDays: number): void {
    const waiting = loginDays - claimedDays
    // Position within the current round. With 7 days, 10 logins and 8 claims, 2 days wait and this
    // is 1: day 1 is ticked, days 2 and 3 are highlighted. After 7 claims it is 0, and a new round
    // starts without ticks.
    const claimed = claimedDays % this.days.length
    this.need('btnOneKey').active = waiting > 0
    this.need('btnGray').active = waiting <= 0
    fillRows(this.need('rewards'), this.days, (cell, day) => {
      const [id = 0, num = 0] = this.reward
      Object.assign(ItemView.in(cell.need('item')), { id, num })
      cell.need('day', Label).text = DBMgr.getLang(58401 /* 第{0}天 */, day)
      cell.need('geted').active = day <= claimed
      cell.need('effect').active = day > claimed && day <= claimed + waiting
    })
  }

  private claim(): void {
    if (!SceneModel.funOpen(Feature.LOGIN_DRAWS, true)) return
    this.request(14078, {}, ({ rewardMap }) => {
      TipMgr.modifyRewardDataTip(rewardMap)
      this.start()
    })
  }
}
