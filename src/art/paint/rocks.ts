/*
 * Paints mist, rock and old pines in ink wash for other landscapes to place. The painters work at
 * a point and size of the caller's choice and undo their shifts, scales and clips before they end.
 * In a crag one height function, shaped by the dice, draws the outline, bounds the strokes, finds
 * room for the woods and is handed back at the end, so a caller can set things right on the crest.
 */
import { jade } from '../style.ts'
import { type Canvas, darker, dice, disc, glow, lighter, mix, sheer, wash } from './brush.ts'

const MIST = '#f7eed7'

/** Mist in a flat bank. */
export function mist(ctx: Canvas, x: number, y: number, w: number, h: number, opacity: number): void {
  ctx.save()
  ctx.translate(x, y)
  // A round glow is squashed into a flat one: 1300 wide and 130 high gives a scale of 0.1. The
  // width must not be 0.
  ctx.scale(1, h / w)
  disc(ctx, 0, 0, w / 2, glow(ctx, 0, 0, w / 2, [sheer(MIST, opacity), sheer(MIST, opacity * 0.62), sheer(MIST, 0)]))
  ctx.restore()
}

/** Steep pillars of rock in ink wash, dark at the crest and lost in mist at the foot. Answers the height of the crest. */
export function crag(ctx: Canvas, x: number, foot: number, w: number, h: number, color: string, seed: number) {
  const roll = dice(seed)
  const pillars = [0, 1, 2, 3].map(i => ({
    at: i ? 0.2 + roll() * 0.6 : 0.42 + roll() * 0.16,
    wide: i ? 0.12 + roll() * 0.12 : 0.2 + roll() * 0.05,
    high: i ? 0.36 + roll() * 0.48 : 1,
  }))
  const rough = [roll() * 7, roll() * 7]
  const crest = (at: number) => {
    const top = Math.max(
      ...pillars.map(({ at: middle, wide, high }) => {
        // Distance from the pillar's middle, with 1 at its side. Halfway out the rock still has 92
        // % of its height and at 0.9 about 47 %, hence the steep sides. Beyond 1 the power would
        // be taken of a negative number, so the pillar counts as 0 there.
        const away = Math.abs(at - middle) / wide
        return away < 1 ? high * (1 - away ** 2.8) ** 0.55 : 0
      }),
    )
    const slope = 0.3 * (1 - Math.abs(at - 0.5) * 2)
    const noise = 0.022 * Math.sin(at * 41 + rough[0]!) + 0.014 * Math.sin(at * 83 + rough[1]!)
    return Math.max(slope, top) + noise * Math.min(1, top * 3)
  }
  const left = x - w / 2
  ctx.save()
  ctx.beginPath()
  ctx.moveTo(left, foot)
  for (let i = 0; i <= 90; i++) ctx.lineTo(left + (w * i) / 90, foot - h * crest(i / 90))
  ctx.lineTo(left + w, foot)
  ctx.closePath()
  ctx.fillStyle = wash(
    ctx,
    [darker(color, 0.1), color, sheer(color, 0.8), sheer(color, 0.3), sheer(color, 0)],
    foot - h,
    foot,
  )
  ctx.fill()
  // The clip keeps the strokes inside the rock. It is lifted by the restore before the woods,
  // whose crowns may stick out over the crest.
  ctx.clip()
  // dry strokes down the sides
  ctx.lineCap = 'round'
  for (let i = 0; i < 44; i++) {
    const at = 0.1 + roll() * 0.8
    const high = h * crest(at)
    const top = foot - high * (1 - roll() * 0.5)
    const long = high * (0.1 + roll() * 0.2)
    const from = left + w * at
    ctx.strokeStyle = roll() > 0.45 ? sheer(darker(color, 0.5), 0.17) : sheer(lighter(color, 0.7), 0.15)
    ctx.lineWidth = 0.8 + roll() * w * 0.016
    // the foot is lost in mist
    if (top + long > foot - h * 0.12) continue
    ctx.beginPath()
    ctx.moveTo(from, top)
    ctx.quadraticCurveTo(from + w * 0.008, top + long * 0.4, from + w * (at - 0.5) * 0.09, top + long)
    ctx.stroke()
  }
  ctx.restore()
  // woods on the crests
  for (let i = 0; i < 60; i++) {
    const at = 0.16 + roll() * 0.68
    const high = crest(at)
    // Trees need a place above 0.42 that is nearly level: the crest may change by 0.05 of the
    // height over 0.02 of the width.
    if (high < 0.42 || Math.abs(crest(at + 0.01) - crest(at - 0.01)) > 0.05) continue
    const size = w * (0.008 + roll() * 0.012)
    ctx.beginPath()
    ctx.ellipse(left + w * at, foot - h * high + size * 0.3, size * 1.5, size * 0.8, 0, 0, 7)
    ctx.fillStyle = sheer(mix(darker(color, 0.35), jade.deep, 0.4), 0.6)
    ctx.fill()
  }
  return (at: number) => foot - h * crest(at)
}

/** An old pine that leans out over the water; `way` is -1 to the left. */
export function leaningPine(ctx: Canvas, x: number, y: number, size: number, way: number): void {
  const bark = '#2b2521'
  ctx.save()
  ctx.translate(x, y)
  ctx.scale((way * size) / 100, size / 100)
  ctx.strokeStyle = bark
  ctx.lineCap = 'round'
  for (const [path, wide] of [
    ['M-6 14C4 -14 -10 -34 12 -58C30 -76 52 -70 78 -86', 7],
    ['M8 -50C-2 -66 -14 -72 -26 -90', 4],
    ['M40 -73C54 -62 70 -62 92 -58', 3.4],
    ['M2 -30C18 -38 30 -36 44 -36', 3],
  ] as const) {
    ctx.lineWidth = wide
    ctx.stroke(new Path2D(path))
  }
  for (const [dx, dy, wide] of [
    [48, -38, 26],
    [-28, -92, 30],
    [96, -60, 30],
    [22, -72, 28],
    [56, -84, 32],
    [86, -92, 30],
  ] as const) {
    // Three ovals make one pad of needles, the upper ones 3 units higher, smaller and paler than
    // the one below, as if lit from above.
    for (const [lift, share, color] of [
      [0, 1, '#1d4038'],
      [-3, 0.86, '#2d5d4c'],
      [-6, 0.6, '#4d8066'],
    ] as const) {
      ctx.beginPath()
      ctx.ellipse(dx, dy + lift, wide * share, wide * 0.24 * share, 0, 0, 7)
      ctx.fillStyle = color
      ctx.fill()
    }
  }
  ctx.restore()
}
