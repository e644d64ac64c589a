/*
 * Asks the server, each time the window starts, for the records of the storey that the player has
 * to clear next, and leaves drawing them to `showPassRecords`.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { GuixuModel } from './GuixuModel.ts'
import { showPassRecords } from './passRecords.ts'

/** Who has cleared the player's next storey. */
export class GuixuPassRecord extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    this.request(10705, { id: GuixuModel.instance.curStorey }, ({ recordFightValueList }) =>
      showPassRecords(this.node, recordFightValueList),
    )
  }
}
