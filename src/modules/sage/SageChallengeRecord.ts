/*
 * Shows who challenged one seat, in a popup. The opening event stores the seat, and start picks
 * the request by its kind; both answers end in showRecords, and flushData asks again.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import type { ChosenSeat, SageRecord } from './messages.ts'

/** Who has challenged a seat, the latest first. */
export class SageChallengeRecord extends UIBase {
  private seat: ChosenSeat = { point: 0 }

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('SAGECHALLANGERECORD', seat => {
      this.seat = seat
    })
  }

  override start(): void {
    const { point, isCrossServer } = this.seat
    if (isCrossServer) this.request(14533, { point }, ({ recordList }) => this.showRecords(recordList))
    else this.request(14523, { point }, ({ recordInfoList }) => this.showRecords(recordInfoList))
  }

  override flushData(): void {
    this.start()
  }

  private showRecords(records: readonly SageRecord[] | null): void {
    // toSorted copies, so the answer's own list keeps its order; null counts as empty and turns on
    // the placeholder node.
    const latestFirst = (records ?? []).toSorted((one, other) => other.contendTime - one.contendTime)
    this.need('dk_common_juese').active = !latestFirst.length
    this.need('scrollview', UIScrollView).setDataList(latestFirst)
  }
}
