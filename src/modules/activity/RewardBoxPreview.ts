/*
 * Shows a popup with the possible contents of the battle pass's last reward box and the activity
 * points it takes.
 */
import { showRewardStrip } from '#common/rewardStrip.ts'
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { WarOrderActivityModel } from './WarOrderActivityModel.ts'

/** What the boxes beyond the last level of the battle pass can hold. */
export class RewardBoxPreview extends UIBase {
  override init(): void {
    this.popup = Entrance.POP
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    // The contents are found in steps: the last row's first free reward names an item, and that
    // item's first param names the drop row. Without a drop row the strip gets an empty list.
    const box = WarOrderActivityModel.activityListArr().at(-1)
    const item = DBMgr.data.itemsDB[box?.freeReward[0]?.[0] ?? '']
    const contents = DBMgr.data.dropDB[item?.param[0] ?? 0]?.itemid ?? []
    showRewardStrip(
      this.need('scrollView'),
      contents.map(([id = 0, count = 0]) => [id, count]),
    )
    this.need('labs/conditionLbl', Label).text = `${box?.active ?? 0}${DBMgr.getLang(1685 /* 点活跃 */)}`
  }
}
