/*
 * Shows the rewards for recharging: a list with one row a day, the great reward for several days,
 * and the daily free box. `load` fetches the record into the model and draws all three. The cells
 * send their claims here as events; claims and the box end alike in `take`, which stores the
 * returned record and draws everything again.
 */
import { Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { Answer } from '#types'
import { updateItems } from '#utils/itemCells.ts'
import { EventPage } from './EventPage.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'

export type WelfareReward = Row<'newHeroActivityMoneyDB'>

declare module '#types' {
  interface Events {
    /** Claims the reward of a day's recharge. */
    NEWHEROACTYIWEALFARETEMGET: [reward: WelfareReward]
  }
}

const DAILY = 1

/** Rewards for recharging on the days of the event, a free box each day, and a great reward for several such days. */
export class NewHeroActyWelfare extends EventPage {
  protected readonly activityId = NewHeroActyModel.getWelfareActyId()
  /**
   * Depends on `activityId` above it, as fields are set in the order they are written. An activity
   * without rows gives an empty list.
   */
  private readonly rewards = DBMgr.newHeroActyMoney[this.activityId] ?? []
  /**
   * The last row that isn't daily; undefined if there is none, and then its panel is left as it
   * is.
   */
  private readonly bigReward = this.rewards.findLast(({ type }) => type !== DAILY)
  private readonly list = this.need('scrollView', UIScrollView)

  override init(): void {
    super.init()
    this.hear('NEWHEROACTYIWEALFARETEMGET', this.claim)
    // the event's window changes its page; there is none around a window of its own
    this.hear(
      'NEWHEROACTYSUBJUMP',
      page => this.uiname && UIMgr.dispatch(UIEnums.NEWHEROACTYSUB, 'NEWHEROACTYSUB', page),
    )
    // The great reward is claimed by the same request as a daily one, with its own row id.
    this.tapRequest('bigReward/btnGet', () => this.bigReward && this.claim(this.bigReward))
    this.tapRequest('btnBox', this.openBox)
  }

  protected load(): void {
    this.request(15401, {}, ({ activityList }) => {
      NewHeroActyModel.wealfRspdData = activityList?.[0]
      // The cells use their index here to find their day in `rechargeInfoList`, so the daily rows
      // must stay in the order of the days.
      this.list.setDataList(this.rewards.filter(({ type }) => type === DAILY))
      this.drawBigReward()
      this.drawBox()
    })
  }

  private drawBigReward(): void {
    if (!this.bigReward) return
    const { day2, reward } = this.bigReward
    const { consecutivelyDay = 0, hasBigReward = false } = NewHeroActyModel.wealfRspdData ?? {}
    const panel = this.need('bigReward')
    const isReached = consecutivelyDay >= day2
    updateItems(panel.need('rewards'), reward, true, { geted: hasBigReward })
    // One of three signs shows. With a `day2` of 5, 3 days show the grey button, 5 days the claim
    // button, and after the claim the done image takes its place.
    panel.need('btnGet').active = isReached && !hasBigReward
    panel.need('btnGray').active = !isReached
    panel.need('doneImg').active = hasBigReward
    // the first one is the shadow of the second
    for (const label of ['descLbl1', 'descLbl2']) {
      // The panel is titled after the first item of the reward.
      panel.need(label, Label).text = `${DBMgr.data.itemsDB[reward[0]?.[0] ?? 0]?.name}!`
    }
    panel.need('days/curLbl', Label).text = consecutivelyDay
    panel.need('days/targetLbl', Label).text = `/${day2}`
  }

  private get canOpenBox(): boolean {
    // Days count from 1 and the list from 0, so day 1 reads the first entry.
    const today = NewHeroActyModel.wealfRspdData?.rechargeInfoList[NewHeroActyModel.getWelfareActyDay() - 1]
    // Compared with false outright: without a record, or on a day outside the list, the box counts
    // as not open to the player.
    return today?.getFreeRewardBox === false
  }

  private drawBox(): void {
    Tool.changeGray(this.need('btnBox', Sprite), !this.canOpenBox)
    this.need('btnBox/boxRedImg').active = this.canOpenBox
  }

  private openBox(): void {
    // Checked again at the tap, because the grey button still takes taps.
    if (this.canOpenBox) this.request(15403, { pAId: this.activityId }, this.take)
  }

  private claim({ id }: WelfareReward): void {
    this.request(15402, { pAId: this.activityId, pRechargeId: id }, this.take)
  }

  /**
   * The answers for a reward and for the box have the same form. The record is stored first, as
   * the list, the panel and the box are all drawn from it.
   */
  private take({ consecutivelyRechargeResult, rewardMap, shareResult }: Answer<15402>): void {
    NewHeroActyModel.wealfRspdData = consecutivelyRechargeResult
    this.list.flush()
    this.drawBigReward()
    this.drawBox()
    TipMgr.modifyRewardDataTip(rewardMap, shareResult)
  }
}
