import type { Attr } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { int } from '#utils/num.ts'

export const RACES = [1, 2, 3, 4, 5, 6] as const
export const OCCUPATIONS = [1, 2, 3, 4, 5] as const

/** Attribute key -> what all sources give to it together. */
export type AttrMap = ById<number>

/** The three parts of a panel attribute. */
export interface Parts {
  /** Flat, added after the share of the base value. */
  sys: number
  /** Share of the base value. */
  add: number
  /** Share of the whole. */
  paneladd: number
}

export function addPairs(sums: AttrMap, pairs: readonly Attr[] = [], read = int): AttrMap {
  for (const [key, value] of pairs) sums[key] = (sums[key] ?? 0) + read(value)
  return sums
}

export function addMap(sums: AttrMap, more: AttrMap): AttrMap {
  for (const [key, value] of Object.entries(more)) sums[key] = (sums[key] ?? 0) + value
  return sums
}

/** The value of the first pair with this key. */
export function valueFor(pairs: readonly Attr[] | undefined, attribute: string): number {
  return int(pairs?.find(([key]) => key === attribute)?.[1])
}

/** Attribute -> the key that counts for both kinds of defence, or for getting through both. */
const sharedKeys: ById<string> = { physicsDef: 'def', magicDef: 'def', physicsDefPen: 'defPen', magicDefPen: 'defPen' }

/** Adds a bonus to the part of the attribute that its key feeds, if any. */
export function countAtts(attribute: string, parts: Parts, key: string, value: number): void {
  const shared = sharedKeys[attribute] ?? attribute
  if (key === attribute || key === shared) parts.sys += value
  else if (key === `${attribute}Per` || key === `${shared}Per`) parts.add += value
  else if (key === `${attribute}Per_SUM`) parts.paneladd += value
}

export function partsOf(attribute: string, sums: AttrMap): Parts {
  const parts = { sys: 0, add: 0, paneladd: 0 }
  for (const key in sums) countAtts(attribute, parts, key, sums[key] ?? 0)
  return parts
}
