/*
 * Shows a pot of daily top-up rewards with its luck meter and grand prizes, and lets the player
 * claim today's reward. Opening or flushing the window asks for the state with 14650, and the
 * reply fills the fields that the view methods read. A claim goes through 14651: the daily reward
 * is shown first, then the lights run if a grand prize came with it, then that prize is shown.
 * isFlag is set for this whole sequence, and the state is requested again while it plays.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Skeleton, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { isLocked } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { Answer } from '#types'
import { int, num, sameId } from '#utils/num.ts'
import { playOnce } from '#utils/playOnce.ts'
import type { TreasurePotState } from './messages.ts'
import { dayTarget, grandPrizesOf, luckOf } from './rules.ts'

const FULL_LUCK_PERCENT = 100
const METER_MARGIN = 4
/**
 * How long the lights circle before the animation that stops at a prize takes over.
 */
const RUN_SECONDS = 0.6
/** The animations that stop at the first and at the second bubble; any other prize has the last one. */
const STOPS = ['1_3_2', '1_3_3']
const LAST_STOP = '1_3_1'

/** A reward for each day on which the player tops up, and with some luck a grand prize. */
export class TreasurePot extends UIBase {
  /**
   * The base amount, then the cap on how many times of it the target may reach. dayTarget reads
   * them in this order, and the rule tip shows the first.
   */
  private readonly rechargeConfigArr = DBMgr.setting('DAILY_RECHARGE_REBATE').split('|').map(Number)
  /**
   * Luck begins anew after this many claims plus one: with 2, the claim counts 0, 1, 2, 3 give 0,
   * 50, 100, 0 percent.
   */
  private readonly cfgLuckyDay = int(DBMgr.setting('LUCKY_DAYS'))
  private rspdData: TreasurePotState | undefined
  private treasurePotTbs: readonly Row<'TreasurePotDB'>[] = []
  private bigRewardArr: readonly Pair[] = []
  /** Days claimed in this pot. */
  private finishDay = 0
  /**
   * Kept from the latest reply. It has to be set before updateView, because the buttons and the
   * day slots both read it.
   */
  private isAchieveCharge = false
  /** The rewards of a claim are being shown. */
  private isFlag = false
  /** Shows the grand prize that the lights are about to stop at. */
  private revealPrize: (() => void) | undefined
  private readonly run = this.need('run', Skeleton)
  private readonly btnGet = this.need('btnGet')
  private readonly bubbles = [1, 2, 3].map(bone => this.need(`bubbles/ATTACHED_NODE_TREE/ATTACHED_NODE:p${bone}/prize`))

