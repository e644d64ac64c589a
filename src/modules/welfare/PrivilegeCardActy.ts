/*
 * Shows the privilege card's rewards and treasures, filled once from a config row, together with
 * the player's state from the server. updateView requests that state and showState draws all that
 * depends on it; no field keeps it. A claim or a payment therefore ends in another updateView
 * instead of a local change.
 */
import type { ItemView } from '#common/ItemView.ts'
import { inYuan, productOfActivity, yuanOf } from '#common/prices.ts'
import { daysLeftText } from '#common/timeLeft.ts'
import { Label, type Node, Sprite } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { updateItems } from '#utils/itemCells.ts'
import { PRIVILEGE_CARD, type PrivilegeCardState, treasureOfItem } from './cards.ts'
import { DiscountActBase } from './DiscountActBase.ts'

/**
 * The cast isn't checked, so a holder passed here must have only reward cells as children.
 */
const cellsOf = (holder: Node) => holder.children as ItemView[]

/** Sells the privilege card, whose treasures last as long as it does. */
export class PrivilegeCardActy extends DiscountActBase {
  curActivityId = PRIVILEGE_CARD
  private readonly _privilegeCardTb = DBMgr.data.PrivilegeCardDB[1]

  override onLoad(): void {
    // Which of these is right depends on the server, so they stay hidden until showState has an
    // answer.
    for (const name of ['btnRecharge', 'btnGet', 'btnGeted', 'timeNode']) this.need(name).active = false
    const { Reward = [], Reward_gubao = [], dailyReward = [] } = this._privilegeCardTb ?? {}
    // The treasures follow the plain rewards in one strip: two rewards and three treasures fill
    // five cells.
    updateItems(this.need('recharge_rewards'), [...Reward, ...Reward_gubao])
    updateItems(this.need('daily_rewards'), dailyReward)
    for (const [index, [item]] of Reward_gubao.entries()) {
      const found = treasureOfItem(item)
      // The numbers come from the position in the row, so skipping one treasure doesn't shift the
      // places of the next ones.
      if (!found) continue
      ResMgr.loadImage(`icon/${found.treasure.img}`, this.need(`icon${index + 1}`, Sprite))
      this.need(`name${index + 1}`, Label).text = found.treasure.name
      this.need(`des${index + 1}`, Label).text = found.words
    }
  }

  override onEnable(): void {
    this.tapRequest('btnGet', this.on_btnGet_tap)
    this.tapRequest('btnRecharge', this.on_btnRecharge_tap)
    for (const [index, [item]] of this._privilegeCardTb?.Reward_gubao.entries() ?? []) {
      this.tap(`icon${index + 1}`, () => this.on_Gubao_tap(item))
    }
  }

  override start(): void {
    this.onLoadView()
  }

  private onLoadView(): void {
    this.need('btnRecharge/label', Label).text = inYuan(yuanOf(productOfActivity(PRIVILEGE_CARD)))
    this.updateView()
  }

  private updateView(): void {
    this.request(13628, { activityId: PRIVILEGE_CARD }, state => this.showState(state))
  }

  /**
   * Exactly one of the three buttons shows: chargeState 0 gives btnRecharge, 1 with dailyReceive 0
   * gives btnGet, and 1 with dailyReceive 1 gives btnGeted.
   */
  private showState({ chargeState, dailyReceive, endTime }: PrivilegeCardState): void {
    const isBought = chargeState > 0
    // A daily mark without a bought card is ignored; otherwise btnGeted would show next to
    // btnRecharge.
    const isClaimed = isBought && dailyReceive > 0
    for (const index of this._privilegeCardTb?.Reward_gubao.keys() ?? []) {
      this.need(`imgActivated${index + 1}`).active = isBought
    }
    for (const cell of cellsOf(this.need('recharge_rewards'))) cell.geted = isBought
    for (const cell of cellsOf(this.need('daily_rewards'))) {
      cell.geted = isClaimed
      cell.canGetEffect = isBought && !isClaimed
    }
    this.need('btnRecharge').active = !isBought
    this.need('btnGet').active = isBought && !isClaimed
    this.need('btnGeted').active = isClaimed
    this.need('timeNode').active = isBought
    // The difference is in milliseconds and becomes seconds: 90,000 left make 90. It can be
    // negative for a card that isn't bought, but timeNode is hidden then.
    const seconds = (endTime - UserModel.instance.servertime) / SECOND_MS
    this.need('timeNode/timeLbl', Label).text = daysLeftText(seconds, '')
  }

  private on_btnGet_tap(): void {
    // Runs after the reward tip and asks for the state anew, which swaps btnGet for btnGeted and
    // ticks the daily cells.
    const claimed = this.whileOpen(this.updateView)
    Http.send(13629, { activityId: PRIVILEGE_CARD }, ({ rewardMap, shareResult }) => {
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      claimed()
    })
  }

  private on_btnRecharge_tap(): void {
    // Handed on with the order, since the order's answer alone doesn't mean that the card is paid.
    // The page changes when this callback fetches the state.
    const paid = this.whileOpen(this.updateView)
    Http.send(13630, { activityId: PRIVILEGE_CARD }, ({ rechargeId, orderId }) => {
      TipMgr.rechargeCheckTip(rechargeId, orderId, paid)
    })
  }

  private on_Gubao_tap(item: Num): void {
    TipMgr.itemTip(item)
  }
}
