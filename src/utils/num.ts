import type { Num } from '#types'

/** Shares, chances and bonuses are whole numbers out of this. */
export const WHOLE = 10_000

/** The leading whole number of a config value: 12, "12.9" and "12abc" all read 12. What holds none reads `otherwise`. */
export function int(value: Num | undefined, otherwise = 0): number {
  const read = typeof value === 'number' ? Math.trunc(value) : Number.parseInt(value ?? '', 10)
  return Number.isNaN(read) ? otherwise : read
}

/** A config value as a decimal number; the empty text reads 0, and what is no number reads `otherwise`. */
export function num(value: Num | undefined, otherwise = 0): number {
  const read = Number(value)
  return Number.isNaN(read) ? otherwise : read
}

/** Whether two ids name the same thing: 5 and "5" do, an absent id names nothing. */
export function sameId(one: Num | undefined, other: Num | undefined): boolean {
  return one !== undefined && other !== undefined && String(one) === String(other)
}
