/*
 * Shows the picture, name, duration and rewards of one kind of ship, all read from `EscortDB` by
 * the id that comes with the opening event. No request is sent.
 */
import { showRewardStrip } from '#common/rewardStrip.ts'
import { Label, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { MINUTE } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'

/** What a kind of ship brings, and how long it takes. */
export class EscortShipPreview extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('ESCORTSHIPPREVIEW', this.showShip)
    this.tap('dk_common_menhei80', this.hide)
    this.tap('public_btn_close', this.hide)
  }

  private showShip({ shipId }: { shipId: number }): boolean {
    const ship = DBMgr.row('EscortDB', shipId)
    // An unknown id returns false before any node is touched.
    if (!ship) return false
    this.need('ship', Sprite).src = `ui/escort#${ship.image}`
    this.need('nameLbl', Label).text = ship.name
    // The table counts in minutes and the formatter in seconds: 90 becomes 5400.
    this.need('timeLbl', Label).text = DateUtil.secondsFormat(ship.time * MINUTE)
    showRewardStrip(this.need('scrollView'), ship.rewards1)
    return true
  }
}
