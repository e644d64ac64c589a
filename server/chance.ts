import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'

/** All chance comes from `Math.random`, which a test replaces, by a fixed number or by `seeded`. */

/** Chances and weights of the config tables are ten-thousandths. */
const CERTAIN = 10_000

export function chance(tenThousandths: number): boolean {
  return Math.random() * CERTAIN < tenThousandths
}

/** A whole number from `min` to `max`, both included. */
export function between(min: number, max: number): number {
  return min + Math.floor(Math.random() * (max - min + 1))
}

/** One of the entries, by weight if they have any. Throws where none can be drawn. */
export function pick<T>(entries: readonly T[], weightOf: (entry: T) => number = () => 1): T {
  let left = Math.random() * entries.reduce((sum, entry) => sum + weightOf(entry), 0)
  for (const entry of entries) {
    left -= weightOf(entry)
    if (left < 0) return entry
  }
  throw new Error('There is nothing to draw from')
}

/** So many different entries, or all that can be drawn. */
export function pickSome<T>(entries: readonly T[], wanted: number, weightOf: (entry: T) => number = () => 1): T[] {
  const pool = entries.filter(entry => weightOf(entry) > 0)
  const drawn: T[] = []
  while (pool.length && drawn.length < wanted) drawn.push(...pool.splice(pool.indexOf(pick(pool, weightOf)), 1))
  return drawn
}

/** Rolls a row of `dropDB` so many times; the result is for `grant`. */
export function rollDrop(dropId: Num, times = 1): [item: number, count: number][] {
  if (!DBMgr.data.dropDB[dropId]) throw new Error(`dropDB has no row ${dropId}`)
  return Array.from({ length: times }, () => DBMgr.drop(dropId)).flatMap(drops =>
    drops.map(({ id, num }): [number, number] => [Number(id), num]),
  )
}

/** A stand-in for `Math.random` that gives the same numbers for the same seed: a linear congruential generator. */
export function seeded(seed: number): () => number {
  // spread, so that neighbouring seeds don't begin alike
  let state = Math.imul(seed + 1, 0x9e3779b1)
  return () => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0
    return state / 2 ** 32
  }
}
