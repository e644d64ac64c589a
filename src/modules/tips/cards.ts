import { clone, Label, type Node, RichText, Sprite } from '#engine'
import type { Num } from '#types'
import { ItemView } from '../../common/ItemView.ts'
import { SceneModel } from '../../model/SceneModel.ts'

// What the windows do with the cards of the kit.

/** In a higher card letters shrink, down to the smallest. */
const MOST = 690
const SMALLEST = 9

/** Fills the head of an `ItemCard`. */
export function showItem(card: Node, item: Num, { name, quality }: { name: string; quality: number }): void {
  const cell = ItemView.in(card.need('quality/item'))
  cell.showtip = false
  cell.id = item
  card.need('quality', Sprite).src = `ui/public#${SceneModel.itemquality[quality]}`
  const label = card.need('quality/name', Label)
  label.text = name
  label.node.color = SceneModel.colors[quality] ?? ''
}

/** Puts a card in the middle of the screen. If it is too high, the letters of these texts shrink. */
export function settle(card: Node, ...texts: readonly Node[]): void {
  const shown = texts.flatMap(node => node.get(Label) ?? node.get(RichText) ?? [])
  for (let size = shown[0]?.size ?? 0; card.height > MOST && size > SMALLEST; ) {
    size--
    for (const text of shown) {
      text.size = Math.min(text.size, size)
      if (text instanceof RichText) text.lineHeight = 1.5 * text.size
    }
  }
  card.y = card.height / 2
}

/** The rows of a list that shows so many: copies of its first one. Spare rows hide. */
export function rowsOf(list: Node, count: number): readonly Node[] {
  const [pattern] = list.children
  while (pattern && list.children.length < count) list.add(clone(pattern))
  for (const [k, row] of list.children.entries()) row.active = k < count
  return list.children.slice(0, count)
}
