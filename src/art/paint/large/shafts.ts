import { bead, form, type Layer, placed, stroke } from './pen.ts'

// Pieces of what figures hold. All of it lies across the fist, in the drawing of the doll "person".

export const shaft = (from: number, to: number, dye = '#7b4a2c', width = 6): readonly Layer[] => [
  form(
    dye,
    `M${from} ${176 - width / 2}H${to}V${176 + width / 2}H${from}Z`,
    [
      stroke('#2a1512', `M${from + 6} 177.4H${to - 8}M${from + 30} 175H${to - 40}`, 0.7, 'both', 0.5),
      stroke('#ffffff', `M${from + 4} 174.6H${to - 4}`, 0.8, 'both', 0.35),
    ],
    { line: 0.8, depth: 1.4 },
  ),
]
export const wraps = (dye: string, ...places: readonly number[]): readonly Layer[] =>
  places.map(x =>
    form(
      dye,
      `M${x} 172.4H${x + 7}V179.6H${x}Z`,
      [stroke('#2a1512', `M${x + 2.3} 172V180M${x + 4.7} 172V180`, 0.6, 'even', 0.6)],
      { line: 0.6, depth: 1 },
    ),
  )

let turn = 0

/** Draws a limb that shows turned by so many degrees, counter-clockwise. */
export function drawTurned(degrees: number, draw: () => void): void {
  turn = degrees
  draw()
  turn = 0
}

/** What hangs down from a held thing, however that is turned. */
export const hanging =
  (x: number, y: number, ...layers: readonly Layer[]): Layer =>
  (ctx, dyes) =>
    placed(x, y, 1, turn, ...layers)(ctx, dyes)

export const tassel = (x: number, y: number, dye = 'red'): Layer =>
  hanging(
    x,
    y,
    stroke(dye, 'M0 0V8', 1.2, 'even'),
    bead('#7fc4a4', 0, 8, 2.4),
    form(
      dye,
      'M-1.4 10H1.4L5 30L2 27L0 32L-2 27L-5 30Z',
      [stroke('#2a1512', 'M0 12V28M-1 14L-3 27M1 14L3 27', 0.6, 'both', 0.5)],
      { line: 0.6, depth: 1.4 },
    ),
  )
