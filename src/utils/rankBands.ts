import type { Num } from '#types'
import { num } from './num.ts'

/** The first row of a table of rank rewards whose range holds a rank; none for a player without one. */
export function bandOf<B extends { ranking: readonly Num[] }>(
  bands: readonly B[] | undefined,
  rank: number,
): B | undefined {
  if (!(rank > 0)) return undefined
  return bands?.find(({ ranking: [first = 0, last = first] }) => num(first) <= rank && rank <= num(last))
}
