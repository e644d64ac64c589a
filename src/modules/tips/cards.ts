import { sizes } from '#art/style.ts'
import { ItemView } from '#common/ItemView.ts'
import { clone, Label, Layout, type Node, RichText, Sprite } from '#engine'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { fit } from './fit.ts'

// What the windows do with the cards of the kit.

const MAX_CARD_HEIGHT = 690
const MAX_EXTRA_WIDTH = 180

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

/** Puts a card in the middle of the screen. If it is too high it gets wider, and then the letters of these texts shrink. */
export function layoutCard(card: Node, ...texts: readonly Node[]): void {
  const shown = texts.flatMap(node => node.get(Label) ?? node.get(RichText) ?? [])
  const size = shown[0]?.size ?? sizes.body
  let gained = 0
  const looks = [
    { size, wider: 0, maxHeight: MAX_CARD_HEIGHT },
    { size, wider: MAX_EXTRA_WIDTH, maxHeight: MAX_CARD_HEIGHT },
  ] as const
  fit(looks, (size, wider) => {
    if (wider !== gained) widen(card, wider - gained)
    gained = wider
    for (const text of shown) {
      text.size = Math.min(text.size, size)
      if (text instanceof RichText) text.lineHeight = 1.5 * text.size
    }
    return card.height
  })
  card.y = card.height / 2
}

/** Gives a card that is laid out at least this height, by empty room at its foot. */
export function growCard(card: Node, height: number): void {
  card.need('', Layout).paddingBottom += Math.max(0, height - card.height)
  card.y = card.height / 2
}

/** What is in the head keeps to its side, and all that spans the card goes on doing so. */
function widen(card: Node, by: number): void {
  const head = card.find('quality') ?? card.need('head')
  for (const part of head.children) part.x += (part.x < head.width / 4 ? -by : by) / 2
  head.need('name').width += by
  stretch(card, card.width / 2, by)
  card.width += by
}

function stretch(group: Node, least: number, by: number): void {
  for (const part of group.children) {
    if (part.get(Layout)) stretch(part, least, by)
    else if (part.width > least && part.components.length) part.width += by
  }
}

/** The rows of a list that shows so many: copies of its first one. Spare rows hide. */
export function rowsOf(list: Node, count: number): readonly Node[] {
  const [pattern] = list.children
  while (pattern && list.children.length < count) list.add(clone(pattern))
  for (const [k, row] of list.children.entries()) row.active = k < count
  return list.children.slice(0, count)
}
