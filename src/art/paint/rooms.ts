/*
 * Paints the inside of a hall, and single things to set into a picture: a lantern, a furnace, an
 * altar and a market stall. Such a thing is placed by a point and one size, from which its
 * measures follow, so it can be painted small or large. The room goes from the back wall forward
 * through windows, floor, columns and beam to the lanterns, and ends with a glow that darkens its
 * edges.
 */
import { cinnabar, gold, ink, jade, paper } from '../style.ts'
import { box, type Canvas, darker, disc, glow, lighter, type Painter, rim, shape, sheer, wash } from './brush.ts'
import { drawMotif } from './emblems.ts'
import { roof } from './halls.ts'

/** Where the back wall meets the floor, as a share of the height. */
const HORIZON = 0.66
const BAYS = 7

/**
 * Lays just the path, so the caller has to fill or stroke it before the next one begins.
 */
function oval(ctx: Canvas, x: number, y: number, rx: number, ry: number): void {
  ctx.beginPath()
  ctx.ellipse(x, y, rx, ry, 0, 0, Math.PI * 2)
}

/** A paper lantern around a point, with its cord and its shine. */
export function lantern(ctx: Canvas, x: number, y: number, radius: number, color: string = cinnabar.base): void {
  disc(ctx, x, y, radius * 3, glow(ctx, x, y, radius * 3, [sheer(gold.light, 0.4), sheer(gold.light, 0)]))
  box(ctx, x - 1, y - radius * 2.6, 2, radius * 4.4, 0, gold.deep)
  box(ctx, x - radius * 0.45, y - radius * 0.98, radius * 0.9, radius * 1.96, 3, gold.base)
  oval(ctx, x, y, radius, radius * 0.84)
  ctx.fillStyle = glow(ctx, x, y, radius, [gold.light, lighter(color, 0.15), darker(color, 0.15)])
  ctx.fill()
  ctx.strokeStyle = sheer(darker(color, 0.5), 0.4)
  ctx.lineWidth = 1
  for (const share of [0.3, 0.7]) {
    oval(ctx, x, y, radius * share, radius * 0.84)
    ctx.stroke()
  }
  box(ctx, x - radius * 0.14, y + radius * 1.25, radius * 0.28, radius * 0.8, 2, color)
}

/** One turn of the meander that runs around old bronze, in a square of 1. */
const MEANDER = [0, 1, 0, 0, 0.8, 0, 0.8, 0.72, 0.36, 0.72, 0.36, 0.36] as const

/** A great bronze cauldron over its fire, whose middle is at x, y. */
export function furnace(ctx: Canvas, x: number, y: number, size: number): void {
  const unit = size / 64
  const foot = y + 29 * unit
  disc(ctx, x, foot, 30 * unit, glow(ctx, x, foot, 30 * unit, [sheer('#ffb45e', 0.75), sheer('#ff8a3c', 0)]))
  for (const [dx, high] of [
    [-10, 17],
    [10, 17],
    [0, 22],
  ] as const)
    drawMotif(ctx, 'flame', x + dx * unit, foot - 5 * unit, high * unit, cinnabar.base)
  drawMotif(ctx, 'cauldron', x, y, size, '#8a6a3a')
  ctx.lineWidth = Math.max(1, 0.5 * unit)
  ctx.strokeStyle = sheer('#5c3d14', 0.75)
  for (const [top, high, half] of [
    [-16.6, 4.2, 25],
    [1, 3, 19],
  ] as const) {
    // A turn is 0.8 of its height wide and the next one starts after 1.2. The upper band is 4.2
    // high, so a step is 5.04 and floor(50 / 5.04) = 9 whole turns fit; starting half of them to
    // the left keeps the band about centred.
    const step = high * 1.2
    const count = Math.floor((2 * half) / step)
    for (let turn = 0; turn < count; turn++) {
      const left = x + (turn - count / 2) * step * unit
      ctx.beginPath()
      for (let at = 0; at < MEANDER.length; at += 2)
        ctx.lineTo(left + (MEANDER[at] ?? 0) * high * unit, y + (top + (MEANDER[at + 1] ?? 0) * high) * unit)
      ctx.stroke()
    }
  }
}

/** Three round steps of stone with a shining ring on top, whose middle is at x, y: something can stand there. */
export function altar(ctx: Canvas, x: number, y: number, w: number, light: string = gold.light): void {
  const [step, flat] = [w * 0.04, 0.2]
  // The lowest step comes first so that the higher ones cover it. At a width of 500 the radii are
  // 250, 210 and 170, and the tops lie 40, 20 and 0 below y.
  for (const level of [2, 1, 0]) {
    const [radius, top] = [w * (0.34 + level * 0.08), y + level * step]
    const side = wash(ctx, ['#6f6656', '#b3a68a', '#5f574a'], x - radius, x + radius, true)
    oval(ctx, x, top + step, radius, radius * flat)
    ctx.fillStyle = side
    ctx.fill()
    box(ctx, x - radius, top, radius * 2, step, 0, side)
    oval(ctx, x, top, radius, radius * flat)
    ctx.fillStyle = wash(ctx, [paper.shade, paper.base], top - radius * flat, top + radius * flat)
    ctx.fill()
  }
  ctx.strokeStyle = darker(light, 0.2)
  ctx.lineWidth = Math.max(1, w * 0.006)
  for (const radius of [w * 0.29, w * 0.2]) {
    oval(ctx, x, y, radius, radius * flat)
    ctx.stroke()
  }
  // Light that rises from the inner ring and fades to all sides
  for (const [high, from] of [
    [w * 0.5, -1],
    [w * 0.2 * flat, 0],
  ] as const) {
    ctx.save()
    ctx.translate(x, y)
    ctx.scale(w * 0.2, high)
    ctx.fillStyle = glow(ctx, 0, 0, 1, [sheer(light, 0.4), sheer(light, 0.16), sheer(light, 0)])
    // Half of a round glow is filled each time: the upper half stretched to half the width in
    // height, so the light rises, and the lower half as flat as the inner ring, so the light ends
    // at its front edge.
    ctx.fillRect(-1, from, 2, 1)
    ctx.restore()
  }
}

