import type { Num } from '#types'
import { num } from '#utils/num.ts'

const UNITS = [
  [1e16, '京'],
  [1e12, '兆'],
  [1e8, '亿'],
  [1e4, '万'],
] as const

function withUnit(value: Num, decimals: number, round: (value: number) => number): string {
  const amount = num(value)
  const factor = 10 ** decimals
  for (const [size, unit] of UNITS) if (amount >= size) return round((amount * factor) / size) / factor + unit
  return String(value)
}

/** A large number in Chinese units, rounded to so many decimals: 12345 is 1万. */
export function formatNum(value: Num, decimals = 0): string {
  return withUnit(value, decimals, Math.round)
}

/** As `formatNum`, but never more than there is: 19999 is 1万. */
export function formatNumFloor(value: Num, decimals = 0): string {
  return withUnit(value, decimals, Math.floor)
}

const DIGITS = '零一二三四五六七八九'

/** Chinese numerals below 100; plain digits for the rest. */
export function numberToChinese(value: number): string {
  if (!Number.isInteger(value) || value < 0 || value > 99) return String(value)
  if (value < 10) return DIGITS.charAt(value)
  const tens = Math.floor(value / 10)
  return `${tens > 1 ? DIGITS.charAt(tens) : ''}十${value % 10 ? DIGITS.charAt(value % 10) : ''}`
}

/** A whole number from `min` to `max`, those near `min` more often. */
export function getRand(min: number, max: number): number {
  const whole = (to: number) => min + Math.floor(Math.random() * (to - min + 1))
  return whole(whole(max))
}

/** A number from `min` on and below `max`. */
export function getRandomNumber(min: number, max: number): number {
  return min + Math.random() * (max - min)
}

/** Sorts the bounds upwards and finds the first that `value` does not exceed, or -1. */
export function getArrayIntervalIndex(value: number, bounds: number[]): number {
  return bounds.sort((a, b) => a - b).findIndex(bound => bound >= value)
}
