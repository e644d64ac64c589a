import { Http } from '#koru/net/Http.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import type { ExpeditionInfo } from './messages.ts'

export class PenglaiModel {
  /** The run as the server last told it. */
  static rspdInfoData: ExpeditionInfo | undefined

  /** The first time in a day, that begins the run. */
  static rqstInfoData(done: (info: ExpeditionInfo) => void): void {
    Http.insist(12001, {}, info => {
      this.rspdInfoData = info
      done(info)
    })
  }
}

onOtherPlayer(() => {
  PenglaiModel.rspdInfoData = undefined
})
