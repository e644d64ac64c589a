/*
 * Draws the lifetime card's page from one config row and from the server's state in _data. The
 * rewards, treasures and price are filled on load; start then requests the state and sets enable,
 * whose setter wires the taps. The answer to 13610 replaces _data and redraws the page, while a
 * claim or a payment changes _data in place and redraws the parts that depend on it. Claiming and
 * buying both need _data, so they do nothing until the first answer.
 */
import type { ItemView } from '#common/ItemView.ts'
import { inYuan, yuanOf } from '#common/prices.ts'
import { Label, Skeleton, Sprite } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Num } from '#types'
import { updateItems } from '#utils/itemCells.ts'
import { LIFETIME_CARD, type LifetimeCardState, treasureOfItem } from './cards.ts'
import { WelfareActivityBase } from './WelfareActivityBase.ts'

/** The page always shows the price of this row of `RechargeDB`. */
const SHOWN_PRODUCT = 32_188
const EFFECT_DELAY_SECONDS = 0.1

/** Sells the lifetime card, and pays its daily and weekly rewards. */
export class PermanentCardActy extends WelfareActivityBase {
  curActivityId = LIFETIME_CARD
  private readonly _lifetimeCard = DBMgr.data.LifetimeCardDB[1]
  /** Nothing can be bought or claimed before it is there. */
  private _data: LifetimeCardState | undefined
  /**
   * Starts false so that the first start gets past the check in onLoadView and the setter sees a
   * change.
   */
  private _enable = false
  private readonly treasures = [1, 2, 3, 4].map(place => this.need(`beijing/gubao${place}`))
  private readonly claimButton = this.need('right/btn_get')
  private readonly buyButton = this.need('right/btn_recharge')

  get enable(): boolean {
    return this._enable
  }

  /**
   * Acts on a change only, so the taps aren't wired twice. Enabling doesn't fetch the state:
   * onLoadView requests it separately.
   */
  set enable(enabled: boolean) {
    if (enabled === this._enable) return
    this._enable = enabled
    this.node.active = enabled
    if (enabled) this._onEnable()
    else this._onDisable()
  }

  override onLoad(): void {
    const { Reward_gubao = [], Reward, dailyReward, weeklyReward } = this._lifetimeCard ?? {}
    // The nodes count from 1, the entries from 0: entry 0 fills gubao1, gubao_name1 and
    // gubao_des1. The first value of an entry is the item.
    for (const [index, [item]] of Reward_gubao.entries()) this.showTreasure(index + 1, item)
    updateItems(this.need('right/activate_rewards'), Reward)
    updateItems(this.need('right/daily_rewards'), dailyReward)
    updateItems(this.need('right/weekly_rewards'), weeklyReward)
    this.need('right/btn_recharge/lab', Label).text = inYuan(yuanOf(SHOWN_PRODUCT))
  }

  private showTreasure(place: number, item: Num): void {
    const found = treasureOfItem(item)
    // An item without a treasure leaves its place as the prefab has it.
    if (!found) return
    this.need(`beijing/gubao_name${place}`, Label).text = found.treasure.name
    this.need(`beijing/gubao_des${place}`, Label).text = found.words
    this.need(`beijing/gubao${place}`, Sprite).src = `icon/${found.treasure.img}`
  }

  override start(): void {
    this.onLoadView()
  }

  override flushData(): void {
    super.flushData()
    // The inherited step redraws the tabs and calls start, but start requests nothing once the
    // page is enabled, so the state is asked for here.
    this._rqts()
  }

  private onLoadView(): void {
    if (this.enable) return
    this._rqts()
    this.enable = true
  }

  override onDestroy(): void {
    this._onDisable()
  }

  private _onEnable(): void {
    for (const [index, [item]] of this._lifetimeCard?.Reward_gubao.entries() ?? []) {
      // Rows beyond the four treasure nodes get no tap.
      const treasure = this.treasures[index]
      if (treasure) this.tap(treasure, () => this._onGubao(item))
    }
    this.tapRequest(this.claimButton, this._onBtnGet)
    this.tapRequest(this.buyButton, this._onBtnRecharge)
  }

