import { dice } from '../../brush.ts'
import { form, type Layer, placed, shadow, stroke } from '../pen.ts'

// Fur, manes and tails. Angles are degrees, clockwise from straight up.

type Box = readonly [x: number, y: number, width: number, height: number]

const round = (value: number) => Math.round(value * 10) / 10

/** Hairs of two tones over a box; they lie backwards, and hang where `fall` is large. */
export function pelt([x, y, w, h]: Box, fall = 0.5, opacity = 0.5): readonly Layer[] {
  const roll = dice(Math.round(x * 3 + y + w))
  let [dark, light] = ['', '']
  for (let top = y; top < y + h; top += 9) {
    for (let left = x; left < x + w; left += 11) {
      const [at, up, length] = [left + roll() * 11, top + roll() * 9, 6 + roll() * 5]
      const hair = `M${round(at)} ${round(up)}Q${round(at - length * 0.6)} ${round(up + length * fall * 0.3)} ${round(at - length)} ${round(up + length * fall)}`
      if (roll() < 0.6) dark += hair
      else light += hair
    }
  }
  return [stroke('coat', dark, 1.3, 'tail', opacity), stroke('lit', light, 1.5, 'tail', opacity * 1.3)]
}

export interface Lock {
  /** Half of its width at the root, as a share of its length. */
  readonly width?: number
  /** How far its tip leans to the right. */
  readonly bend?: number
  readonly dye?: string
  readonly dark?: string
  readonly light?: string
}

/** A lock of fire. */
export const FIRE = { dye: '#ffd25a>#e8482a', dark: '#c8301c', light: '#fff6c8' } as const

/** A lock of hair that grows out of a point. */
export function lock(
  x: number,
  y: number,
  angle: number,
  length: number,
  { width = 0.24, bend = 0.3, dye = 'hair', dark = 'hairDark', light = 'hairLight' }: Lock = {},
): Layer {
  // drawn 40 long, so that all locks share the outlines of a few
  const w = 40 * width
  const tip = 40 * bend
  const at = (across: number, up: number) => `${round(across)} ${-up}`
  return placed(
    x,
    y,
    length / 40,
    angle,
    form(
      dye,
      `M${at(-w, -2)}C${at(-w * 1.5, 14)} ${at(-tip * 0.3 - w * 0.8, 28)} ${at(tip, 40)}C${at(tip * 0.2 + w * 0.7, 30)} ${at(w * 1.6, 18)} ${at(w, -2)}Z`,
      [
        stroke(
          dark,
          `M${at(w * 0.2, 0)}Q${at(w * 0.2, 20)} ${at(tip * 0.8, 36)}M${at(w * 0.7, 0)}Q${at(w * 0.9, 14)} ${at(tip * 0.5 + w * 0.3, 26)}`,
          1.8,
          'both',
          0.5,
        ),
        stroke(light, `M${at(-w * 0.5, 4)}Q${at(-w * 0.7, 18)} ${at(tip * 0.4 - w * 0.3, 32)}`, 2, 'both', 0.7),
      ],
      { line: 1, depth: 3 },
    ),
  )
}

type Place = readonly [x: number, y: number, angle: number, length: number]

/** Locks of one look, those in front last. */
export const locks = (look: Lock, ...places: readonly Place[]): readonly Layer[] =>
  places.map(place => lock(...place, look))

interface Ring {
  /** The middle and the two radii of the oval on which the locks stand. */
  readonly on: readonly [x: number, y: number, across: number, high: number]
  readonly from: number
  readonly to: number
  readonly count: number
  readonly length: number
}

/** Locks that stand around a face, long and short in turn; those in front of their neighbours come last. */
export function mane({ on: [x, y, across, high], from, to, count, length }: Ring, look: Lock = {}): readonly Layer[] {
  const roll = dice(count * 7 + Math.round(length))
  const locks = Array.from({ length: count }, (_, i) => {
    const angle = from + ((to - from) * i) / (count - 1)
    const turn = (angle * Math.PI) / 180
    const size = length * (i % 2 ? 0.78 : 1) * (0.9 + roll() * 0.2)
    // tips are drawn down by their weight
    const bend = (look.bend ?? 0.35) * (Math.sin(turn) < 0 ? -1 : 1)
    const layer = lock(x + Math.sin(turn) * across, y - Math.cos(turn) * high, angle, size, { ...look, bend })
    return { i, layer }
  })
  return locks.sort((a, b) => (a.i % 2) - (b.i % 2)).map(({ layer }) => layer)
}

/** The thick fur between jaw and chest. */
export const bib = (dye: string): readonly Layer[] => [
  form(
    dye,
    'M160 92C152 100 149 108 148 116C152 115 155 115 158 117C156 122 156 126 157 130C161 127 165 126 168 127C169 132 171 136 175 139C177 134 180 131 184 130C187 134 191 138 196 140C197 135 200 132 204 130C208 132 213 134 219 134C217 129 218 125 221 121C225 121 229 121 233 119C229 112 228 104 228 96Z',
    [
      shadow(198, 100, 34, 0.3),
      stroke(
        'coat',
        'M164 100Q158 110 156 120M174 108Q168 118 168 126M186 112Q180 122 180 130M200 114Q198 124 199 134M212 112Q212 120 215 128M222 106Q222 112 226 117',
        1.5,
        'tail',
        0.4,
      ),
      stroke('#ffffff', 'M168 104Q162 114 161 124M194 112Q190 124 192 134M218 108Q219 116 222 120', 1.8, 'tail', 0.4),
    ],
    { line: 0.8, depth: 4 },
  ),
]
