/*
 * Paints a floating town's backdrop from back to front: sky, pale far crags, mist, then banks of
 * clouds that get darker towards the foot, with stairs between them. Waterfalls, isles and groves
 * are separate pieces for callers, which city itself doesn't draw. Clouds, isles and groves take
 * their chance from dice, so the same arguments give the same shapes.
 */
import { box, type Canvas, darker, dice, disc, glow, lighter, mix, type Painter, shape, sheer, wash } from './brush.ts'
import { stairs } from './halls.ts'
import { crag, mist } from './rocks.ts'

const SKY = ['#4f93b0', '#93c6cd', '#dcebd8', '#fdeccb'] as const
const ROCK = '#35606a'
const GRASS = ['#c2d894', '#86ad70', '#4d7f62'] as const
/** Share of the height where the sea of clouds begins. */
const HORIZON = 0.6

function sky(ctx: Canvas, w: number, h: number): void {
  box(ctx, 0, 0, w, h, 0, wash(ctx, SKY, 0, h * HORIZON))
  // Starts with the colour on which the upper wash ends, so no seam shows at the horizon. The box
  // reaches down to 1.6 times the height; city's clip cuts off the rest.
  box(ctx, 0, h * HORIZON, w, h, 0, wash(ctx, [SKY[3], '#e3ead6', '#a9cdcd', '#6fa9b3'], h * HORIZON, h))
  const [x, y, r] = [w * 0.58, h * 0.13, h * 0.055]
  const halo = [sheer('#fff6d6', 0.95), sheer('#ffefc4', 0.34), sheer('#ffefc4', 0)]
  disc(ctx, x, y, r * 5, glow(ctx, x, y, r * 5, halo))
  disc(ctx, x, y, r, '#fffbe9')
}

/** A bank of clouds: round heads with curls of light, and a foot that is lost in the air. */
export function clouds(ctx: Canvas, x: number, y: number, w: number, h: number, shade: string, seed: number): void {
  const roll = dice(seed)
  const count = Math.round((w / h) * 2)
  const gap = w / count
  const heads = Array.from({ length: count }, (_, i) => {
    const at = (i + 0.5) / count - 0.5
    // As at stays strictly between -0.5 and 0.5, the cosine is positive and the broken power can't
    // give NaN. It flattens the bank towards its ends: of eight heads, the outermost get a factor
    // of about 0.38.
    const high = Math.cos(at * Math.PI) ** 0.6
    const r = Math.max(gap * 0.62, h * (0.2 + roll() * 0.3) * high)
    return [x + at * w, y - roll() * h * 0.24 * high, r] as const
  })
  // All heads share one path that is filled once; filled singly, the see-through foot would be
  // denser where they overlap. The moveTo keeps straight lines from joining the circles.
  ctx.beginPath()
  for (const [cx, cy, r] of heads) {
    ctx.moveTo(cx + r, cy)
    ctx.arc(cx, cy, r, 0, Math.PI * 2)
  }
  const body = ['#fffef9', mix('#fffaf0', shade, 0.35), sheer(shade, 0.75), sheer(shade, 0)]
  ctx.fillStyle = wash(ctx, body, y - h * 0.6, y + h * 0.24)
  ctx.fill()
  ctx.lineCap = 'round'
  for (const [cx, cy, r] of heads) {
    if (r < h * 0.24) continue
    ctx.beginPath()
    ctx.arc(cx, cy, r * 0.74, Math.PI * 1.08, Math.PI * 1.7)
    ctx.arc(cx + r * 0.22, cy - r * 0.2, r * 0.36, Math.PI * 1.75, Math.PI * 2.6)
    ctx.strokeStyle = sheer(darker(shade, 0.16), 0.3)
    ctx.lineWidth = Math.max(1, h * 0.014)
    ctx.stroke()
  }
}

/** Water that falls from an edge into the clouds. */
export function waterfall(ctx: Canvas, x: number, y: number, w: number, h: number): void {
  shape(ctx, [
    [x - w * 0.4, y],
    [x + w * 0.4, y],
    [x + w * 0.6, y + h],
    [x - w * 0.6, y + h],
  ])
  ctx.fillStyle = wash(ctx, [sheer('#ffffff', 0.95), sheer('#e4f4f2', 0.8), sheer('#e4f4f2', 0)], y, y + h)
  ctx.fill()
  for (const at of [-0.22, 0.04, 0.24]) {
    // The blue is gone at 0.75 of the height and the box ends at 0.74, so no streak shows a hard
    // lower end.
    const blue = wash(ctx, [sheer('#7fb9c4', 0.75), sheer('#7fb9c4', 0)], y, y + h * 0.75)
    box(ctx, x + w * at, y + h * 0.04, w * 0.08, h * 0.7, w, blue)
  }
}

