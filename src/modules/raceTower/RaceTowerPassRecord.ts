/*
 * Lists who has cleared one floor: the opening event stores the floor's id, which must be there
 * when start sends it with request 14205 and passes the answer to showPassRecords.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { showPassRecords } from '#modules/guixu/passRecords.ts'

/** Who has cleared a floor of a race's tower. */
export class RaceTowerPassRecord extends UIBase {
  private floorId = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('RACETOWERPASSRECORD', floorId => {
      this.floorId = floorId
    })
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    this.request(14205, { id: this.floorId }, ({ recordFightValueList }) =>
      showPassRecords(this.node, recordFightValueList),
    )
  }
}
