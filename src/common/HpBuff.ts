import { Label, Node, Sprite, Z_MAX } from '#engine'

/** Size of the icon, and place and size of its count. */
const looks = {
  big: { side: 40, x: 20, y: -50, size: 18 },
  small: { side: 20, x: 8, y: -24, size: 14 },
} as const

/** The icon of an effect on a health bar, with the number of its stacks. */
export class HpBuff extends Node {
  readonly #look: (typeof looks)[keyof typeof looks]
  #label: Label | undefined
  #num = 0

  constructor(icon = '', count = 1, big = false, hangs = false) {
    super('HpBuff')
    this.#look = big ? looks.big : looks.small
    this.resize(this.#look.side, this.#look.side)
    if (hangs) this.anchorY = 1
    if (big) this.z = Z_MAX
    this.use(Sprite, { natural: false, src: icon && `icon/${icon}` })
    if (count > 0) this.num = count
  }

  get num(): number {
    return this.#num
  }

  /** A single stack goes without saying. */
  set num(count: number) {
    this.#num = count
    if (count > 1) this.#label ??= this.#makeLabel()
    if (!this.#label) return
    this.#label.node.active = count > 1
    this.#label.text = count
  }

  #makeLabel(): Label {
    const { x, y, size } = this.#look
    const node = this.add(new Node('num'))
    node.place(x, y)
    return node.use(Label, { size, bold: true, outline: '#000000', outlineWidth: 2 })
  }
}
