/*
 * Makes ornaments for cloth and hides as layers, which a form can take on itself and clip to its
 * outline. Motifs are drawn around the origin and then moved into place, while scales, plates and
 * fur gather all their marks over a box into path strings, so that many marks need only one stroke
 * call for each colour. Dyes stay names until a layer is drawn with a figure's dyes. The strings
 * are also the keys of the outline cache, so equal text finds the same path again.
 */
import { dice } from '../brush.ts'
import { form, hairlines, type Layer, patch, placed, stroke } from './pen.ts'

// What is woven into cloth, stitched onto it, or grows on it.

type Place = readonly [x: number, y: number, scale?: number, angle?: number]

/** A motif around 0, 0, about 20 across. */
const motifs = {
  cloud: (dye: string) =>
    stroke(
      dye,
      'M-13 5C-9 5 -7 3 -6 1C-10 1 -11 -5 -6 -6C-5 -11 3 -12 5 -7C10 -9 13 -3 9 0C7 1.6 4 0.6 4.4 -2C5 -4 8 -3.4 7 -1.6M-6 1C-3.6 1.4 -2 -1 -3.4 -2.6C-5 -3.6 -6 -1.8 -5 -1M9 0C6 6 0 5 -2 2.6C-5 7 -9 6.6 -13 5M9 0Q13 4 16 1.4',
      1.3,
      'even',
      0.8,
    ),
  wave: (dye: string) =>
    stroke(
      dye,
      'M-12 6C-10 -4 0 -10 6 -4C10 0 6 6 2 3C0 1 2 -2 4 -1M-4 6C-2 2 0 0 2 6M6 6C8 2 12 2 13 6',
      1.3,
      'even',
      0.8,
    ),
  // The inner tongue runs against the direction of the outer one, so the fill leaves it open.
  // Reversing either part would close the hole.
  flame: (dye: string) =>
    patch(
      dye,
      'M0 9C-9 7 -8 -1 -3 -5C-3 -1 -1 0 0 -1C0 -6 2 -9 5 -11C4 -6 9 -3 7 3C6 7 3 9 0 9ZM0 6C4 5 4 1 2 -1C1 2 -3 2 -2 5Z',
      0.75,
    ),
  flower: (dye: string) =>
    patch(
      dye,
      'M0 -2C-4 -5 -3 -10 0 -10C3 -10 4 -5 0 -2ZM2 -0.6C3 -5 8 -7 9.6 -4C11 -1 6 2 2 -0.6ZM1.2 1.6C6 1 8.6 5 6.4 7.6C4 10 0 6 1.2 1.6ZM-1.2 1.6C0 6 -4 10 -6.4 7.6C-8.6 5 -6 1 -1.2 1.6ZM-2 -0.6C-6 2 -11 -1 -9.6 -4C-8 -7 -3 -5 -2 -0.6Z',
      0.7,
    ),
  leaf: (dye: string) => patch(dye, 'M-9 6C-9 -4 0 -10 10 -8C10 2 2 8 -6 6L-10 9ZM-6 5.4L7 -6L-5 4.6Z', 0.8),
  sun: (dye: string) =>
    patch(
      dye,
      'M-4.6 0a4.6 4.6 0 1 0 9.2 0a4.6 4.6 0 1 0 -9.2 0ZM-1.4 -6.6L0 -11L1.4 -6.6ZM-1.4 6.6L0 11L1.4 6.6ZM-6.6 -1.4L-11 0L-6.6 1.4ZM6.6 -1.4L11 0L6.6 1.4ZM-5.7 -3.7L-7.8 -7.8L-3.7 -5.7ZM5.7 -3.7L7.8 -7.8L3.7 -5.7ZM-5.7 3.7L-7.8 7.8L-3.7 5.7ZM5.7 3.7L7.8 7.8L3.7 5.7Z',
      0.8,
    ),
  moon: (dye: string) =>
    patch(
      dye,
      'M4 -9C-6 -10 -11 0 -6 7C-2 11 6 10 8 5C2 7 -4 3 -3 -3C-2 -6 1 -8 4 -9ZM7 -4L8 -1L11 0L8 1L7 4L6 1L3 0L6 -1Z',
      0.75,
    ),
  feather: (dye: string) => patch(dye, 'M0 -11C5 -6 5 4 0 11C-5 4 -5 -6 0 -11ZM-0.4 -8V10H0.4V-8Z', 0.7),
  bat: (dye: string) =>
    patch(
      dye,
      'M0 -2L2 -5L3 -2C7 -7 12 -5 13 1C10 -1 9 0 8 3C6 1 4 2 3 5L0 7L-3 5C-4 2 -6 1 -8 3C-9 0 -10 -1 -13 1C-12 -5 -7 -7 -3 -2L-2 -5Z',
      0.75,
    ),
  coil: (dye: string) => stroke(dye, 'M-8 7V-7H8V5H-4V-3H4V1H0', 1.5, 'even', 0.8),
  trigram: (dye: string) =>
    patch(dye, 'M-8 -6H8V-3.4H-8ZM-8 -1.2H-1.4V1.4H-8ZM1.4 -1.2H8V1.4H1.4ZM-8 3.6H8V6.2H-8Z', 0.75),
} as const

