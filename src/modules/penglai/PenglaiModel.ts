import { Http } from '#koru/net/Http.ts'
import { askFor, Reason } from '#koru/net/reasons.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import type { ExpeditionInfo } from './messages.ts'

export class PenglaiModel {
  /** The run as the server last told it. */
  static rspdInfoData: ExpeditionInfo | undefined

  /** The first time in a day, that begins the run. */
  static rqstInfoData(done: (info: ExpeditionInfo) => void): void {
    const keep = (info: ExpeditionInfo) => {
      this.rspdInfoData = info
      done(info)
    }
    askFor(Reason.DEED, () => Http.send(12001, {}, keep))
  }
}

onOtherPlayer(() => {
  PenglaiModel.rspdInfoData = undefined
})
