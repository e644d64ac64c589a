import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onOtherPlayer } from '#model/featureState.ts'

declare module '#types' {
  interface Messages {
    14450: { ask: object; answer: object }
  }
  interface Events {
    HEAVENLYGATEREFRESH: []
  }
}

/** The summons at the heavenly gate. */
export class HeavenlyGateSummonModel {
  /** The gate's state as the server last told it. */
  static rspdData: object | undefined

  static requestDetailData(): void {
    Http.send(14450, {}, reply => {
      this.rspdData = reply
      MsgMgr.emit('HEAVENLYGATEREFRESH')
    })
  }
}

onOtherPlayer(() => {
  HeavenlyGateSummonModel.rspdData = undefined
})
