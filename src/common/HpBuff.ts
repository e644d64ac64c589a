import { Label, Node, Sprite, Z_MAX } from '#engine'

const LARGE = 40
const SMALL = 20

/** The icon of an effect over a health bar, with the number of times that it holds. */
export class HpBuff extends Node {
  readonly #label: Label

  constructor(icon = '', count = 1, large = false, hangs = false) {
    super('HpBuff')
    const size = large ? LARGE : SMALL
    this.resize(size, size)
    if (hangs) this.anchorY = 1
    if (large) this.z = Z_MAX
    this.use(Sprite, { natural: false, src: icon && `icon/${icon}` })
    const label = this.add(new Node('num'))
    label.y = -size * (hangs ? 1 : 0.5)
    this.#label = label.use(Label, { size: large ? 18 : 12, bold: true, outline: '#000000', outlineWidth: 2 })
    this.num = count
  }

  /** Once goes without saying. */
  set num(count: number) {
    this.#label.node.active = count > 1
    this.#label.text = count
  }
}
