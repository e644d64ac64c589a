/*
 * Draws the reward for one day's recharge, with a button to claim it or to go and recharge, or a
 * text on how it stands. Both buttons just emit events that the page of the list hears.
 */
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { updateItems } from '#utils/itemCells.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'
import type { WelfareReward } from './NewHeroActyWelfare.ts'

const PACKS_PAGE = 35001

/** The reward for one day's recharge. */
export class NewHeroActyWelfareItem extends Component implements ListCell<WelfareReward> {
  private reward: WelfareReward | undefined

  override onLoad(): void {
    // Reads the field at the tap, so the row shown last is the one claimed.
    onRequestTap(this.need('btnGet'), () => this.reward && MsgMgr.emit('NEWHEROACTYIWEALFARETEMGET', this.reward))
    this.need('btnGo').on('touchend', () => MsgMgr.emit('NEWHEROACTYSUBJUMP', PACKS_PAGE))
  }

  showItem(row: WelfareReward, index: number): void {
    this.reward = row
    const { day1, money, reward } = row
    const today = NewHeroActyModel.getWelfareActyDay()
    // Found by the cell's index, not by `day1`. A day without an entry counts as unpaid and
    // unclaimed.
    const { getReward = false, todayRechargeMoney = 0 } = NewHeroActyModel.wealfRspdData?.rechargeInfoList[index] ?? {}
    const isReached = todayRechargeMoney >= money
    this.need('day/dayLbl', Label).text = day1
    this.need('payLbl', Label).text = DBMgr.getLang(2406 /* 充值…元 */, money)
    // The first item has a holder of its own, and the others share the second.
    updateItems(this.need('wupin1'), reward.slice(0, 1), true, { geted: getReward })
    updateItems(this.need('wupin2'), reward.slice(1), true, { geted: getReward })
    // A past day can still be claimed: a reward of day 2 that was paid in full is open on day 3.
    this.need('btnGet').active = today >= day1 && !getReward && isReached
    // Recharging helps on the day itself alone, so neither earlier nor later days offer the way
    // there.
    this.need('btnGo').active = today === day1 && !getReward && !isReached
    this.need('stateLbl', Label).text = stateText(row, today, getReward, isReached)
  }
}

function stateText({ day1 }: WelfareReward, today: number, isClaimed: boolean, isReached: boolean): string {
  // The order matters: a day ahead is told as such before anything else is looked at.
  if (today < day1) return DBMgr.getLang(2396 /* 第…天开启 */, day1)
  if (isClaimed) return DBMgr.getLang(1104 /* 已领取 */)
  // Empty whenever one of the buttons shows: on the day itself, or on a past day that is paid but
  // unclaimed.
  return today > day1 && !isReached ? DBMgr.getLang(1718 /* 未完成 */) : ''
}
