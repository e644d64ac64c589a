import type { Pair, Row } from '#model/db.ts'
import { int, num } from '#utils/num.ts'

// What the treasure pot's window and the server agree on.

/** Luck in percent, by the days since it last began anew. */
const LUCK = [0, 50, 100]

/**
 * Yuan that a day asks for. `config` is the base amount and up to how many times of it the target grows with what the
 * day has already brought.
 */
export function dayTarget([base = 0, cap = 1]: readonly number[], received = 0): number {
  return base * Math.max(1, Math.min(1 + num(received), cap))
}

export function luckOf(claimedDays: number, luckyDays: number): number {
  return LUCK[claimedDays % (luckyDays + 1)] ?? 0
}

/** The grand prizes of a pot, the last one first. */
export function grandPrizesOf(pot: readonly Row<'TreasurePotDB'>[]): Pair[] {
  return pot.flatMap(({ bigPrize }) => (int(bigPrize[0]?.[0]) ? bigPrize : [])).reverse()
}
