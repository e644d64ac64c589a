/*
 * Lists the main line's unclaimed boxes and claims them singly or all at once. A row sends its box
 * by the PassRewardItem event, the button below claims everything that waits, and both replies
 * lead back to updateView, where the claimed boxes drop out.
 */
import { Button } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { Checkpoint } from '#modules/hangup/checkpoints.ts'
import { claimAllBoxes, claimBox, isBoxClaimable, isBoxClaimed } from './chapterBoxes.ts'

/** The boxes of the main line that are not claimed yet. */
export class PassReward extends UIBase {
  private readonly claimAll = this.need('btn', Button)

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('PassRewardItem', this.getReward)
    this.tap('blackBg', this.hide)
    this.tapRequest('btn', this.oneHandler)
  }

  override start(): void {
    RedMgr.bindRed(RedMgr.CHAPTERREWARD, this.need('btn/red'), UIEnums.PASSREWARD)
    this.updateView()
  }

  override flushData(): void {
    this.updateView()
  }

  updateView(): void {
    // Boxes of checkpoints not yet reached stay in the list too; they just cannot be claimed.
    const rows = DBMgr.checkpointrewards.filter(({ id }) => !isBoxClaimed(id))
    this.claimAll.interactable = rows.some(({ id }) => isBoxClaimable(id))
    this.need('empty').active = !rows.length
    this.need('UIScrollView', UIScrollView).setDataList(rows)
  }

  getReward({ id }: Checkpoint): void {
    claimBox(id, this.whileOpen(this.updateView))
  }

  /**
   * Sends nothing unless updateView found at least one claimable box.
   */
  oneHandler(): void {
    if (this.claimAll.interactable) claimAllBoxes(this.whileOpen(this.updateView))
  }
}