/** Rock that floats in the air, green on top. `x` and `y` are the middle of its meadow. */
export function isle(ctx: Canvas, x: number, y: number, w: number, deep: number, seed: number): void {
  // Outline and streaks draw on this one sequence in turn, so a roll that is added, dropped or
  // moved changes whatever is drawn after it.
  const roll = dice(seed)
  const edge = Array.from({ length: 23 }, (_, i) => {
    const at = i / 22
    const body = Math.sin(at * Math.PI) ** 0.9 * (0.84 + 0.16 * Math.sin(at * 13 + seed))
    return [x + w * (at - 0.5) * 0.97, y + w * 0.02 + deep * body * (0.78 + roll() * 0.3)] as const
  })
  const air = mix(ROCK, SKY[1], 0.6)
  ctx.save()
  shape(ctx, [[x - w / 2, y], ...edge, [x + w / 2, y]])
  ctx.fillStyle = wash(ctx, [lighter(ROCK, 0.22), ROCK, mix(ROCK, air, 0.5), sheer(air, 0.2)], y, y + deep)
  ctx.fill()
  ctx.clip()
  ctx.lineCap = 'round'
  for (let i = 0; i < w / 5; i++) {
    const from = x + w * (roll() - 0.5) * 0.94
    const top = y + deep * roll() * 0.45
    ctx.beginPath()
    ctx.moveTo(from, top)
    ctx.lineTo(from + (x - from) * 0.1, top + deep * (0.12 + roll() * 0.25))
    ctx.strokeStyle = roll() > 0.5 ? sheer(darker(ROCK, 0.5), 0.2) : sheer('#ffffff', 0.16)
    ctx.lineWidth = 1 + roll() * 3
    ctx.stroke()
  }
  ctx.restore()
  // The darker oval is painted first and lies 0.012 of the width lower, so a thin edge of it shows
  // below the meadow. The end angle of 7 is more than a full turn, which closes the oval.
  for (const [lift, color] of [
    [w * 0.012, darker(GRASS[2], 0.25)],
    [0, undefined],
  ] as const) {
    ctx.beginPath()
    ctx.ellipse(x, y + lift, w / 2, w * 0.05, 0, 0, 7)
    ctx.fillStyle = color ?? wash(ctx, GRASS, y - w * 0.05, y + w * 0.05)
    ctx.fill()
  }
}

/** Trees in a row, some of them in blossom. */
export function grove(ctx: Canvas, x: number, y: number, w: number, size: number, seed: number): void {
  const roll = dice(seed)
  const count = Math.max(2, Math.round(w / size / 0.9))
  for (let i = 0; i < count; i++) {
    const [cx, r] = [x + w * ((i + roll() * 0.6) / count - 0.5), size * (0.75 + roll() * 0.5)]
    // A tree in blossom takes one roll fewer than a green one, since only the green mix rolls
    // again. Another threshold than 0.7 therefore also shifts the trees that follow.
    const color = roll() > 0.7 ? '#eab0a8' : mix('#6ea06a', '#2f6b57', roll())
    box(ctx, cx - r * 0.06, y - r * 0.5, r * 0.12, r * 0.55, 0, '#5a4433')
    for (const [dx, dy, share, dark] of [
      [-0.42, 0.56, 0.42, 0.14],
      [0.44, 0.6, 0.4, 0.2],
      [0, 0.9, 0.56, 0],
    ] as const) {
      const [px, py, pr] = [cx + dx * r, y - dy * r, share * r]
      disc(ctx, px, py, pr, wash(ctx, [lighter(color, 0.35), darker(color, dark)], py - pr, py + pr))
    }
  }
}

/** The sky and the sea of clouds over which the town of the immortals floats, with the way up to its palace. */
export const city: Painter = (ctx, w, h) => {
  ctx.beginPath()
  ctx.rect(0, 0, w, h)
  ctx.clip()
  sky(ctx, w, h)
  const far = mix(ROCK, SKY[1], 0.84)
  for (const [at, wide, high, seed] of [
    [0.05, 0.15, 0.4, 5],
    [0.26, 0.13, 0.3, 12],
    [0.41, 0.1, 0.26, 47],
    [0.6, 0.1, 0.22, 58],
    [0.72, 0.12, 0.3, 23],
    [0.94, 0.16, 0.34, 61],
  ] as const) {
    crag(ctx, w * at, h * HORIZON, w * wide, h * high, far, seed)
  }
  for (const at of [0.1, 0.36, 0.62, 0.9]) mist(ctx, w * at, h * 0.56, w * 0.36, h * 0.16, 0.85)
  clouds(ctx, w * 0.16, h * 0.63, w * 0.5, h * 0.13, '#dfe9d8', 3)
  clouds(ctx, w * 0.86, h * 0.64, w * 0.5, h * 0.14, '#dfe9d8', 8)
  clouds(ctx, w * 0.5, h * 0.76, w * 0.56, h * 0.18, '#d3e4da', 17)
  clouds(ctx, w * 0.1, h * 0.84, w * 0.56, h * 0.22, '#c1dad6', 21)
  clouds(ctx, w * 0.92, h * 0.85, w * 0.56, h * 0.22, '#c1dad6', 29)
  // Has to come between the banks: the five before it lie behind the stairs, and the two after it,
  // which meet near the middle, are painted over them.
  stairs(ctx, w * 0.5, h * 0.5, h * 1.02, w * 0.03, w * 0.14)
  clouds(ctx, w * 0.2, h * 1.03, w * 0.66, h * 0.28, '#9cc4c8', 37)
  clouds(ctx, w * 0.82, h * 1.04, w * 0.62, h * 0.28, '#9cc4c8', 43)
}
