/*
 * Paints a sunrise over the sea, with rocks whose outlines come from seeded chance. The layers go
 * strictly from back to front: sky and sun, two rows of isles with mist after each, the water, and
 * last the two near shores. Later layers hide the loose ends of earlier ones, as the water does
 * with the feet of the isles, so the order matters. Places and sizes are mostly shares of the
 * width and height passed in.
 */
import { cinnabar, jade } from '../../art/style.ts'
import { box, type Canvas, darker, dice, disc, glow, lighter, mix, type Painter, sheer, wash } from './brush.ts'
import { tower } from './scene.ts'

/**
 * From the top down to the horizon. The second colour is also the haze that `air` mixes into the
 * rocks, so changing it shifts isles and shores as well.
 */
const SKY = ['#6f9ca6', '#b3cbc3', '#ebe4ca', '#f9e2ba'] as const
const SEA = ['#d3dec6', '#86b4a9', '#458483', '#1e4f59', '#12323d'] as const
const MIST = '#f7eed7'
const ROCK = '#1b3d45'
/** Share of the height where sea and sky meet. */
const HORIZON = 0.585

/** Rock from far to near: the farther, the more of the air's colour. */
const air = [0.7, 0.46, 0.14].map(share => mix(ROCK, SKY[1], share))

/** Mist in a flat bank. */
function mist(ctx: Canvas, x: number, y: number, w: number, h: number, opacity: number): void {
  ctx.save()
  ctx.translate(x, y)
  // Squashes a round glow into a flat ellipse: with w = 300 and h = 30 the radius of 150 becomes
  // 15 upwards and downwards.
  ctx.scale(1, h / w)
  disc(ctx, 0, 0, w / 2, glow(ctx, 0, 0, w / 2, [sheer(MIST, opacity), sheer(MIST, opacity * 0.62), sheer(MIST, 0)]))
  ctx.restore()
}

/** Steep pillars of rock in ink wash, dark at the crest and lost in mist at the foot. Answers the height of the crest. */
function crag(ctx: Canvas, x: number, foot: number, w: number, h: number, color: string, seed: number) {
  // One sequence of rolls feeds pillars, noise, strokes and woods in turn. A roll added or dropped
  // changes what all later ones get, and so the look of the rock.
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
        // 0 at the middle of a pillar, 1 at its side. The powers give a flat top and steep flanks:
        // 0.5 still has about 0.92 of the height, 0.9 about 0.47. Beyond 1 the broken power of a
        // negative number would be NaN, and `Math.max` would pass it on.
        const away = Math.abs(at - middle) / wide
        return away < 1 ? high * (1 - away ** 2.8) ** 0.55 : 0
      }),
    )
    const slope = 0.3 * (1 - Math.abs(at - 0.5) * 2)
    const noise = 0.022 * Math.sin(at * 41 + rough[0]!) + 0.014 * Math.sin(at * 83 + rough[1]!)
    // The noise is 0 where no pillar stands and full from a third of the height on. It takes at
    // most 0.108 of `top` away, so the crest never dips below the foot.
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
  // Clips to the outline just filled, so it must come before the strokes begin paths of their own.
  // `restore` lifts it, which lets the woods rise above the crest.
  ctx.clip()
  // dry strokes down the sides
  ctx.lineCap = 'round'
  for (let i = 0; i < 44; i++) {
    const at = 0.1 + roll() * 0.8
    const high = h * crest(at)
    const top = foot - high * (1 - roll() * 0.5)
    const long = high * (0.1 + roll() * 0.2)
    const from = left + w * at
    ctx.beginPath()
    ctx.moveTo(from, top)
    ctx.quadraticCurveTo(from + w * 0.008, top + long * 0.4, from + w * (at - 0.5) * 0.09, top + long)
    ctx.strokeStyle = roll() > 0.45 ? sheer(darker(color, 0.5), 0.17) : sheer(lighter(color, 0.7), 0.15)
    ctx.lineWidth = 0.8 + roll() * w * 0.016
    ctx.stroke()
  }
  ctx.restore()
  // woods on the crests
  for (let i = 0; i < 60; i++) {
    const at = 0.16 + roll() * 0.68
    const high = crest(at)
    // Trees stand only high up and on nearly level ground: a change of more than 0.05 over 0.02 of
    // the width counts as a flank.
    if (high < 0.42 || Math.abs(crest(at + 0.01) - crest(at - 0.01)) > 0.05) continue
    const size = w * (0.008 + roll() * 0.012)
    ctx.beginPath()
    ctx.ellipse(left + w * at, foot - h * high + size * 0.3, size * 1.5, size * 0.8, 0, 0, 7)
    ctx.fillStyle = sheer(mix(darker(color, 0.35), jade.deep, 0.4), 0.6)
    ctx.fill()
  }
  return (at: number) => foot - h * crest(at)
}

function sky(ctx: Canvas, w: number, h: number): void {
  box(ctx, 0, 0, w, h, 0, wash(ctx, SKY, 0, h * HORIZON))
  const [x, y, r] = [w / 2, h * 0.285, h * 0.2]
  disc(
    ctx,
    x,
    y,
    r * 3.4,
    glow(ctx, x, y, r * 3.4, [sheer('#ffe3ad', 0.95), sheer('#ffdba4', 0.36), sheer('#ffd9a0', 0)]),
  )
  disc(ctx, x, y, r, wash(ctx, [cinnabar.base, '#d66448', '#efa06d'], y - r, y + r))
  // The sun ends at 0.285 + 0.2 = 0.485 of the height, above the horizon; these banks veil its
  // lower half.
  mist(ctx, x - 0.75 * r, y + 0.56 * r, 2.7 * r, r * 0.26, 0.9)
  mist(ctx, x + 0.66 * r, y + 0.78 * r, 3 * r, r * 0.26, 0.9)
  mist(ctx, x - 0.1 * r, y + 1.02 * r, 3.6 * r, r * 0.34, 0.95)
}