  private _onDisable(): void {
    // The treasures' handlers are closures that no field keeps, so the listeners are named by
    // their caller instead.
    for (const node of [...this.treasures, this.claimButton, this.buyButton]) node.off('touchend', undefined, this)
    this._data = undefined
  }

  private _rqts(): void {
    this.request(13610, {}, data => {
      this._data = data
      this._refreshView()
    })
  }

  private _refreshView(): void {
    this._refarshRecharge()
    this._refeshDaily()
    this._refeshWeekly()
  }

  private get isBought(): boolean {
    return (this._data?.chargeState ?? 0) > 0
  }

  /**
   * One unclaimed reward is enough: dailyReceive 1 with weekReceive 0 is still claimable. It is
   * also true without any state, which is why _onBtnGet tests _data itself.
   */
  private get isClaimable(): boolean {
    return !this._data?.dailyReceive || !this._data.weekReceive
  }

  private _refarshRecharge(): void {
    // Read now, so that the delayed animation shows the state of this call even if _data changes
    // in between.
    const { isBought } = this
    this.scheduleOnce(() => {
      this.need('beijing/uiEft_zska', Skeleton).setAnimation(0, isBought ? 'animation2' : 'animation', true)
    }, EFFECT_DELAY_SECONDS)
    this.tickCells('activate_rewards', isBought)
    this.buyButton.active = !isBought
    // Must come before _refreshBtnGet, which returns at once while the button is inactive.
    this.claimButton.active = isBought
    this._refreshBtnGet()
  }

  private _refeshDaily(): void {
    this.tickCells('daily_rewards', !!this._data?.dailyReceive)
  }

  private _refeshWeekly(): void {
    this.tickCells('weekly_rewards', !!this._data?.weekReceive)
  }

  private tickCells(holder: string, isClaimed: boolean): void {
    for (const cell of this.need(`right/${holder}`).children as ItemView[]) cell.geted = isClaimed
  }

  private _refreshBtnGet(): void {
    if (!this.claimButton.active) return
    const button = this.claimButton.need('', Sprite)
    const { isClaimable } = this
    const caption = button.need('lab', Label)
    caption.text = isClaimable ? DBMgr.getLang(1103 /* 领取 */) : DBMgr.getLang(1104 /* 已领取 */)
    caption.node.color = isClaimable ? '#FFF4D1' : '#383736'
    caption.outlined = isClaimable
    Tool.changeGray(button, !isClaimable)
  }

  private _onBtnGet(): void {
    if (!this._data || !this.isClaimable) return
    this.request(13611, {}, ({ rewardMap, shareResult }) => {
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      // The answer brings no card state, so both marks are set here: the claim covers the day and
      // the week, and the button turns gray. The empty object takes the values if _data was
      // cleared while the request ran.
      Object.assign(this._data ?? {}, { dailyReceive: 1, weekReceive: 1 })
      this._refeshDaily()
      this._refeshWeekly()
      this._refreshBtnGet()
    })
  }

  private _onBtnRecharge(): void {
    if (this._data && !this.isBought) this.rechargeCb(true)
  }

  private rechargeCb(isConfirmed: boolean): void {
    if (!isConfirmed) return
    const paid = this.whileOpen(() => {
      // The purchase is noted locally without another 13610. With chargeState 1 isBought is true,
      // and the claim button takes the place of the buy button.
      if (this._data) this._data.chargeState = 1
      this._refarshRecharge()
    })
    Http.send(13613, { activityId: this.curActivityId }, ({ rechargeId, orderId }) => {
      TipMgr.rechargeCheckTip(rechargeId, orderId, paid)
    })
  }

  private _onGubao(item: Num): void {
    TipMgr.itemTip(item)
  }
}
