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
  lit,
  mix,
  oval,
  type Painter,
  shadow,
  sheer,
  wash,
} from './brush.ts'
import { drawMotif, type Motif } from './emblems.ts'

// Things that stand in a landscape, and how they are spread over a layer of a fight's ground.

/** Draws one thing, about 100 high, that stands on 0, 0. */
export type Prop = (ctx: Canvas, roll: () => number) => void
type Span = readonly [from: number, to: number]

const PROP_HEIGHT = 100

/** Heights in a layer's picture, from its upper edge. */
export const bands = {
  sky: [70, 230],
  air: [60, 520],
  /** Where the floor hides the feet of what stands behind it. */
  horizon: [508, 520],
  /** The floor behind the fighters: what stands lower would stand before the second hero. */
  verge: [512, 520],
  /** All of the floor, for what lies flat. */
  floor: [525, 700],
  /** The lower edge. */
  edge: [716, 730],
} as const satisfies Record<string, Span>

const within = ([from, to]: Span, share: number) => from + (to - from) * share

export const together =
  (...painters: Painter[]): Painter =>
  (...canvas) => {
    for (const painter of painters) painter(...canvas)
  }

/** What crosses an edge comes in at the other, so that panels join. */
export const wrapped =
  (painter: Painter): Painter =>
  (ctx, w, h, look) => {
    for (const shift of [-w, 0, w]) {
      ctx.save()
      ctx.translate(shift, 0)
      painter(ctx, w, h, look)
      ctx.restore()
    }
  }

function drawProp(ctx: Canvas, prop: Prop, x: number, y: number, height: number, seed: number): void {
  ctx.save()
  ctx.translate(x, y)
  ctx.scale(height / PROP_HEIGHT, height / PROP_HEIGHT)
  ctx.lineCap = 'round'
  ctx.lineJoin = 'round'
  prop(ctx, dice(seed))
  ctx.restore()
}

/** No prop reaches further to its sides, in shares of its height. */
const PROP_REACH = 4.2

/** A prop at a share of the picture's width. What crosses an edge comes in at the other. */
export const place =
  (prop: Prop, at: number, y: number, height: number, seed = 1): Painter =>
  (ctx, w) => {
    const reach = height * PROP_REACH
    for (const x of [w * at - w, w * at, w * at + w]) {
      if (x > -reach && x < w + reach) drawProp(ctx, prop, x, y, height, seed)
    }
  }

/** Props that stand beside the route on a chapter's map, the nearest last. */
export const wayside =
  (...things: readonly (readonly [prop: Prop, x: number, y: number, height: number])[]): Painter =>
  ctx => {
    for (const [i, [prop, x, y, height]] of things.entries()) drawProp(ctx, prop, x, y, height, i + 2)
  }

/** So many of a prop, loosely in a row. Those that stand lower are nearer, and so larger. */
export function strew(prop: Prop, count: number, ys: Span, heights: Span): Painter {
  const roll = dice(count * 31 + ys[0] + heights[0])
  const placeOne = (_: unknown, i: number) => {
    const near = roll()
    return place(prop, (i + roll() * 0.8) / count, within(ys, near), within(heights, near), 7 + i * 13)
  }
  return together(...Array.from({ length: count }, placeOne))
}

/** A motif that stands in the landscape, turned by so many degrees, with the fine lines of a large one. */
export const thing =
  (motif: Motif, color: string, turn = 0): Prop =>
  ctx => {
    ctx.translate(0, -44)
    ctx.rotate((turn * Math.PI) / 180)
    ctx.scale(0.5, 0.5)
    drawMotif(ctx, motif, 0, 0, 200, color)
  }

/** It stuck in the ground when it fell. */
export const fallenSword = thing('sword', '#8c99a6', 128)

const shaded = (ctx: Canvas, color: string) => wash(ctx, [lighter(color, 0.2), color, darker(color, 0.25)], -100, 0)

