/*
 * Builds wings from rows of quills, long ones first, so that shorter feathers cover their roots.
 * `beastWing` lists each feather by hand, while serpents get theirs from `wingOf`, and
 * `doubleWing` turns and shrinks two such wings about their own roots.
 */
import { type Layer, placed } from '../pen.ts'
import { quill, quills } from './quill.ts'

// Wings of those who are no birds.

/** Wings on a beast's back, folded up and back. */
export const beastWing: readonly Layer[] = [
  ...quills(
    'trim>robe',
    [125, 47, -6, 36],
    [124, 51, -22, 46],
    [124, 56, -36, 58],
    [125, 62, -49, 70],
    [128, 68, -61, 77],
    [132, 75, -71, 79],
    [136, 81, -80, 75],
  ),
  ...quills(
    '#fbf5e6>trim',
    [129, 56, -10, 34],
    [129, 62, -30, 42],
    [131, 68, -47, 46],
    [134, 75, -62, 48],
    [138, 83, -75, 46],
  ),
  ...quills(
    'trim>trim',
    [134, 66, -2, 26],
    [135, 72, -24, 28],
    [138, 79, -44, 29],
    [141, 86, -62, 28],
    [145, 92, -80, 26],
  ),
  ...quills('lit>trim', [140, 78, 8, 18], [142, 84, -18, 19], [145, 90, -44, 19]),
]

/**
 * A side of 1 leans the feathers to the left, and -1 mirrors them. For `serpentWing` the first
 * quill grows from 110, 122 at -84 degrees, 74 long. The six angles and six lengths of the long
 * row belong together by index, so a new angle needs its length.
 */
const wingOf = (dye: string, tip: string, x: number, y: number, side: 1 | -1): readonly Layer[] => [
  ...[84, 73, 62, 51, 40, 29].map((angle, i) =>
    quill(x - side * i * 1.4, y - 6 - i * 4, -side * angle, [74, 82, 84, 80, 72, 60][i]!, `${tip}>${dye}`),
  ),
  ...[82, 66, 51, 36].map((angle, i) => quill(x - side * i, y - 4 - i * 4, -side * angle, 48, `${dye}>${tip}`)),
  ...[80, 58, 36].map((angle, i) => quill(x, y - 2 - i * 3, -side * angle, 28, `lit>${dye}`)),
]
export const serpentWing = wingOf('robe', 'trim', 110, 128, 1)
export const farSerpentWing = wingOf('robeDeep', 'trimFar', 112, 126, -1)
/** Two pairs of wings: the second stands behind the first. */
export const doubleWing: readonly Layer[] = [
  ...wingOf('robeDeep', 'trimFar', 112, 126, 1).map(layer =>
    placed(112, 126, 0.9, 20, placed(-112, -126, 1, 0, layer)),
  ),
  ...serpentWing.map(layer => placed(110, 128, 0.86, -4, placed(-110, -128, 1, 0, layer))),
]
