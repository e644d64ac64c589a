import { ItemView } from '#common/ItemView.ts'
import type { Node } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { int } from './num.ts'

type Pair = readonly [item: Num, count: Num]

/** All forms in which tables and replies list rewards: pairs, the same in one flat list, a drop's id, or item -> count. */
export type ItemList = number | readonly Num[] | readonly (readonly [Num, Num, ...unknown[]])[] | ById<Num>

/** Fills a node with the cells of rewards; `more` sets further members of each cell. A drop is rolled anew each time. */
export function updateItems(
  holder: Node | null | undefined,
  rewards: ItemList | null | undefined,
  clear = true,
  more: Partial<ItemView> = {},
): void {
  if (!holder?.valid) return
  if (clear) holder.clear()
  for (const [id, num] of pairsOf(rewards ?? [])) {
    const cell = holder.add(ItemView.create())
    Object.assign(cell, { id, num }, more)
  }
}

const isFlat = (list: readonly unknown[]): list is readonly Num[] => !Array.isArray(list[0])
const isList = (rewards: ItemList): rewards is Extract<ItemList, readonly unknown[]> => Array.isArray(rewards)

function pairsOf(rewards: ItemList): readonly Pair[] {
  if (typeof rewards === 'number') return rewards > 0 ? DBMgr.drop(rewards).map(({ id, num }) => [id, num]) : []
  if (!isList(rewards)) return Object.entries(rewards).map(([id, count]) => [int(id), count])
  if (!isFlat(rewards)) return rewards.map(([id, count]) => [id, count])
  return rewards.flatMap((id, i) => (i % 2 ? [] : [[id, rewards[i + 1] ?? 0] as const]))
}
