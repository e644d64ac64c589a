import { form, type Layer, placed, stroke } from '../pen.ts'

/** A feather that grows out of a point, in a direction of its own. */
export const quill = (x: number, y: number, angle: number, length: number, dye: string): Layer =>
  placed(
    x,
    y,
    length / 60,
    angle,
    form(
      dye,
      'M-3 0C-12 -14 -12 -44 0 -62C11 -46 10 -14 3 0Z',
      [
        stroke(
          '#2a1a2a',
          'M0 -2Q1 -34 0 -60M0 -18L-7 -26M0 -18L7 -26M0 -30L-8 -39M0 -30L7 -38M0 -42L-7 -50M0 -42L6 -49',
          0.8,
          'both',
          0.45,
        ),
      ],
      { line: 0.8, depth: 3 },
    ),
  )

/** Feathers of one colour, those in front last. */
export const quills = (
  dye: string,
  ...places: readonly (readonly [x: number, y: number, angle: number, length: number])[]
): readonly Layer[] => places.map(place => quill(...place, dye))