/** A market stall that stands on x, y, with goods on its counter. */
export function stall(ctx: Canvas, x: number, y: number, w: number, tiles: string = jade.deep): void {
  const [left, high] = [x - w * 0.36, w * 0.5]
  box(ctx, left, y - high, w * 0.72, high, 0, wash(ctx, ['#3a2519', '#8d5430'], y - high, y))
  // At a width of 200 the goods have their middle 44 above the ground and a radius of 9. The
  // counter, painted next, begins at 38 and hides their lowest 3 pixels, so they seem to lie
  // behind its edge.
  for (const [i, color] of [cinnabar.base, gold.base, jade.light, paper.base, cinnabar.light].entries()) {
    disc(ctx, left + w * (0.12 + i * 0.12), y - high * 0.44, w * 0.045, color)
  }
  box(
    ctx,
    left - w * 0.02,
    y - high * 0.38,
    w * 0.76,
    high * 0.38,
    2,
    wash(ctx, ['#b9814a', '#6b3a26'], y - high * 0.38, y),
  )
  for (const side of [-1, 1]) box(ctx, x + side * w * 0.36 - w * 0.015, y - high, w * 0.03, high, 0, cinnabar.deep)
  roof(ctx, x, y - high, w, w * 0.2, tiles)
  for (const side of [-1, 1]) lantern(ctx, x + side * w * 0.43, y - high * 0.78, w * 0.045)
}

function lattice(ctx: Canvas, x: number, y: number, w: number, h: number, light: string, wood: string): void {
  box(ctx, x, y, w, h, 2, wash(ctx, [lighter(light, 0.3), darker(light, 0.25)], y, y + h))
  for (let i = 1; i < 6; i++) box(ctx, x + (w * i) / 6 - 1, y, 2, h, 0, sheer(wood, 0.7))
  for (let i = 1; i < 8; i++) box(ctx, x, y + (h * i) / 8 - 1, w, 2, 0, sheer(wood, 0.7))
  rim(ctx, x, y, w, h, 2, wood, w * 0.04)
}

function tiledFloor(ctx: Canvas, w: number, h: number, color: string): void {
  const top = h * HORIZON
  box(ctx, 0, top, w, h - top, 0, wash(ctx, [darker(color, 0.35), lighter(color, 0.12), darker(color, 0.45)], top, h))
  const joint = sheer(ink.black, 0.22)
  // The power makes the rows grow towards the front: the first joint lies at 0.06 of the floor,
  // the third at 0.33 and the fifth at 0.75.
  for (let i = 1; i < 6; i++) box(ctx, 0, top + (h - top) * (i / 6) ** 1.6, w, 1.5, 0, joint)
  ctx.fillStyle = joint
  // Joints are w / 16 apart at the wall and w / 8 at the front, so they aim at one point, at 0.32
  // of the height.
  for (let i = -8; i <= 8; i++) {
    const [far, near] = [w / 2 + (i * w) / 16, w / 2 + (i * w) / 8]
    shape(ctx, [
      [far, top],
      [far + 1.5, top],
      [near + 3, h],
      [near, h],
    ])
    ctx.fill()
  }
}

/** The inside of a hall: `color` is that of its columns and beams, `accent` that of the light in its windows. */
export const room: Painter = (ctx, w, h, { color = cinnabar.deep, accent = gold.light }) => {
  const [foot, bay, wood] = [h * HORIZON, w / BAYS, darker(color, 0.55)]
  box(ctx, 0, 0, w, foot, 0, wash(ctx, [darker(color, 0.8), darker(color, 0.5)], 0, foot))
  for (let i = 0; i < BAYS; i++) {
    lattice(ctx, bay * (i + 0.2), h * 0.2, bay * 0.6, h * 0.3, darker(accent, 0.25), wood)
    rim(ctx, bay * (i + 0.2), h * 0.53, bay * 0.6, h * 0.09, 2, sheer(gold.base, 0.35), 2)
  }
  tiledFloor(ctx, w, h, darker(paper.rim, 0.25))
  // Columns stand on the borders between bays and windows in the middle 0.6 of a bay, so they
  // don't overlap. The columns end a little below the wall's foot, so the floor has to be there
  // already.
  for (let i = 1; i < BAYS; i++) {
    const [left, wide] = [bay * (i - 0.08), bay * 0.16]
    box(ctx, left, 0, wide, foot + h * 0.03, 0, wash(ctx, [wood, lighter(color, 0.12), wood], left, left + wide, true))
    box(ctx, left - wide * 0.15, foot + h * 0.01, wide * 1.3, h * 0.035, 5, paper.rim)
    box(ctx, left, h * 0.14, wide, h * 0.012, 0, gold.deep)
  }
  box(ctx, 0, h * 0.04, w, h * 0.07, 0, wash(ctx, [color, wood], h * 0.04, h * 0.11))
  for (const y of [0.04, 0.11]) box(ctx, 0, h * y - 1, w, 2, 0, sheer(gold.base, 0.7))
  for (const i of [1.5, 2.5, 4.5, 5.5]) lantern(ctx, bay * i, h * 0.2, h * 0.036)
  box(
    ctx,
    0,
    0,
    w,
    h,
    0,
    glow(ctx, w / 2, h * 0.55, w * 0.56, [sheer(accent, 0.14), sheer(ink.black, 0.1), sheer(ink.black, 0.6)]),
  )
}
