/*
 * Shows the week card and handles its purchase and its daily claim. The rewards and the price come
 * from tables and are filled once in onLoad; whatever depends on the player comes with the answer
 * to 13620, which showCard draws. Claiming and buying both end in another load, so the buttons
 * follow the server's record and not a local guess.
 */
import { Countdown } from '#common/Countdown.ts'
import { ItemView } from '#common/ItemView.ts'
import { inYuan, productOfActivity, yuanOf } from '#common/prices.ts'
import { daysLeftText } from '#common/timeLeft.ts'
import { Label } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { updateItems } from '#utils/itemCells.ts'
import { HallPage } from './HallPage.ts'
import { WEEKLY_CARD, type WeeklyCardRecord } from './weeklyCard.ts'

/** The week card: a reward at once, and one for each of its days. */
export class WeeklyCardActivity extends HallPage {
  protected readonly curActivityId = WEEKLY_CARD
  protected override readonly timeLabel = undefined

  override init(): void {
    super.init()
    this.tapRequest('btnGet', this.claim)
    this.tapRequest('btnRecharge', this.buy)
  }

  override onLoad(): void {
    super.onLoad()
    // Without the table row both rewards are undefined, and the empty object keeps the
    // destructuring from throwing.
    const { Reward, dailyReward } = DBMgr.row('WeeklyCardDB', 1) ?? {}
    updateItems(this.need('recharge_rewards'), Reward)
    updateItems(this.need('daily_rewards'), dailyReward)
    this.need('btnRecharge/label', Label).text = inYuan(yuanOf(productOfActivity(WEEKLY_CARD)))
  }

  override start(): void {
    this.load()
  }

  private load(): void {
    this.request(13620, { activityId: WEEKLY_CARD }, this.showCard)
  }

  /**
   * Exactly one of the three buttons is visible: btnRecharge before the purchase, btnGet while
   * today's reward waits, and btnGeted once it is taken. The daily cells are marked as claimed
   * only in that last case.
   */
  private showCard({ chargeState, dailyReceive, beginTime, endTime = 0 }: WeeklyCardRecord): void {
    const isBought = chargeState > 0
    this.markClaimed('recharge_rewards', isBought)
    this.markClaimed('daily_rewards', isBought && dailyReceive)
    this.need('btnRecharge').active = !isBought
    this.need('btnGet').active = isBought && !dailyReceive
    this.need('btnGeted').active = isBought && dailyReceive
    this.need('timeNode').active = isBought && !!beginTime
    // An unbought card has its time hidden, so no countdown is started for it.
    if (!isBought) return
    Countdown.start(this.need('timeNode/timeLbl'), endTime, { format: seconds => daysLeftText(seconds, '') })
  }

  private markClaimed(holder: string, isClaimed: boolean): void {
    // The holder may have children that are not item cells; those are passed over.
    for (const cell of this.need(holder).children) if (cell instanceof ItemView) cell.geted = isClaimed
  }

  private claim(): void {
    this.request(13621, { activityId: WEEKLY_CARD }, ({ rewardMap }) => {
      TipMgr.showItems(rewardMap)
      this.load()
    })
  }

  private buy(): void {
    // The reload is tied to the open page before the order is sent, as the payment may finish
    // after the page has closed.
    const refresh = this.whileOpen(this.load)
    this.request(13622, { activityId: WEEKLY_CARD }, ({ rechargeId, orderId }) =>
      TipMgr.rechargeCheckTip(rechargeId, orderId, refresh),
    )
  }
}
