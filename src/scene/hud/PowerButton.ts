import { Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { showIcon } from './screen.ts'

/** The button of a treasure or a creature. The small ones of the two-team layout lack some of the parts. */
export class PowerButton {
  readonly node: Node
  readonly #charge: Sprite
  readonly #hint: Node
  readonly #auto: Node
  readonly #full: Node | undefined
  readonly #mask: Node | undefined
  readonly #cooldown: Sprite | undefined
  readonly #seconds: Label | undefined
  readonly #uses: Label | undefined
  readonly #spent: Label | undefined

  constructor(node: Node) {
    this.node = node
    this.#charge = node.need('pro', Sprite)
    this.#hint = node.need('click')
    this.#auto = node.need('auto')
    this.#full = node.find('full')
    this.#mask = node.find('mask')
    this.#cooldown = node.find('mask/cd', Sprite)
    this.#seconds = node.find('mask/label', Label)
    this.#uses = node.find('num', Label)
    this.#spent = node.find('tipLab', Label)
    if (this.#spent) this.#spent.text = DBMgr.getLang(2075 /* 灵兽的出手次数已用完 */)
  }

  /** Shows the button for a new fight; without an icon, it is hidden. */
  equip(icon: string | undefined): void {
    this.node.active = icon !== undefined
    showIcon(this.node.need('img'), icon)
    if (this.#spent) this.#spent.node.active = false
    this.showCharge(0)
    this.showCooldown(0, 0, false)
  }

  set auto(on: boolean) {
    this.#auto.active = on
  }

  set uses(left: number) {
    if (this.#uses) this.#uses.text = left
  }

  showCharge(share: number): void {
    this.#charge.fill = share
    if (this.#full) this.#full.active = share >= 1
  }

  /** While it cools down it is veiled; after that it may `beckon`. */
  showCooldown(left: number, length: number, beckon: boolean): void {
    this.#hint.active = beckon && left <= 0
    if (this.#mask) this.#mask.active = left > 0
    if (left <= 0) return
    if (this.#cooldown) this.#cooldown.fill = left / length
    if (this.#seconds) this.#seconds.text = left.toFixed(1)
  }

  /** The creature has cast as often as it may. */
  showSpent(): void {
    this.auto = false
    this.uses = 0
    this.#hint.active = false
    if (this.#spent) this.#spent.node.active = true
    if (this.#seconds) this.#seconds.text = ''
  }
}
