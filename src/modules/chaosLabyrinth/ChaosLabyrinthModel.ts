export class ChaosLabyrinthModel {
  /** The labyrinth's state as the server told it; patches keep it current. */
  static rspdData: object | undefined
}
