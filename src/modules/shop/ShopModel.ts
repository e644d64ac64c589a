import { offerForPatches, onOtherPlayer } from '#model/featureState.ts'

export class ShopModel {
  static readonly instance = new ShopModel()

  /** What the player bought, as the server told it; patches keep it current. */
  rspdData: object | undefined
}

offerForPatches(11301, () => ShopModel.instance.rspdData)
onOtherPlayer(() => {
  ShopModel.instance.rspdData = undefined
})
