export class WorldMapScene {
  private static current: WorldMapScene | undefined

  /** Made at its first use, and anew after `clearAll`. */
  static get instance(): WorldMapScene {
    this.current ??= new WorldMapScene()
    return this.current
  }

  static clearAll(): void {
    this.current = undefined
  }

  /** The map's state as the server told it; patches keep it current. */
  mapData: object | undefined
}
