/*
 * Paints the picture from back to front: sky and sun, two rows of isles, the sea, then the near
 * shores. Each layer covers part of what is already there, so the order of the calls matters: the
 * sea hides the feet of the isles, and the shores stand on the sea. The layers share only the
 * canvas and the constants, and take their places from width and height.
 */
import { cinnabar } from '../style.ts'
import { box, type Canvas, dice, disc, glow, mix, type Painter, sheer, wash } from './brush.ts'
import { tower } from './halls.ts'
import { crag, leaningPine, mist } from './rocks.ts'

const SKY = ['#6f9ca6', '#b3cbc3', '#ebe4ca', '#f9e2ba'] as const
const SEA = ['#d3dec6', '#86b4a9', '#458483', '#1e4f59', '#12323d'] as const
const ROCK = '#1b3d45'
/** Share of the height where sea and sky meet. */
const HORIZON = 0.585

/** Rock from far to near: the farther, the more of the air's colour. */
const air = [0.7, 0.46, 0.14].map(share => mix(ROCK, SKY[1], share))

function sky(ctx: Canvas, w: number, h: number): void {
  box(ctx, 0, 0, w, h, 0, wash(ctx, SKY, 0, h * HORIZON))
  // The sun's size and height come from h alone. With h = 1000 its middle is at 285 and its radius
  // 200, so it ends at 485, clear of the horizon at 585.
  const [x, y, r] = [w / 2, h * 0.285, h * 0.2]
  disc(
    ctx,
    x,
    y,
    r * 3.4,
    glow(ctx, x, y, r * 3.4, [sheer('#ffe3ad', 0.95), sheer('#ffdba4', 0.36), sheer('#ffd9a0', 0)]),
  )
  disc(ctx, x, y, r, wash(ctx, [cinnabar.base, '#d66448', '#efa06d'], y - r, y + r))
  mist(ctx, x - 0.75 * r, y + 0.56 * r, 2.7 * r, r * 0.26, 0.9)
  mist(ctx, x + 0.66 * r, y + 0.78 * r, 3 * r, r * 0.26, 0.9)
  mist(ctx, x - 0.1 * r, y + 1.02 * r, 3.6 * r, r * 0.34, 0.95)
}

type Rock = readonly [at: number, wide: number, high: number, seed: number]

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
    crag(ctx, w * at, sea + h * 0.01, w * wide, h * high, air[0]!, seed)
  }
  // Painted between the two rows of rock, so that this mist veils the far row only.
  for (const at of [0.14, 0.34, 0.68, 0.87]) mist(ctx, w * at, sea - h * 0.03, w * 0.36, h * 0.13, 0.9)
  for (const [at, wide, high, seed] of middleRocks) {
    crag(ctx, w * at, sea + h * 0.04, w * wide, h * high, air[1]!, seed)
  }
  for (const at of [0.06, 0.23, 0.79, 0.95]) mist(ctx, w * at, sea + h * 0.01, w * 0.3, h * 0.12, 0.95)
}

/** A stroke of light on the water, thin at its ends. */
function glint(ctx: Canvas, x: number, y: number, w: number, h: number, color: string): void {
  ctx.beginPath()
  // An end angle of 7 is past a full turn (about 6.283), which the canvas draws as one whole
  // ellipse.
  ctx.ellipse(x, y, w / 2, h / 2, 0, 0, 7)
  ctx.fillStyle = color
  ctx.fill()
}

function water(ctx: Canvas, w: number, h: number): void {
  const top = h * HORIZON
  box(ctx, 0, top, w, h - top, 0, wash(ctx, SEA, top, h))
  // Both loops draw from this one sequence, so an added or moved roll changes the strokes after
  // it.
  const roll = dice(7)
  for (let i = 0; i < 150; i++) {
    // 0 is the horizon, 1 the lower edge. The power crowds the strokes towards the horizon: 0.5
    // becomes about 0.44.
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
    // Two rolls less 1 gather around 0, so the path is densest in its middle. With w = 1000 it
    // strays up to 50 at the horizon and 95 at the lower edge.
    const x = w / 2 + (roll() + roll() - 1) * w * (0.05 + near * 0.045)
    glint(ctx, x, y, wide, 1.4 + near * 4, sheer(roll() > 0.35 ? '#ffe2b0' : '#f3a273', 0.75 - near * 0.5))
  }
  mist(ctx, w * 0.5, top, w * 1.3, h * 0.05, 0.9)
}

/** The two shores in front, left and right of what matters. */
function shores(ctx: Canvas, w: number, h: number): void {
  const foot = h * 0.8
  const top = crag(ctx, w * 0.172, foot, w * 0.2, h * 0.36, air[2]!, 118)
  // The tower's foot is taken from the function that crag returns, so it follows the rock when its
  // height or seed changes.
  tower(ctx, w * 0.169, top(0.485) + h * 0.014, h * 0.13, 3, '#ecdcb4', '#2f6a5e')
  crag(ctx, w * 0.85, foot, w * 0.18, h * 0.3, air[2]!, 131)
  leaningPine(ctx, w * 0.84, foot - h * 0.27, h * 0.15, -1)
  mist(ctx, w * 0.152, foot - h * 0.01, w * 0.34, h * 0.1, 0.5)
  mist(ctx, w * 0.86, foot - h * 0.01, w * 0.34, h * 0.1, 0.5)
}

/** The sea at sunrise, with the isles of the blessed. */
export const seascape: Painter = (ctx, w, h) => {
  ctx.beginPath()
  ctx.rect(0, 0, w, h)
  ctx.clip()
  sky(ctx, w, h)
  isles(ctx, w, h)
  water(ctx, w, h)
  shores(ctx, w, h)
}