/** A tree; bare without the colour of its crown. */
export const tree =
  (bark: string, crown?: string): Prop =>
  (ctx, roll) => {
    const tips: (readonly [number, number])[] = []
    const grow = (x: number, y: number, lean: number, length: number, forks: number): void => {
      const [toX, toY] = [x + Math.sin(lean) * length, y - Math.cos(lean) * length]
      line(
        ctx,
        `M${x} ${y}Q${(x + toX) / 2 + (roll() - 0.5) * 10} ${(y + toY) / 2} ${toX} ${toY}`,
        bark,
        0.8 + forks ** 1.4,
      )
      if (forks < 2) tips.push([toX, toY])
      if (forks)
        for (const side of [-1, 1]) grow(toX, toY, lean + side * (0.3 + roll() * 0.4), length * 0.72, forks - 1)
    }
    grow(0, 0, (roll() - 0.5) * 0.3, 34, 4)
    if (!crown) return
    for (const [x, y] of tips) oval(ctx, x, y, 13, 7, darker(crown, 0.18))
    for (const [x, y] of tips) oval(ctx, x - 1, y - 2.5, 10, 5, lighter(crown, roll() * 0.3))
  }

/** A round light: a sun, a firefly, a flake, a will-o'-the-wisp. */
export const spark =
  (color: string): Prop =>
  ctx => {
    disc(ctx, 0, 0, 150, glow(ctx, 0, 0, 150, [sheer(color, 0.7), sheer(color, 0.2), sheer(color, 0)]))
    disc(ctx, 0, 0, 45, lighter(color, 0.45))
  }

export const boulder =
  (color: string): Prop =>
  (ctx, roll) => {
    const peak = roll() * 40 - 20
    fill(ctx, `M-80 0L-62 -52L${peak - 16} -100L${peak + 26} -88L66 -40L84 0Z`, shaded(ctx, color))
    fill(ctx, `M${peak + 26} -88L66 -40L84 0H18L${peak + 4} -46Z`, sheer(darker(color, 0.5), 0.4))
  }

/** A boulder that hangs in the air, its peak downwards. */
export const floatingRock =
  (color: string): Prop =>
  (ctx, roll) => {
    ctx.scale(1, -1)
    boulder(color)(ctx, roll)
    oval(ctx, 2, 0, 82, 9, lighter(color, 0.3))
  }

export const crystals =
  (color: string): Prop =>
  (ctx, roll) => {
    for (const lean of [-0.5, 0.45, 0]) {
      const [x, high] = [lean * 70, lean ? 45 + roll() * 25 : 100]
      fill(
        ctx,
        `M${x / 2 - 11} 0L${x - 13} ${14 - high}L${x} ${-high}L${x + 13} ${16 - high}L${x / 2 + 11} 0Z`,
        shaded(ctx, color),
      )
      fill(ctx, `M${x / 2 - 11} 0L${x - 13} ${14 - high}L${x} ${-high}L${x / 2} 0Z`, sheer('#ffffff', 0.35))
    }
  }

/** A fissure that lies flat, and narrows towards its ends. */
export const crack =
  (color: string): Prop =>
  (ctx, roll) => {
    const split = (x: number, y: number, way: number, width: number): void => {
      if (width < 0.5) return
      const [toX, toY] = [x + way * (10 + roll() * 14), y + (roll() - 0.5) * 13]
      line(ctx, `M${x} ${y}L${toX} ${toY}`, color, width)
      split(toX, toY, way, width * 0.74)
      if (roll() > 0.6) split(toX, toY, way * (roll() > 0.3 ? 0.8 : -0.6), width * 0.5)
    }
    for (const way of [-1, 1]) split(0, 0, way, 2.6)
  }

export const pool =
  (color: string): Prop =>
  ctx => {
    oval(ctx, 0, 0, 104, 15, sheer(darker(color, 0.5), 0.5))
    oval(ctx, 0, 1, 98, 12, wash(ctx, [color, lighter(color, 0.4)], -12, 12))
    line(ctx, 'M-50 -2h44M14 5h38', sheer('#ffffff', 0.5), 1.6)
  }

