// Prices and purses in the windows in which treasures grow.
import { costColor, smallIconOf } from '#common/costs.ts'
import { Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'

export const PRICE_COLORS = { enough: '#208F0D', short: '#d52d2d' }

/** Paints a `<PriceSlot>`, whatever its nodes are named. */
export function paintSlot(slot: Node, quality: number, icon: string, count: string, color: string): void {
  const [picture, label] = slot.children
  if (!picture || !label) throw new Error(`"${slot.name}" is no price slot`)
  slot.need('', Sprite).src = `ui/public#quality0${quality}`
  picture.need('', Sprite).src = icon
  label.need('', Label).text = count
  label.color = color
}

/** The item that each slot shows now. */
const itemsInSlots = new WeakMap<Node, Num>()

/** Shows one item of a price in a slot, which then leads to its sources. Without a count the slot hides. */
export function refreshConsumeItem(slot: Node, id: Num = 0, count: Num = 0): void {
  if (!itemsInSlots.has(slot)) slot.on('touchend', () => TipMgr.itemWay(itemsInSlots.get(slot) ?? 0))
  itemsInSlots.set(slot, id)
  const item = int(count) > 0 ? DBMgr.row('itemsDB', id) : undefined
  slot.active = item !== undefined
  if (!item) return
  const color = costColor(id, count, PRICE_COLORS)
  paintSlot(slot, item.quality, `icon/${item.icon}`, DBMgr.formatNum(int(count)), color)
}

/** Slots that each show one item of a price. */
export class PriceSlots {
  readonly #slots: readonly Node[]

  constructor(slots: readonly Node[]) {
    this.#slots = slots
  }

  show(price: readonly (Pair | undefined)[]): void {
    for (const [index, slot] of this.#slots.entries()) refreshConsumeItem(slot, price[index]?.[0], price[index]?.[1])
  }
}

/** A `<PurseBar>`: how much the player has of some items, each with a button that leads to its sources. */
export class Purses {
  readonly #bar: Node
  #items: readonly (Num | undefined)[] = []

  constructor(bar: Node) {
    this.#bar = bar
    for (const index of this.#places())
      this.#part(index, 'add').on('touchend', () => TipMgr.itemWay(this.#items[index] ?? 0))
  }

  /** Without items it only counts anew. */
  show(items = this.#items): void {
    this.#items = items
    for (const index of this.#places()) {
      const item = items[index]
      for (const part of ['bg', 'icon', 'lb', 'add'] as const) this.#part(index, part).active = item !== undefined
      if (item === undefined) continue
      this.#part(index, 'icon').need('', Sprite).src = smallIconOf(item)
      this.#part(index, 'lb').need('', Label).text = UserModel.instance.getItemNumFormat(item)
    }
  }

  #places(): number[] {
    return [0, 1].filter(index => this.#bar.find(`huobi${index + 1}`) ?? this.#bar.find(`bg${index + 1}`))
  }

  /** A purse is either a `<Currency>`, or its parts lie numbered in the bar itself. */
  #part(index: number, part: 'bg' | 'icon' | 'lb' | 'add'): Node {
    const currency = this.#bar.find(`huobi${index + 1}`)
    if (currency) return part === 'bg' ? currency : currency.need(part)
    return this.#bar.need(`${part === 'lb' ? 'lb_' : part}${index + 1}`)
  }
}