  override init(): void {
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.hide)
    this.tap('title/btn_common_xq', this.on_btnRule_tap)
    this.tap('btnGo', this.on_btnGo_tap)
    this.tapRequest(this.btnGet, this.on_btnGet_tap)
    // Only the index is bound, so a tap looks up the prize that the bubble shows at that moment,
    // even after a refresh.
    for (const [index, bubble] of this.bubbles.entries()) this.tap(bubble, () => this.on_bigRewardItem_tap(index))
  }

  override start(): void {
    // The order matters: the prizes are taken from the pot's rows, and the payment check reads
    // rspdData, so both must be stored before they are used. The views come last, since they read
    // the fields alone.
    this.request(14650, {}, reply => {
      const { potId, receivedMap } = reply.treasurePot
      this.rspdData = reply
      this.treasurePotTbs = DBMgr.treasurePotMap[potId] ?? []
      this.bigRewardArr = this.getBigRewardArr()
      this.finishDay = Object.keys(receivedMap ?? {}).length
      this.isAchieveCharge = this.isAchieveChargetTarget()
      this.updateBigRewardView()
      this.updateView()
    })
  }

  override flushData(): void {
    this.start()
  }

  updateView(): void {
    this.updateRewardView()
    this.updateContentView()
  }

  updateBigRewardView(): void {
    for (const [index, bubble] of this.bubbles.entries()) {
      // The prizes are in reverse order of the rows, so the first bubble holds the last prize of
      // the pot. A bubble without a known item is hidden.
      const [item = 0, count = 0] = this.bigRewardArr[index] ?? []
      const row = DBMgr.data.itemsDB[item]
      bubble.active = row !== undefined
      if (row) bubble.need('icon', Sprite).src = `icon/${row.icon}`
      bubble.need('numLbl', Label).text = count
    }
  }

  updateRewardView(): void {
    // The scene holds a fixed set of day slots. Those beyond the pot's rows are hidden, and day
    // numbers start at 1.
    for (const [index, slot] of this.need('days').children.entries()) {
      const row = this.treasurePotTbs[index]
      slot.active = row !== undefined
      if (row) this.showDay(slot, index + 1, row)
    }
  }

  private showDay(slot: Node, day: number, { dailyReward, background }: Row<'TreasurePotDB'>): void {
    // Only the first pair of the day's reward is shown.
    const [id = 0, count = 0] = dailyReward[0] ?? []
    Object.assign(ItemView.in(slot.need('item')), { id, num: count, canGetEffect: this.isCanGetByDayNum(day) })
    slot.need('dayLbl', Label).text = DBMgr.getLang(1620 /* 第…天 */, day)
    slot.need('bg1').active = background === 1
    slot.need('bg2').active = background !== 1
    slot.need('geted').active = this.isGetedByDayNum(day)
  }

  private updateContentView(): void {
    const isClaimed = this.rspdData?.receiveState ?? false
    // Exactly one of the three buttons is active: go while the target is not met, get when it is
    // met and unclaimed, gray once claimed.
    this.need('btnGo').active = !this.isAchieveCharge
    this.btnGet.active = this.isAchieveCharge && !isClaimed
    this.need('btnGray').active = this.isAchieveCharge && isClaimed

    const luck = this.getLuckyValue(this.finishDay)
    const meter = this.need('luck')
    meter.need('lb', Label).text = `${luck}%`
    // The margin is taken off before scaling: a meter 204 wide at 50 percent gives a bar of 100.
    meter.need('bar').width = ((meter.width - METER_MARGIN) * luck) / FULL_LUCK_PERCENT
    meter.need('desc', Label).text = DBMgr.getLang(
      luck === FULL_LUCK_PERCENT ? 2300 /* 幸运值已满，下次领… */ : 2299 /* 每领取一天，幸运值便… */,
    )
  }

  // Rules

  isAchieveChargetTarget(): boolean {
    const { treasurePot, receiveDay, localPayNum } = this.rspdData ?? {}
    // The target grows with the entry that receivedMap has for today. With a base of 6 and a cap
    // of 3, an entry of 1 asks for 12 and an entry of 5 for 18; without an entry it is the base,
    // 6.
    const target = dayTarget(this.rechargeConfigArr, treasurePot?.receivedMap?.[receiveDay ?? 0])
    return num(localPayNum) >= target
  }

  isCanGetByDayNum(day: number): boolean {
    // Only today can be claimed; an earlier day that was missed is not offered again.
    return day === this.rspdData?.receiveDay && !this.rspdData.receiveState && this.isAchieveCharge
  }

  /** Days before today count as claimed, whether or not they were. */
  isGetedByDayNum(day: number): boolean {
    const { receiveDay = 0, receiveState = false } = this.rspdData ?? {}
    return day < receiveDay || (day === receiveDay && receiveState)
  }

  getBigRewardArr(): Pair[] {
    return grandPrizesOf(this.treasurePotTbs)
  }

  /** Percent. */
  getLuckyValue(finishDay: number): number {
    return luckOf(finishDay, this.cfgLuckyDay)
  }

  // Taps

  /** A claim is under way, or its rewards are being shown. */
  private get isBusy(): boolean {
    return this.isFlag || isLocked(this.btnGet)
  }

  on_btnGet_tap(): void {
    // The day to claim comes from the last reply, so without one there is nothing to ask for. A
    // claim whose rewards are still being shown blocks the next.
    if (this.isFlag || !this.rspdData) return
    this.request(14651, { configId: this.rspdData.receiveDay }, this.getResponseThen)
  }

  /**
   * Sets isFlag before the reward tip opens, and `next` either clears it or hands it on to
   * showGrandPrize, which clears it after its own tip. Any new way out of this sequence must clear
   * it too, or the claim and go buttons stay dead.
   */
  getResponseThen(reply: Answer<14651>): void {
    const { dailyMap, grandMap, shareResult } = reply
    const hasGrandPrize = Object.keys(grandMap ?? {}).length > 0
    this.isFlag = true
    const next = () => {
      if (hasGrandPrize) this.showGrandPrize(grandMap)
      else this.isFlag = false
    }
    TipMgr.modifyRewardDataTip(dailyMap, shareResult, 1, undefined, undefined, next)
    this.start()
    MsgMgr.emit('DAILYMUSTBUYEFF')
  }

  /**
   * Keeps the tip in revealPrize, so that either the end of the lights or hide() can open it,
   * whichever comes first.
   */
  private showGrandPrize(grandMap: Answer<14651>['grandMap']): void {
    const finish = () => {
      this.isFlag = false
    }
    this.revealPrize = () => {
      // Cleared before the tip opens, so the second of the two callers finds nothing and the prize
      // is shown once.
      this.revealPrize = undefined
      TipMgr.modifyRewardDataTip(grandMap, undefined, 1, undefined, undefined, finish)
    }
    // If the window was closed during the daily tip, hide() has already run and no lights can
    // play, so the prize is shown here at once.
    if (this.valid) this.runLights(grandMap)
    else this.revealPrize()
  }

  /** Lights run around the bubbles and stop at the prize. */
  private runLights(grandMap: Answer<14651>['grandMap']): void {
    // The lights stop for the first item of the map; the tip afterwards lists the whole map.
    const [won] = Object.keys(grandMap ?? {})
    playOnce(this.run, '1_2')
    this.scheduleOnce(() => {
      // A prize that is on no bubble gives -1, which is raised to 0, so the lights stop at the
      // first bubble.
      const index = Math.max(
        0,
        this.bigRewardArr.findIndex(([item]) => sameId(item, won)),
      )
      playOnce(this.run, STOPS[index] ?? LAST_STOP, () => {
        this.run.node.active = false
        this.revealPrize?.()
      })
    }, RUN_SECONDS)
  }

  on_btnGo_tap(): void {
    // Going to top up is just closing, as hide() opens the page behind. It is ignored while a
    // claim or its rewards are in progress.
    if (!this.isBusy) this.hide()
  }

  on_btnRule_tap(): void {
    const [base = 0] = this.rechargeConfigArr
    TipMgr.commonRuleTip(DBMgr.getLang(2312 /* 1.每日5点起，当日… */, base), this.need('title/btn_common_xq'))
  }

  on_bigRewardItem_tap(index: number): void {
    TipMgr.itemTip(this.bigRewardArr[index]?.[0] ?? 0)
  }

  /** It leads back to the page that it belongs to. A prize that the lights have not reached yet shows at once. */
  override hide(): void {
    super.hide()
    this.revealPrize?.()
    UIMgr.show(UIEnums.DAILYMUSTBUYACTY)
  }
}
