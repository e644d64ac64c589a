export class ShopModel {
  static readonly instance = new ShopModel()

  /** What the player bought, as the server told it; patches keep it current. */
  rspdData: object | undefined
}
