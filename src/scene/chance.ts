import { WHOLE } from '#utils/num.ts'

/** A throw of the dice, from 0 on and below `WHOLE`. */
export function roll(): number {
  return WHOLE * Math.random()
}

/** Takes one entry out of the list, each with the same chance. */
export function drawFrom<T>(list: T[]): T | undefined {
  return list.splice(Math.floor(Math.random() * list.length), 1)[0]
}

/** Rounds down, also below 0, without falling for binary fractions: -1000 × 1.1 is -1100, not -1101. */
export function roundDown(value: number): number {
  return Math.floor(value + Math.min(Math.abs(value) * 1e-13, 1e-3))
}

/** So many ten-thousandths of a value, rounded down. */
export function shareOf(value: number, share: number): number {
  return roundDown((value * share) / WHOLE)
}
