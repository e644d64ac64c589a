import { Http } from '#koru/net/Http.ts'
import { offerForPatches, onOtherPlayer } from '#model/featureState.ts'

declare module '#types' {
  interface Messages {
    11301: { ask: object; answer: object }
  }
}

export class ShopModel {
  static readonly instance = new ShopModel()

  /** What the player bought, as the server told it; patches keep it current. */
  rspdData: object | undefined

  rqstInfoDataMap(): void {
    Http.send(11301, {}, reply => {
      this.rspdData = reply
    })
  }
}

offerForPatches(11301, () => ShopModel.instance.rspdData)
onOtherPlayer(() => {
  ShopModel.instance.rspdData = undefined
})