/**
 * Taken from the keys of motifs, so a new motif can be stitched without a change here.
 */
export type Motif = keyof typeof motifs

/**
 * The angle is in degrees. A negative scale mirrors a motif left to right but keeps it upright,
 * since placed takes the absolute value for the height: at x 40 with scale -0.5, a point at 10
 * lands on 35.
 */
export const stitched = (motif: Motif, dye: string, ...places: readonly Place[]): readonly Layer[] =>
  places.map(([x, y, scale = 1, angle = 0]) => placed(x, y, scale, angle, motifs[motif](dye)))

/** Rows of arcs over a box, each hung between two of the row above: scales, plates, feathers. */
export function scales(
  dye: string,
  [x, y, w, h]: readonly [number, number, number, number],
  size: number,
  width = 0.7,
  opacity = 0.7,
): Layer {
  let d = ''
  // Rows lie 0.7 of a size apart and arcs hang 0.75 of it, so neighbouring rows just overlap. Size
  // 10 over a height of 20 gives rows at 0, 7 and 14. The size must be above 0, or the loop would
  // not end.
  for (let row = 0; row * size * 0.7 < h; row++) {
    const top = y + row * size * 0.7
    // Odd rows begin half a size outside the box, so that the shift leaves no gap at the left.
    // Arcs can also reach past the right edge.
    for (let at = x - (row % 2 ? size / 2 : 0); at < x + w; at += size) {
      d += `M${round(at)} ${round(top)}C${round(at)} ${round(top + size)} ${round(at + size)} ${round(top + size)} ${round(at + size)} ${round(top)}`
    }
  }
  return hairlines(dye, d, width, opacity)
}

/** Upright plates laced in rows, as on a lamellar coat. */
export function plates([x, y, w, h]: readonly [number, number, number, number], size: number): readonly Layer[] {
  let seams = ''
  let laces = ''
  for (let row = 0; row * size * 1.3 < h; row++) {
    const top = y + row * size * 1.3
    seams += `M${x} ${round(top)}Q${round(x + w / 2)} ${round(top + 4)} ${x + w} ${round(top)}`
    for (let at = x + (row % 2 ? size / 2 : 0); at < x + w; at += size) {
      // How far the seam hangs at this upright. Its control point lies 4 lower, so the curve sags
      // 2 in the middle and 0 at the ends, and this is the same parabola: with x 0 and w 40, an
      // upright at 10 gets 1.5. Both fours must change together.
      const sag = 4 * (1 - ((at - x - w / 2) / (w / 2)) ** 2) * 0.5
      seams += `M${round(at)} ${round(top + sag)}V${round(top + sag + size * 1.3)}`
      laces += `M${round(at + size / 2)} ${round(top + sag + size * 0.35)}V${round(top + sag + size * 0.7)}`
    }
  }
  return [hairlines('#1d1a22', seams, 0.6, 0.6), hairlines('red', laces, 1, 0.8)]
}

/** Short hairs over a box that lie backwards. */
export function fur(dye: string, [x, y, w, h]: readonly [number, number, number, number], opacity = 0.45): Layer {
  const roll = dice(Math.round(x + y + w))
  let hairs = ''
  for (let top = y; top < y + h; top += 7) {
    for (let left = x; left < x + w; left += 9) {
      // The grid of 9 by 7 spreads the hairs over the box, and the rolls keep them from standing
      // in rows.
      const [at, up] = [round(left + roll() * 9), round(top + roll() * 7)]
      hairs += `M${at} ${up}Q${round(at - 4)} ${round(up + 0.4)} ${round(at - 6)} ${round(up + 3)}`
    }
  }
  return hairlines(dye, hairs, 0.7, opacity)
}

/**
 * One decimal keeps the path strings short. As a const it exists only once the module has run this
 * far, so nothing above may call scales, plates or fur while loading.
 */
const round = (value: number) => Math.round(value * 10) / 10

/** A border along the edge of a cloth. */
export const hem = (dye: string, d: string, width: number, thread = 'gold'): readonly Layer[] => [
  stroke(dye, d, width, 'even'),
  stroke('#1d1212', d, width + 0.9, 'even', 0.16),
  stroke(dye, d, width - 0.5, 'even'),
  stroke(thread, d, 0.8, 'even', 0.9),
]

/** A pendant of jade on a cord with a tassel. */
export const pendant = (x: number, y: number, jade = '#7fc4a4', tassel = 'red'): readonly Layer[] => [
  stroke(tassel, `M${x} ${y - 8}V${y}`, 1.2, 'even'),
  form(
    jade,
    `M${x - 4} ${y + 3}a4 4 0 1 0 8 0a4 4 0 1 0 -8 0ZM${x - 1.4} ${y + 3}a1.4 1.4 0 1 1 2.8 0a1.4 1.4 0 1 1 -2.8 0Z`,
    [],
    { line: 0.6, depth: 1.6 },
  ),
  form(
    tassel,
    `M${x - 1.2} ${y + 7}H${x + 1.2}L${x + 3} ${y + 22}L${x + 1} ${y + 20.6}L${x} ${y + 23}L${x - 1.2} ${y + 20.6}L${x - 3} ${y + 22}Z`,
    [],
    { line: 0.5, depth: 1 },
  ),
]
