// What the buildings of the city are put together from. y grows downwards, and things stand on their x and y.
import {
  box,
  type Canvas,
  darker,
  dice,
  disc,
  fill,
  type Ink,
  letter,
  lighter,
  line,
  oval,
  shape,
  sheer,
  wash,
} from '../paint/brush.ts'
import { roof } from '../paint/halls.ts'
import { cinnabar, fonts, gold, ink } from '../style.ts'

export const STONE = ['#fbf3e0', '#cdbd9b'] as const
export const WOOD = '#7b5236'

export function stroke(ctx: Canvas, path: string, color: Ink, width: number): void {
  ctx.lineCap = 'round'
  line(ctx, path, color, width)
}

/** Paints around another point, turned clockwise by so many degrees. */
export function turned(ctx: Canvas, x: number, y: number, degrees: number, paint: () => void): void {
  ctx.save()
  ctx.translate(x, y)
  ctx.rotate((degrees * Math.PI) / 180)
  paint()
  ctx.restore()
}

export function column(ctx: Canvas, x: number, y: number, w: number, h: number, color: string = cinnabar.base): void {
  const sides = wash(ctx, [darker(color, 0.3), lighter(color, 0.18), darker(color, 0.35)], x - w / 2, x + w / 2, true)
  box(ctx, x - w / 2, y - h, w, h, 1, sides)
  box(ctx, x - w * 0.8, y - w * 0.7, w * 1.6, w * 0.9, 2, wash(ctx, STONE, y - w, y))
}

/** A gate of three bays under three roofs, with a character on its board. */
export function archway(ctx: Canvas, x: number, y: number, w: number, tiles: string, character: string): void {
  const high = w * 0.62
  for (const side of [-1, 1]) {
    column(ctx, x + side * w * 0.42, y, w * 0.045, high * 0.72)
    box(ctx, x + side * w * 0.31 - w * 0.13, y - high * 0.72, w * 0.26, high * 0.1, 0, darker(tiles, 0.3))
    roof(ctx, x + side * w * 0.32, y - high * 0.7, w * 0.4, w * 0.09, tiles)
    column(ctx, x + side * w * 0.19, y, w * 0.055, high)
  }
  box(ctx, x - w * 0.23, y - high, w * 0.46, high * 0.26, 0, darker(tiles, 0.4))
  roof(ctx, x, y - high, w * 0.68, w * 0.14, tiles)
  box(ctx, x - w * 0.12, y - high * 0.96, w * 0.24, w * 0.17, 2, gold.light)
  letter(ctx, character, x, y - high * 0.96 + w * 0.085, { size: w * 0.14, fill: cinnabar.deep, font: fonts.brush })
}

/** An open pavilion with a pointed roof. */
export function pavilion(ctx: Canvas, x: number, y: number, w: number, tiles: string): void {
  box(ctx, x - w * 0.42, y - w * 0.05, w * 0.84, w * 0.08, 2, wash(ctx, STONE, y - w * 0.05, y + w * 0.03))
  for (const at of [-0.3, -0.11, 0.11, 0.3]) column(ctx, x + at * w, y - w * 0.04, w * 0.045, w * 0.4)
  roof(ctx, x, y - w * 0.42, w, w * 0.18, tiles)
  roof(ctx, x, y - w * 0.6, w * 0.6, w * 0.17, tiles)
  disc(ctx, x, y - w * 0.84, w * 0.045, gold.light)
}

/** A pennant on its pole, which flies to the left where `way` is -1. */
export function pennant(ctx: Canvas, x: number, y: number, high: number, color: string, way = 1): void {
  box(ctx, x - 1.5, y - high, 3, high, 1, darker(WOOD, 0.3))
  disc(ctx, x, y - high - 2, 3.5, gold.light)
  const [top, reach] = [y - high + 3, way * high * 0.42]
  const cloth = `M${x} ${top}q${reach * 0.5} ${high * 0.16} ${reach} ${high * 0.12}q${-reach * 0.4} ${high * 0.24} ${-reach} ${high * 0.24}Z`
  fill(ctx, cloth, wash(ctx, [lighter(color, 0.2), darker(color, 0.15)], top, top + high * 0.36))
  stroke(ctx, cloth, gold.light, 1.2)
}

/** A mountain with a lit and a shaded side; `cap` is the colour of its top. */
export function peak(ctx: Canvas, x: number, y: number, w: number, h: number, color: string, cap: string): void {
  const roll = dice(Math.round(w * h))
  const slope = (side: number) =>
    [1, 0.78, 0.56, 0.34, 0.12].map((share, i) => {
      const out = (share ** 1.25 * w) / 2 + (i ? (roll() - 0.3) * w * 0.09 : 0)
      return [x + side * out, y - h * (1 - share)] as const
    })
  const [left, right, top] = [slope(-1), slope(1).toReversed(), [x, y - h] as const]
  shape(ctx, [...left, top, ...right])
  ctx.fillStyle = wash(ctx, [cap, cap, lighter(color, 0.2), color, color, darker(color, 0.15)], y - h, y)
  ctx.fill()
  shape(ctx, [top, ...right, [x + w * 0.1, y], [x - w * 0.04, y - h * 0.34], [x + w * 0.06, y - h * 0.6]])
  ctx.fillStyle = sheer(ink.black, 0.17)
  ctx.fill()
}

/** A curl of cloud, on which something can ride. */
export function puff(ctx: Canvas, x: number, y: number, w: number): void {
  for (const [at, lift, size] of [
    [-0.36, 0, 0.13],
    [0.37, 0, 0.12],
    [-0.17, -0.05, 0.17],
    [0.18, -0.04, 0.16],
    [0, 0.03, 0.17],
  ] as const) {
    const [cx, cy, r] = [x + at * w, y + lift * w, size * w]
    oval(ctx, cx, cy, r, r * 0.66, wash(ctx, ['#ffffff', '#f6f3e6', '#c3dcda'], cy - r * 0.6, cy + r * 0.66))
    stroke(ctx, `M${cx - r * 0.5} ${cy}a${r * 0.4} ${r * 0.3} 0 1 1 ${r * 0.55} ${r * 0.2}`, sheer('#8fb5b8', 0.5), 1.4)
  }
}

/** A sword that points downwards, with its tip at 0, 0. */
export function sword(ctx: Canvas, long: number): void {
  const [half, guard] = [long * 0.05, -long * 0.76]
  const steel = wash(ctx, ['#f4fbff', '#dcebf2', '#8fa9b8', '#b9cdd8'], -half, half, true)
  fill(ctx, `M0 0L${half} ${-long * 0.1}V${guard}H${-half}V${-long * 0.1}Z`, steel)
  box(ctx, -half * 0.55, -long * 0.97, half * 1.1, long * 0.2, 2, cinnabar.deep)
  box(
    ctx,
    -half * 2.6,
    guard - half,
    half * 5.2,
    half * 1.3,
    half,
    wash(ctx, [gold.light, gold.base], guard - half, guard),
  )
  disc(ctx, 0, -long * 0.97, half * 0.9, gold.base)
}
