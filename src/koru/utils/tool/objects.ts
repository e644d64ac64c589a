import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { flog } from '../flog.ts'

/** Sums the counts of equal ids: pairs of id and count, or a map from id to count, become pairs in first-seen order. */
export function mergeSameItems<Id extends Num>(
  items: readonly (readonly [id: Id, count: Num])[] | Readonly<Record<string, number>>,
): [id: Id | string, total: number][] {
  const merged = new Map<string, [Id | string, number]>()
  const pairs: Iterable<readonly [Id | string, Num]> = Array.isArray(items) ? items : Object.entries(items)
  for (const [id, count] of pairs) {
    const known = merged.get(String(id))
    if (known) known[1] += num(count)
    else merged.set(String(id), [id, num(count)])
  }
  return [...merged.values()]
}

/** Entries of one item type become so many entries of a single piece; the others stay, in their order. */
export function splitSameItems<Id extends Num>(
  items: readonly (readonly [id: Id, count: number])[],
  type: number,
): [id: Id, count: number][] {
  return items.flatMap(([id, count]) =>
    DBMgr.data.itemsDB[String(id)]?.type === type
      ? Array.from({ length: count }, (): [Id, number] => [id, 1])
      : [[id, count]],
  )
}

export function cloneArray<T>(list: readonly T[]): T[] {
  return [...list]
}

/** A copy one level deep, inherited members included. */
export function cloneObj<T extends object>(source: T): T {
  const copy = {} as T
  for (const key in source) copy[key] = source[key]
  return copy
}

/** An independent copy of lists and plain objects; of anything else an empty object. */
export function deepClone<T>(value: T): T {
  return (typeof value === 'object' && value !== null ? copied(value) : {}) as T
}

function copied(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(copied)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, copied(member)]))
}

/** Logs every value in an object with its path. */
export function consoleObj(value: unknown, prefix = ''): void {
  if (typeof value !== 'object' || value === null) flog.log(prefix, value)
  else for (const [key, member] of Object.entries(value)) consoleObj(member, prefix ? `${prefix}.${key}` : key)
}

/** A function without arguments that calls this one on `target` with `value`. */
export function callBackPars<T, V>(call: (this: T, value: V) => void, target: T, value: V): () => void {
  return () => call.call(target, value)
}
