export class WeaponSummonModel {
  /** Wishes and pool as the server told them; patches keep them current. */
  static rspdData: object | undefined
}
