import { priceRims } from '#art/style.ts'
import { Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { int } from '#utils/num.ts'
import { ItemView } from './ItemView.ts'

type Price = readonly (readonly [item: Num, count: Num])[]
type Colors = { readonly enough: string; readonly short: string; readonly rims?: typeof priceRims }

export const COST_ON_PAPER: Colors = { enough: '#464348', short: '#ff0000' }
export const COST_ON_BUTTON: Colors = { enough: '#ffffff', short: '#ee1010', rims: priceRims }
const COST_ON_INK: Colors = { enough: '#5dff32', short: '#ff3232' }

const isEnough = (item: Num, count: Num) => UserModel.instance.getItemNum(item) >= int(count)

/** The colour of a count, by whether the player has so many of the item. */
export function costColor(item: Num, count: Num, colors = COST_ON_PAPER): string {
  return isEnough(item, count) ? colors.enough : colors.short
}

/** Shows on a count whether the player has so many of the item. */
export function paintCost(label: Node, item: Num, count: Num, colors = COST_ON_PAPER): void {
  const state = isEnough(item, count) ? 'enough' : 'short'
  label.color = colors[state]
  if (colors.rims) label.need('', Label).outline = colors.rims[state]
}

export function smallIconOf(item: Num): string {
  const row = DBMgr.row('itemsDB', item)
  return row ? `icon/${row.icon}_xiao` : ''
}

/** Fills a `<Cost>` of the kit, whatever its nodes are named: the first is the icon, the second the count. */
export function showCost(cell: Node, item: Num, count: Num, colors = COST_ON_PAPER): void {
  const [icon, label] = cell.children
  if (!icon || !label) throw new Error(`"${cell.name}" is no cost cell`)
  icon.need('', Sprite).src = smallIconOf(item)
  label.need('', Label).text = DBMgr.formatNum(int(count))
  paintCost(label, item, count, colors)
}

/** Fills a `<Costs>` of the kit with a whole price. */
export function showCosts(row: Node, price: Price, colors = COST_ON_PAPER): void {
  fillRows(row, price, (cell, [item, count]) => showCost(cell, item, count, colors))
}

/** Fills a `<CostSlot>` of the kit: the item's cell, how many the player has, and how many it takes. */
export function showCostSlot(slot: Node, item: Num, count: Num): void {
  ItemView.in(slot.need('view')).id = item
  const held = slot.need('progress/lab_num', Label)
  held.text = UserModel.instance.getItemNumFormat(item)
  held.node.color = costColor(item, count, COST_ON_INK)
  slot.need('progress/lab_need', Label).text = DBMgr.formatNum(int(count))
}
