import {
  box,
  type Canvas,
  darker,
  dice,
  disc,
  fill,
  glow,
  lighter,
  line,
  type Painter,
  shape,
  sheer,
  wash,
} from '../../brush.ts'
import { type Prop, wrapped } from '../../wilds.ts'

// What the layers of a fight's ground are made of: air, land under a skyline, and the texture of the floor. All of it joins
// to itself at the sides.

/** One wash from a height down to the layer's lower edge; its last colour is reached at `to`. */
export const backdrop =
  (colors: readonly string[], from = 0, to = 500): Painter =>
  (ctx, w, h) =>
    box(ctx, 0, from, w, h - from, 0, wash(ctx, colors, from, to))

/** Still water, from its far shore to the floor. */
export const lake =
  (shore: number, colors: readonly string[]): Painter =>
  (ctx, w) =>
    box(ctx, 0, shore, w, 524 - shore, 0, wash(ctx, colors, shore, 520))

/** A bank of mist across the whole layer: what stands behind it stays calm. */
export const haze =
  (color: string, y: number, high: number, opacity: number): Painter =>
  (ctx, w) => {
    const shades = [sheer(color, 0), sheer(color, opacity), sheer(color, 0)]
    box(ctx, 0, y - high, w, high * 2, 0, wash(ctx, shades, y - high, y + high))
  }

/** A sun or moon at a share of the width; it shines so many times as far as it is large. */
export const orb =
  (color: string, at: number, y: number, radius: number, shine = 4): Painter =>
  (ctx, w) => {
    const [x, reach] = [w * at, radius * shine]
    const shades = [0.7, 0.22, 0.06, 0].map(share => sheer(color, share))
    disc(ctx, x, y, reach, glow(ctx, x, y, reach, shades))
    disc(ctx, x, y, radius, glow(ctx, x, y, radius, [lighter(color, 0.5), lighter(color, 0.3), color]))
  }

/** Height of a skyline over its foot, at a share of the way around the panel. */
type Skyline = (at: number) => number

/** Rolling land: so many waves around the panel, each with its share of the height. */
export const rolling =
  (...waves: readonly (readonly [turns: number, share: number, phase?: number])[]): Skyline =>
  at =>
    waves.reduce(
      (sum, [turns, share, phase = 0]) => sum + share * (0.5 + 0.5 * Math.sin((at * turns + phase) * Math.PI * 2)),
      0,
    )

/** Land under a skyline that is so high over its foot; what lies below the foot is filled too. */
export const land =
  (skyline: Skyline, foot: number, high: number, colors: readonly string[], to = foot): Painter =>
  (ctx, w, h) => {
    const steps = 160
    const points = Array.from(
      { length: steps + 1 },
      (_, i) => [(w * i) / steps, foot - high * skyline(i / steps)] as const,
    )
    shape(ctx, [[0, h], ...points, [w, h]])
    ctx.fillStyle = wash(ctx, colors, foot - high, to)
    ctx.fill()
  }

/** The crowns of a wood, from the skyline of such a land some way down its slope. */
export const woods = (skyline: Skyline, foot: number, high: number, color: string): Painter =>
  wrapped((ctx, w) => {
    const roll = dice(high)
    for (let row = 0; row < 4; row++) {
      for (let i = 0; i < 44; i++) {
        const at = (i + roll()) / 44
        const [x, y, radius] = [w * at, foot - high * skyline(at) + row * 24 + roll() * 16, 13 + roll() * 11]
        const shades = [lighter(color, 0.06 + roll() * 0.12), color, darker(color, 0.08)]
        disc(ctx, x, y, radius, glow(ctx, x - radius * 0.3, y - radius * 0.6, radius * 1.7, shades))
      }
    }
  })

interface Plates {
  readonly color: string
  readonly joint: string
  /** Of one row. */
  readonly count: number
  readonly rows?: number
  /** How far the corners are off a regular pattern: 0 for flagstones, 1 for dried mud. */
  readonly rough?: number
  /** Six corners instead of four. */
  readonly isHexagonal?: boolean
  /** Width of the joints beside the player. */
  readonly gap?: number
}

/** Flagstones, clods of mud, floes, basalt: plates that cover the floor below a height, in rows that grow towards the player. */
export const plates = (
  top: number,
  { color, joint, count, rows = 9, rough = 0, isHexagonal = rough > 0, gap = 3 }: Plates,
): Painter =>
  wrapped((ctx, w, h) => {
    const roll = dice(count * 7 + rows)
    const yOf = (row: number) => top + (h + 40 - top) * (row / rows) ** 1.5
    // Three corners of a plate lie on its upper edge, three on its lower one; the next plate shares the outer ones.
    const around = count * 2
    const corners = Array.from({ length: rows + 1 }, (_, row) => {
      const high = yOf(row + 1) - yOf(row)
      return Array.from({ length: around }, (_, k) => {
        const bend = isHexagonal ? ((k + row) % 2 ? -0.2 : 0.2) : 0
        return [k + (roll() - 0.5) * rough, yOf(row) + high * (bend + (roll() - 0.5) * rough * 0.3)] as const
      })
    })
    const corner = (row: number, k: number): [number, number] => {
      const [x, y] = corners[row]?.[k % around] ?? [0, 0]
      return [((x + (k < around ? 0 : around)) * w) / around, y]
    }
    ctx.lineJoin = 'round'
    ctx.strokeStyle = joint
    for (let row = 0; row < rows; row++) {
      ctx.lineWidth = gap * (0.3 + 0.7 * (row / rows))
      for (let first = row % 2; first < around; first += 2) {
        const upper = [0, 1, 2].map(k => corner(row, first + k))
        const lower = [2, 1, 0].map(k => corner(row + 1, first + k))
        shape(ctx, [...upper, ...lower])
        ctx.fillStyle = darker(lighter(color, roll() * 0.08), (row / rows) * 0.3)
        ctx.fill()
        ctx.stroke()
      }
    }
  })

