import type { Num } from '#types'
import { int } from '#utils/num.ts'

/** A parameter row as whole numbers, for taking apart by name. Names and absent values read 0. */
export type Params = readonly [number, number, number, number, number, number, number, ...number[]]

// The tables write numbers as text, and a fight reads the same few rows all the time.
const parsed = new WeakMap<readonly Num[], Params>()

export function paramsOf(row: readonly Num[]): Params {
  let params = parsed.get(row)
  if (!params) {
    const [a = 0, b = 0, c = 0, d = 0, e = 0, f = 0, g = 0, ...rest] = row.map(value => int(value))
    params = [a, b, c, d, e, f, g, ...rest]
    parsed.set(row, params)
  }
  return params
}

/** An offset written as "dx|dy". */
export function offsetOf(text: string): [dx: number, dy: number] {
  const [dx, dy] = text.split('|')
  return [int(dx), int(dy)]
}
