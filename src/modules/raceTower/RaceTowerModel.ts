export class RaceTowerModel {
  /** The towers' state as the server told it; patches keep it current. */
  static rspdData: object | undefined
}
