import { Node, RenderTexture } from '#engine'

/** One afterimage: a picture of a node as it was, which fades where it stands. */
export class Shadow extends Node {
  readonly renderTexture = this.use(RenderTexture)
  /** Seconds that are left to it. */
  life = 0
  #opacitySpeed = 0

  constructor() {
    super('Shadow')
  }

  /** `opacitySpeed` is the change of its opacity in a second. */
  init(life: number, startOpacity: number, opacitySpeed: number, width: number, height: number): void {
    this.life = life
    this.opacity = startOpacity
    this.#opacitySpeed = opacitySpeed
    this.resize(width, height)
  }

  get isOver(): boolean {
    return this.life <= 0 || !this.valid
  }

  age(seconds: number): void {
    this.life -= seconds
    this.opacity += this.#opacitySpeed * seconds
  }
}