export const flowers =
  (color: string): Prop =>
  (ctx, roll) => {
    for (const x of [-50, -18, 16, 48]) {
      const top = -55 - roll() * 40
      line(ctx, `M${x * 0.6} 0Q${x * 0.7} -40 ${x} ${top}`, '#2f4a3a', 4)
      line(ctx, `M${x - 22} ${top - 16}q22 30 44 0M${x - 11} ${top - 24}q11 46 22 0M${x} ${top}v-26`, color, 5)
    }
  }

/** A breaking wave with its foam. */
export const breaker =
  (color: string): Prop =>
  ctx => {
    fill(ctx, 'M-170 0Q-70 -14 -30 -74Q0 -112 48 -92Q72 -76 60 -58Q36 -76 22 -52Q24 -12 150 0Z', shaded(ctx, color))
    line(
      ctx,
      'M-40 -60Q-6 -112 48 -92Q72 -76 60 -58M-84 -16Q-36 -30 -14 -66M-30 -10Q-8 -24 -2 -48',
      sheer('#ffffff', 0.8),
      6,
    )
  }

export const wreck: Prop = ctx => {
  ctx.rotate(-0.16)
  line(ctx, 'M4 -10V-100M-40 -10V-58', '#4a3628', 3)
  fill(ctx, 'M-20 -92L34 -98Q44 -70 38 -44L26 -52L18 -38L4 -48L-8 -40L-22 -46Q-14 -68 -20 -92Z', '#c9a880')
  line(ctx, 'M-18 -78L38 -83M-17 -64L40 -68', '#7a5a3c', 1.2)
  fill(ctx, 'M-78 -34Q-40 -18 40 -22L84 -40Q72 2 40 14H-50Z', shaded(ctx, '#6b4a34'))
  line(ctx, 'M-70 -22Q0 -4 76 -26M-62 -8Q0 6 68 -12', '#3a2a20', 1.2)
}

export const lightning: Prop = ctx => {
  const path = 'M0 -100l-9 24l10 5l-14 30l8 3L-14 0M1 -71l16 16l-3 12l12 16'
  line(ctx, path, sheer('#b9d0ff', 0.2), 5)
  line(ctx, path, '#f4f8ff', 1)
}

export const raindrop: Prop = ctx => line(ctx, 'M0 0l26 -100', sheer('#dce8f4', 0.35), 3)

/** A curtain of northern light. */
export const aurora =
  (color: string): Prop =>
  (ctx, roll) => {
    const phase = roll() * 7
    for (let x = -240; x < 240; x += 3) {
      const foot = 22 * Math.sin(x / 62 + phase)
      const strength = 0.5 * (1 - Math.abs(x) / 240)
      const light = [0, 0.2, 0.45, 0.75, 1, 0].map(share => sheer(color, strength * share))
      box(ctx, x, foot - 100, 3, 120, 0, wash(ctx, light, foot - 100, foot + 20))
    }
  }

/** A slab with columns of writing under a rounded head, on a foot of stone. */
export const stele =
  (color: string): Prop =>
  (ctx, roll) => {
    ctx.rotate((roll() - 0.5) * 0.16)
    const [edge, writing] = [darker(color, 0.4), sheer(darker(color, 0.6), 0.75)]
    fill(ctx, 'M-36 5L-32 -13H32L36 5Z', shaded(ctx, darker(color, 0.18)))
    fill(ctx, 'M-23 -12V-76Q-29 -79 -27 -85Q-20 -101 0 -101Q20 -101 27 -85Q29 -79 23 -76V-12Z', shaded(ctx, color))
    fill(ctx, 'M13 -12V-76Q20 -80 18 -88Q15 -97 6 -100.5Q20 -99 27 -85Q29 -79 23 -76V-12Z', sheer(edge, 0.45))
    line(ctx, 'M-22 -75H22M-32 -13H32', edge, 2)
    // two curls face each other in the head, as dragons do
    line(ctx, 'M-3 -82Q-15 -80 -15 -88Q-13 -94 -8 -89M3 -82Q15 -80 15 -88Q13 -94 8 -89', edge, 2)
    for (const x of [-12, 0, 12]) {
      for (let y = -67; y < -22 - roll() * 12; y += 7.5) line(ctx, `M${x - 3} ${y}h6m-3 -2v4.5`, writing, 1.5)
    }
  }

