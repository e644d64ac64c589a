import { type Layer, placed } from '../pen.ts'

/** Copies of a drawing around a point, at even angles. */
export const around = (
  x: number,
  y: number,
  count: number,
  draw: (index: number) => readonly Layer[],
): readonly Layer[] =>
  Array.from({ length: count }, (_, index) => placed(x, y, 1, (index * 360) / count, ...draw(index)))

/** The outline of a disc. */
export const round = (x: number, y: number, radius: number): string =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`
