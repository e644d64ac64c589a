import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'

type Kind = Row<'resourcesbenefitDB'>

/** `type` of the kinds that list their items. */
const LISTED = 1

/** So many of an item, shown as one cell. */
export interface Stack {
  itemId: number
  itemVal: number
}

function covers({ type, param }: Kind, item: Num): boolean {
  if (type === LISTED) return param.some(id => sameId(id, item))
  const row = DBMgr.data.itemsDB[item]
  return row !== undefined && row.type === param[0] && row.quality === param[1]
}

/** The kind of resources that an item counts for. Of several the last one has it. */
export function kindOfItem(item: Num): Kind | undefined {
  return Object.values(DBMgr.data.resourcesbenefitDB).findLast(kind => covers(kind, item))
}

const gathered = (items: ById<number>) =>
  Object.entries(items).flatMap(([id, count]) => {
    const kind = kindOfItem(id)
    return kind ? [{ itemId: int(id), count, kind }] : []
  })

/** How much there is of each kind, by the item that stands for it. */
export function totalsByKind(items: ById<number>): ById<number> {
  const totals: ById<number> = {}
  for (const { count, kind } of gathered(items)) totals[kind.itemid] = (totals[kind.itemid] ?? 0) + count
  return totals
}

/** The items cut into stacks, in the order of their kinds. */
export function stacksOf(items: ById<number>): Stack[] {
  return gathered(items)
    .sort((a, b) => a.kind.id - b.kind.id || a.itemId - b.itemId)
    .flatMap(({ itemId, count, kind }) => cut(count, kind.maxnum).map(itemVal => ({ itemId, itemVal })))
}

function cut(count: number, most: number): number[] {
  if (count <= 0) return []
  if (!(most > 0)) return [count]
  const stacks = Math.ceil(count / most)
  return Array.from({ length: stacks }, (_, index) => Math.min(most, count - index * most))
}
