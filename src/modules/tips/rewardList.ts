import { ItemView } from '#common/ItemView.ts'
import { Layout, type Node, ScrollView } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'

/** Cells in the rows of a table. */
const ROW_SCALE = 0.86

/** An item, its count and perhaps more. */
export type Entry = readonly [item: Num, count: Num, ...unknown[]]

/** The dearest first; those of one quality keep their order. */
export function byQuality<E extends Entry>(rewards: readonly E[]): E[] {
  const quality = ([item]: E) => DBMgr.data.itemsDB[item]?.quality ?? 0
  return rewards.toSorted((a, b) => quality(b) - quality(a))
}

/** A few rewards stand side by side around the middle of their list and do not scroll. */
export function centerItems(list: Node, y = 0): void {
  const content = list.need('view/content')
  const layout = content.need('', Layout)
  list.need('', ScrollView).enabled = false
  layout.kind = 'row'
  layout.across = 'center'
  content.anchor(0.5, 0.5)
  content.place(0, y)
  layout.layoutNow()
}

/** Fills a row with rewards, which get smaller where there are too many for the room. */
export function fillRow(row: Node, rewards: Parameters<typeof GameTool.updateItems>[1], room: number): void {
  GameTool.updateItems(row, rewards)
  row.scale = Math.min(ROW_SCALE, room / Math.max(1, row.width))
  for (const cell of row.children) if (cell instanceof ItemView) cell.fitTexts()
}
