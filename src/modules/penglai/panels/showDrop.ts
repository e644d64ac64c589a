import { ItemView } from '#common/ItemView.ts'
import type { Node } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'

/** `droptype` of drops whose counts are told beforehand. */
const COUNTED = 0

/** The cells of what a drop can give. Spare cells are hidden, for the next drop. */
export function showDrop(holder: Node, dropId = 0): void {
  const drop = DBMgr.row('dropDB', dropId)
  const items = drop?.itemid ?? []
  while (holder.children.length < items.length) holder.add(ItemView.create())
  for (const [index, cell] of holder.children.entries()) {
    const [id, num = 0] = items[index] ?? []
    cell.active = id !== undefined
    if (id !== undefined && cell instanceof ItemView) {
      Object.assign(cell, { id, num: drop?.droptype === COUNTED ? num : 0 })
    }
  }
}