/** Ripples of sand, drifts of snow: flat crescents, lit from above, that grow towards the player. */
export const ripples = (top: number, light: string, dark: string, count: number): Painter =>
  wrapped((ctx, w, h) => {
    const roll = dice(count)
    for (let i = 0; i < count; i++) {
      const near = i / count
      const [x, y] = [roll() * w, top + (h - top) * near]
      const [half, high] = [w * (0.03 + near * 0.05) * (0.6 + roll()), 2 + near * 7]
      const arc = (lift: number) => `M${x - half} ${y}q${half} ${-high * lift} ${half * 2} 0`
      fill(ctx, `${arc(3)}q${-half} ${-high * 1.4} ${-half * 2} 0Z`, light)
      fill(ctx, `${arc(1.6)}q${-half} ${high * 0.5} ${-half * 2} 0Z`, dark)
    }
  })

/** Slanting beams of light from above. */
export const beams = (color: string, count: number, lean: number, strength: number): Painter =>
  wrapped((ctx, w) => {
    const roll = dice(count)
    for (let i = 0; i < count; i++) {
      const [x, wide, long] = [(w * (i + roll() * 0.7)) / count, 30 + roll() * 80, 420 + roll() * 100]
      ctx.fillStyle = wash(ctx, [sheer(color, strength * (0.5 + roll() * 0.5)), sheer(color, 0)], 0, long)
      shape(ctx, [
        [x, 0],
        [x + wide, 0],
        [x + wide * 1.8 + lean * long, long],
        [x + lean * long, long],
      ])
      ctx.fill()
    }
  })

const shaded = (ctx: Canvas, color: string) => wash(ctx, [lighter(color, 0.16), color, darker(color, 0.16)], -100, 0)

/** A table mountain with its layers of stone and the scree at its foot. */
export const mesa =
  (color: string): Prop =>
  (ctx, roll) => {
    const wide = 70 + roll() * 70
    const steps = [-wide, -wide * 0.4, wide * 0.1, wide * 0.6, wide].map(x => `L${x} ${-96 - roll() * 5}`).join('')
    fill(ctx, `M${-wide - 70} 0L${-wide - 12} -44${steps}L${wide + 12} -42L${wide + 80} 0Z`, shaded(ctx, color))
    fill(
      ctx,
      `M${wide * 0.45} -97L${wide} -97L${wide + 12} -42L${wide + 80} 0H${wide * 0.7}L${wide * 0.5} -46Z`,
      sheer(darker(color, 0.5), 0.16),
    )
    for (const y of [-86, -72, -62, -46])
      line(ctx, `M${-wide - 2} ${y}q${wide} ${4 + roll() * 4} ${wide * 2 + 4} 0`, sheer(darker(color, 0.5), 0.22), 1.6)
    for (let x = -wide + 12; x < wide; x += 16 + roll() * 14)
      line(ctx, `M${x} -94l${roll() * 4 - 2} ${16 + roll() * 30}`, sheer(lighter(color, 0.5), 0.3), 2)
  }

/** A mountain of ice and rock, cut in planes: its right side lies in the shade. */
export const peak =
  (rock: string, snow: string): Prop =>
  (ctx, roll) => {
    const lean = roll() * 24 - 12
    fill(
      ctx,
      `M-120 0L-74 -42L-52 -50L${lean - 18} -86L${lean} -100L${lean + 20} -76L56 -46L78 -38L124 0Z`,
      wash(ctx, [snow, snow, lighter(rock, 0.3)], -100, 0),
    )
    fill(
      ctx,
      `M${lean} -100L${lean + 20} -76L56 -46L78 -38L124 0H22L38 -22L12 -44L${lean + 10} -66Z`,
      wash(ctx, [rock, lighter(rock, 0.25)], -100, 0),
    )
    fill(ctx, `M${lean - 18} -86L${lean - 9} -70L${lean - 28} -50L-30 -22L-62 0H-84L-48 -34L-40 -52Z`, sheer(rock, 0.5))
    fill(ctx, `M56 -46L62 -28L90 -10L100 0H84L56 -18L44 -34Z`, sheer(snow, 0.5))
  }