type Rock = readonly [at: number, wide: number, high: number, seed: number]

/**
 * The inner rocks end at 0.41 and begin again at 0.59 of the width, which leaves the middle open
 * for the sun.
 */
const farRocks: readonly Rock[] = [
  [0.03, 0.16, 0.3, 5],
  [0.17, 0.13, 0.42, 12],
  [0.29, 0.15, 0.24, 23],
  [0.37, 0.08, 0.12, 31],
  [0.63, 0.08, 0.13, 41],
  [0.72, 0.14, 0.27, 47],
  [0.85, 0.14, 0.43, 58],
  [0.98, 0.15, 0.33, 61],
]
const middleRocks: readonly Rock[] = [
  [0.06, 0.14, 0.44, 72],
  [0.235, 0.1, 0.25, 85],
  [0.79, 0.11, 0.24, 97],
  [0.945, 0.14, 0.45, 101],
]

function isles(ctx: Canvas, w: number, h: number): void {
  const sea = h * HORIZON
  for (const [at, wide, high, seed] of farRocks) {
    // The foot lies a little below the horizon, where the water painted later covers it, so no gap
    // shows.
    crag(ctx, w * at, sea + h * 0.01, w * wide, h * high, air[0]!, seed)
  }
  for (const at of [0.14, 0.34, 0.68, 0.87]) mist(ctx, w * at, sea - h * 0.03, w * 0.36, h * 0.13, 0.9)
  for (const [at, wide, high, seed] of middleRocks) {
    crag(ctx, w * at, sea + h * 0.04, w * wide, h * high, air[1]!, seed)
  }
  for (const at of [0.06, 0.23, 0.79, 0.95]) mist(ctx, w * at, sea + h * 0.01, w * 0.3, h * 0.12, 0.95)
}

/** A stroke of light on the water, thin at its ends. */
function glint(ctx: Canvas, x: number, y: number, w: number, h: number, color: string): void {
  ctx.beginPath()
  ctx.ellipse(x, y, w / 2, h / 2, 0, 0, 7)
  ctx.fillStyle = color
  ctx.fill()
}

function water(ctx: Canvas, w: number, h: number): void {
  const top = h * HORIZON
  box(ctx, 0, top, w, h - top, 0, wash(ctx, SEA, top, h))
  const roll = dice(7)
  for (let i = 0; i < 150; i++) {
    // 0 is the horizon, 1 the lower edge. The power crowds the strokes towards the horizon, and
    // they grow as they come nearer, from 1 to 5 in height.
    const near = roll() ** 1.2
    const y = top + 4 + (h - top) * near
    const wide = w * (0.012 + near * 0.075) * (0.5 + roll())
    const light = roll() > 0.5
    glint(ctx, roll() * w, y, wide, 1 + near * 4, light ? sheer('#e4f1e2', 0.16 - near * 0.07) : sheer(SEA[4], 0.13))
  }
  // the sun's way over the water
  for (let i = 0; i < 130; i++) {
    const near = roll() ** 1.5
    const y = top + 3 + (h - top) * near * 0.95
    const wide = w * (0.01 + near * 0.045) * (0.4 + roll())
    // Two rolls less 1 fall mostly near 0, so the light is densest in the middle.
    const x = w / 2 + (roll() + roll() - 1) * w * (0.05 + near * 0.045)
    glint(ctx, x, y, wide, 1.4 + near * 4, sheer(roll() > 0.35 ? '#ffe2b0' : '#f3a273', 0.75 - near * 0.5))
  }
  mist(ctx, w * 0.5, top, w * 1.3, h * 0.05, 0.9)
}

/** An old pine that leans out over the water; `way` is -1 to the left. */
function leaningPine(ctx: Canvas, x: number, y: number, size: number, way: number): void {
  const bark = '#2b2521'
  ctx.save()
  ctx.translate(x, y)
  // 100 units of the drawing make up `size`; a negative `way` mirrors the tree.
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

/** The two shores in front, left and right of what matters. */
function shores(ctx: Canvas, w: number, h: number): void {
  const foot = h * 0.8
  const top = crag(ctx, w * 0.172, foot, w * 0.2, h * 0.36, air[2]!, 118)
  // The rock begins at 0.172 - 0.1 = 0.072 of the width, so 0.485 of its own 0.2 is at 0.169, the
  // x of the tower. They have to be moved together.
  tower(ctx, w * 0.169, top(0.485) + h * 0.014, h * 0.13, 3, '#ecdcb4', '#2f6a5e')
  crag(ctx, w * 0.85, foot, w * 0.18, h * 0.3, air[2]!, 131)
  // The pine doesn't ask for the crest as the tower does; its height must be set anew if this rock
  // changes.
  leaningPine(ctx, w * 0.84, foot - h * 0.27, h * 0.15, -1)
  mist(ctx, w * 0.152, foot - h * 0.01, w * 0.34, h * 0.1, 0.5)
  mist(ctx, w * 0.86, foot - h * 0.01, w * 0.34, h * 0.1, 0.5)
}

/** The sea at sunrise, with the isles of the blessed. */
export const seascape: Painter = (ctx, w, h) => {
  // Rocks and mist reach past the edges, on the right up to 1.055 of the width, and are cut off
  // here.
  ctx.beginPath()
  ctx.rect(0, 0, w, h)
  ctx.clip()
  sky(ctx, w, h)
  isles(ctx, w, h)
  water(ctx, w, h)
  shores(ctx, w, h)
}
