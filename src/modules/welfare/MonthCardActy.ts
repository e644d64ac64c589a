/*
 * Sells two month cards and hands out their daily rewards. Start fills the fixed parts from the
 * tables, then requests the states; the reply draws both cards, choosing for each between buying,
 * claiming and waiting for tomorrow. Both cards share their methods and differ by a digit that
 * selects nodes and rows. A confirmed payment requests the states again, and this is how a newly
 * bought common card is noticed and its remaining days are passed on to analytics.
 */
import { showDiscountPrice } from '#common/prices.ts'
import { daysLeftText } from '#common/timeLeft.ts'
import { Label, Skeleton } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { secondsUntil } from '#koru/utils/serverClock.ts'
import { DAY } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { updateItems } from '#utils/itemCells.ts'
import { playOnce } from '#utils/playOnce.ts'
import { MONTH_CARDS, type MonthCardState, monthCardOf } from './cards.ts'
import { DiscountActBase } from './DiscountActBase.ts'

/** The digits that end the names of the cards' nodes. */
const [COMMON, VIP] = [1, 2]

interface Card {
  row: Row<'ActivityMonthlyCardDB'>
  /** The coupon by which its button shows a lower price. */
  discount?: Row<'RechargeDiscountDB'>
}

/**
 * Either a charge or a begin time is enough; a card missing from the reply is inactive.
 */
const isActive = (state?: MonthCardState) => state !== undefined && (state.chargeState > 0 || state.beginTime > 0)

/** The two month cards, side by side. */
export class MonthCardActy extends DiscountActBase {
  curActivityId = MONTH_CARDS
  private rspdData: ById<MonthCardState> = {}
  private readonly cards: Record<number, Card | undefined> = {}
  /** The common card was shown without a day to count, so one that runs now was bought on this page. */
  private wasInactive = false

  override onEnable(): void {
    for (const digit of [COMMON, VIP]) {
      this.tapRequest(this.nodeOf('btnBuy', digit), () => this.on_btnBuy_tap(digit))
      this.tapRequest(this.nodeOf('btnGet', digit), () => this.on_btnGet_tap(digit))
      this.tap(this.nodeOf('btnTomorrow', digit), this.on_btnTomorrow_tap)
    }
  }

  override start(): void {
    // The rows have to be in place before the reply, because updateCard skips a digit without a
    // card.
    this.onLoadView()
    this.updateView()
  }

  private nodeOf(name: string, digit: number) {
    // The digit picks both the branch and the ending: 'btnBuy' with 1 gives common/btnBuy1, with 2
    // vip/btnBuy2.
    return this.need(`${digit === COMMON ? 'common' : 'vip'}/${name}${digit}`)
  }

  private onLoadView(): void {
    for (const digit of [COMMON, VIP]) {
      const row = monthCardOf(digit === COMMON)
      // A card without a row stays undefined, and its buttons then do nothing when tapped.
      if (!row) continue
      this.cards[digit] = { row }
      updateItems(this.nodeOf('buyReward', digit), row.purchaseReward)
      updateItems(this.nodeOf('dailyReward', digit), row.reward)
      const perk = this.nodeOf('att', digit)
      perk.active = row.text !== ''
      perk.need('label', Label).text = row.text
    }
  }

  private updateView(): void {
    this.request(13625, { activityId: MONTH_CARDS }, ({ monthCardResultMap }) => {
      this.rspdData = monthCardResultMap ?? {}
      this.updateCommonCard()
      this.updateVipCard()
    })
  }

  private updateCommonCard(): void {
    this.updateCard(COMMON)
    const row = this.cards[COMMON]?.row
    const state = row && this.rspdData[row.id]
    // A card with a time of 0 is permanent, so it has no days to report.
    const counts = row !== undefined && row.time > 0 && isActive(state)
    // On the first reply wasInactive is still false, so a card that already runs isn't reported. A
    // reply without a running card sets it, and the one after the purchase then reports once; the
    // flag must therefore change after this check.
    if (counts && this.wasInactive) reportCardDays(state?.endTime ?? 0)
    this.wasInactive = !counts
  }

  private updateVipCard(): void {
    this.updateCard(VIP)
  }

  private updateCard(digit: number): void {
    const card = this.cards[digit]
    if (!card) return
    const { row } = card
    const state = this.rspdData[row.id]
    const runs = isActive(state)
    this.nodeOf('notActive', digit).active = !runs
    this.showButton(digit, runs ? (state?.dailyReceive ? 'btnTomorrow' : 'btnGet') : 'btnBuy')
    this.need(`${digit === COMMON ? 'common' : 'vip'}/time/timeLbl`, Label).text = daysText(row.time, runs, state)
    // A running card hides its buy button, so it needs neither price nor coupon.
    if (runs) return
    // the other card may just have taken the last coupon
    card.discount = DBMgr.getRechargeDisCount(row.condition)
    showDiscountPrice(this.nodeOf('btnBuy', digit), row.condition, card.discount)
  }

  private showButton(digit: number, shown: string): void {
    for (const name of ['btnBuy', 'btnGet', 'btnTomorrow']) this.nodeOf(name, digit).active = name === shown
  }

  private on_btnGet_tap(digit: number): void {
    const cardId = this.cards[digit]?.row.id
    if (!cardId) return
    // Only the change of buttons depends on the page being open; the reward tip is shown by the
    // reply itself.
    const claimed = this.whileOpen(() => this.showButton(digit, 'btnTomorrow'))
    Http.send(13626, { activityId: MONTH_CARDS, cardId }, ({ rewardMap, shareResult }) => {
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      claimed()
    })
  }

  private on_btnBuy_tap(digit: number): void {
    const card = this.cards[digit]
    if (!card) return
    const paid = this.whileOpen(() => {
      this.updateView()
      this.showEff(digit)
    })
    // The coupon is the one found when the price was drawn, so the order matches the button; 0
    // stands for none.
    const params = { activityId: MONTH_CARDS, cardId: card.row.id, itemId: card.discount?.itemId ?? 0 }
    // The reply only brings the ids of the order; the page updates once the recharge check calls
    // back.
    Http.send(13627, params, ({ rechargeId, orderId }) => TipMgr.rechargeCheckTip(rechargeId, orderId, paid))
  }

  private showEff(digit: number): void {
    const effect = this.nodeOf('activeEffect', digit)
    playOnce(effect.need('', Skeleton), digit === COMMON ? 'chaoji' : 'zhizun', () => {
      effect.active = false
    })
  }

  private on_btnTomorrow_tap(): void {
    TipMgr.langTip(2015 /* 今日已领取，明日再来… */)
  }
}

function daysText(days: number, runs: boolean, state?: MonthCardState): string {
  // A card of 30 days reads "30天" before purchase and the time left until its end while it runs; 0
  // days reads as permanent in both cases.
  if (days <= 0) return DBMgr.getLang(1919 /* 永久 */)
  return runs ? daysLeftText(secondsUntil(state?.endTime ?? 0)) : `${days}${DBMgr.getLang(1096 /* 天 */)}`
}

/** Analytics know the days that are left of the common card. */
function reportCardDays(endTime: number): void {
  const { logindata } = UserModel.instance
  // A started day counts in full: 2.1 days left are stored as 3.
  if (logindata) logindata.loginAdditionInfo.monthResidueDay = Math.ceil(secondsUntil(endTime) / DAY)
  Global.platform?.setSuperProperties()
}