/** A column of a hall; a broken one ends in a jagged edge. */
export const column =
  (color: string, broken = false): Prop =>
  (ctx, roll) => {
    if (broken) ctx.rotate((roll() - 0.5) * 0.4)
    const top = broken ? 'V-100l4 2l2 5l4 -2l3 6l5 1' : 'V-96h-5v-4h28v4h-5'
    fill(ctx, `M-9 0${top}V0Z`, wash(ctx, [lighter(color, 0.3), color, darker(color, 0.3)], -9, 9, true))
    line(ctx, 'M-8 -14Q0 -16 8 -26M-8 -38Q0 -40 8 -50M-8 -62Q0 -64 8 -74', sheer('#e0ad4e', 0.8), 2)
    box(ctx, -14, -6, 28, 9, 2, darker(color, 0.15))
  }

/** A heap of cloud with a flat foot. Each puff hides what lies behind it, and is lit from the upper left. */
export const billow =
  (color: string): Prop =>
  (ctx, roll) => {
    const puffs = [-150, -100, -50, 4, 58, 108, 152].map(x => {
      const radius = 60 - Math.abs(x) * 0.24 + roll() * 18
      return { x: x + roll() * 12, y: -radius * 0.5, radius }
    })
    const light = lit(color)
    const shades = [light, mix(light, color, 0.6), color, shadow(color)]
    ctx.save()
    ctx.beginPath()
    ctx.ellipse(0, -100, 250, 112, 0, 0, 7)
    ctx.clip()
    for (const { x, y, radius } of puffs.toSorted((one, other) => other.radius - one.radius)) {
      // lit from above: dark sides would make balls of them
      const [lightX, lightY, reach] = [x - radius * 0.1, y - radius * 0.75, radius * 1.8]
      disc(ctx, x, y, radius, glow(ctx, lightX, lightY, reach, shades))
    }
    ctx.restore()
  }

/** Clouds from a height down to the lower edge, heap before heap, where there is no ground. */
export const cloudSea =
  (color: string, top: number): Painter =>
  (ctx, w, h, look) => {
    const rows = 4
    for (let row = 0; row < rows; row++) {
      const near = row / (rows - 1)
      const [y, high] = [top + (h - top) * near * 0.9, (h - top) * (0.24 + 0.2 * near)]
      const shade = mix(color, '#8fa3bd', 0.36 * (1 - near))
      box(ctx, 0, y - high * 0.1, w, h, 0, wash(ctx, [sheer(shade, 0), shade], y - high * 0.1, y + high * 0.12))
      strew(billow(shade), Math.ceil(w / (high * 2.1)), [y, y + high * 0.16], [high * 0.85, high * 1.15])(
        ctx,
        w,
        h,
        look,
      )
    }
  }

/** Flagstones from a height down to the picture's lower edge. */
export const paving =
  (color: string, top: number): Painter =>
  (ctx, w, h) => {
    box(ctx, 0, top, w, h - top, 0, wash(ctx, [lighter(color, 0.25), color, darker(color, 0.3)], top, h))
    const joint = sheer(darker(color, 0.5), 0.3)
    for (let [y, row] = [top, 0]; y < h; row++) {
      const [deep, stones] = [14 + row * 9, 20 - row * 2]
      box(ctx, 0, y, w, 1.5, 0, joint)
      for (let i = 0; i < stones; i++) line(ctx, `M${((i + 0.6) * w) / stones} ${y}l${-deep * 0.4} ${deep}`, joint, 1.5)
      y += deep
    }
  }
