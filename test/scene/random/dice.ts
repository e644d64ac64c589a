/*
 * Small draws for the random fights. A seed repeats its fight only while they are made in the same
 * order and number. The list given to oneOf must not be empty.
 */
import { between } from '#server/chance.ts'

export const upTo = (most: number) => between(1, most)
export const sometimes = (chance: number) => Math.random() < chance
export const oneOf = <const T>(list: readonly T[]): T => list[between(0, list.length - 1)]!
export const times = <T>(count: number, make: (index: number) => T): T[] =>
  Array.from({ length: count }, (_, i) => make(i))

/** Ten-thousandths. */
export const amount = upTo
export const odds = () => oneOf([2000, 5000, 10_000])
/** Few categories, so that they meet. */
export const category = () => upTo(3)
export const damageKind = () => upTo(3)
