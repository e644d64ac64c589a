/*
 * Paints the home of the creatures as painters that take a canvas context, a width and a height.
 * Meadow and garden lay their own things over one shared lawn, while grove and gate are built
 * around one shared tree. Shell and cracks pass through a wrapper that scales the context to fixed
 * units, so they line up when painted over the same box, and the grove shrinks the finished nest
 * and shell into its own picture by moving the origin. Later shapes cover earlier ones, which
 * makes the order of calls the order of depth.
 */
import { cinnabar, gold, ink, jade, paper } from '../style.ts'
import { box, type Canvas, darker, dice, disc, glow, lighter, line, oval, type Painter, sheer, wash } from './brush.ts'
import { roof } from './halls.ts'
import { scroll } from './ornaments.ts'
import { leaningPine, mist } from './rocks.ts'

// Where the creatures live: their mountain, its grove and garden, and their eggs.

const GRASS = '#86a863'
const WOOD = '#7b5236'
const BLOSSOMS = [paper.light, gold.light, '#e9a7b5']

function stroke(ctx: Canvas, path: string, color: string, width: number): void {
  ctx.lineCap = 'round'
  ctx.lineJoin = 'round'
  line(ctx, path, color, width)
}

/** Grass from a rolling edge down to the bottom, with tufts and flowers that grow larger towards the front. */
function lawn(ctx: Canvas, w: number, h: number, top: number): void {
  // The two waves together stray at most 14 pixels from top, and the tufts begin 24 below it, so
  // none of them takes root above the grass.
  const edge = (x: number) => top + 9 * Math.sin(x / 170) + 5 * Math.sin(x / 61)
  mist(ctx, w / 2, top, w * 1.3, 130, 0.8)
  ctx.beginPath()
  for (let x = 0; x <= w; x += 20) ctx.lineTo(x, edge(x))
  ctx.lineTo(w, h)
  ctx.lineTo(0, h)
  ctx.fillStyle = wash(ctx, [lighter(GRASS, 0.42), GRASS, darker(GRASS, 0.3)], top, h)
  ctx.fill()
  const roll = dice(5)
  for (let i = 0; i < 260; i++) {
    const depth = roll()
    const [x, y, size] = [roll() * w, top + 24 + depth * (h - top - 24), 3 + depth * 7]
    if (i % 12 === 0) oval(ctx, x, y, size * 16, size * 2, sheer(lighter(GRASS, 0.5), 0.16))
    stroke(
      ctx,
      `M${x - size} ${y - size}L${x} ${y}v${-1.5 * size}M${x} ${y}l${size} ${-size}`,
      sheer(jade.deep, 0.3),
      1.4,
    )
    // Counting by 4 through three colours uses them in turn: tufts 0, 4 and 8 bloom in colours 0,
    // 1 and 2, then 12 starts again.
    if (i % 4 === 0) disc(ctx, x, y - 1.5 * size, size * 0.4, BLOSSOMS[i % BLOSSOMS.length] ?? paper.light)
  }
}

export const meadow: Painter = (ctx, w, h) => {
  lawn(ctx, w, h, h * 0.45)
  leaningPine(ctx, w * 0.1, h * 0.98, 250, 1)
  // the trunk reaches the lawn a little beside and below the pine's place
  const [x, foot] = [w * 0.95 + 10, h * 0.6 + 22]
  // At size 170 the pine's trunk starts about 10 to the right of its place and 24 below it, since
  // its path begins at -6, 14 in hundredths of the size and is mirrored. The shadow has to come
  // before the trunk and the oval of grass after it, so that the trunk seems to grow out of the
  // lawn.
  oval(ctx, x - 14, foot, 80, 13, sheer(darker(GRASS, 0.5), 0.4))
  leaningPine(ctx, w * 0.95, h * 0.6, 170, -1)
  oval(ctx, x, foot + 4, 24, 7, darker(GRASS, 0.16))
}

/** Five beds across the lawn, along which the ores are pulled. */
export const garden: Painter = (ctx, w, h) => {
  lawn(ctx, w, h, h * 0.16)
  for (let bed = 0; bed < 5; bed++) {
    const y = 182 + bed * 108
    box(ctx, w / 2 - 400, y - 6, 800, 56, 28, sheer(darker(GRASS, 0.5), 0.35))
    box(ctx, w / 2 - 394, y - 8, 788, 50, 25, wash(ctx, ['#c9ab78', '#a98654'], y - 8, y + 42))
    for (let step = -4; step <= 4; step++) oval(ctx, w / 2 + step * 60, y + 18, 13, 5, sheer(paper.light, 0.3))
  }
}

/**
 * The parts are shares of the size; the top crown sits at 0.76 with a radius of 0.24, so the tree
 * is as tall as its size.
 */
function tree(ctx: Canvas, x: number, foot: number, size: number, color: string): void {
  stroke(ctx, `M${x} ${foot}q${-size * 0.1} ${-size * 0.4} 0 ${-size * 0.7}`, WOOD, size * 0.1)
  for (const [dx, dy, radius] of [
    [-0.24, 0.58, 0.22],
    [0.24, 0.6, 0.23],
    [0, 0.76, 0.24],
  ] as const) {
    const [middle, up] = [x + dx * size, foot - dy * size]
    const shades = [lighter(color, 0.3), color, darker(color, 0.25)]
    disc(ctx, middle, up, radius * size, glow(ctx, middle - size * 0.06, up - size * 0.1, radius * size * 1.5, shades))
  }
}

export const nest: Painter = (ctx, w, h) => {
  oval(ctx, w / 2, h * 0.56, w * 0.47, h * 0.42, wash(ctx, ['#c9a25a', WOOD], 0, h))
  oval(ctx, w / 2, h * 0.4, w * 0.36, h * 0.22, darker(WOOD, 0.35))
  const roll = dice(3)
  for (let straw = 0; straw < 70; straw++) {
    const from = roll() * Math.PI * 2
    ctx.beginPath()
    ctx.ellipse(
      w / 2,
      h * (0.42 + roll() * 0.16),
      w * (0.38 + roll() * 0.1),
      h * (0.24 + roll() * 0.14),
      0,
      from,
      from + 0.7,
    )
    ctx.strokeStyle = straw % 3 ? sheer(gold.light, 0.7) : sheer(ink.base, 0.5)
    ctx.lineWidth = h / 60
    ctx.stroke()
  }
}

const EGG_OUTLINE = 'M100 8C152 8 190 96 190 152C190 208 150 242 100 242C50 242 10 208 10 152C10 96 48 8 100 8Z'
/**
 * The second and third entries hold just new lines that branch off from points of the earlier
 * ones, such as 102 92, so a fully cracked egg needs all three painted over each other.
 */
const CRACKS = [
  'M112 14L98 48L118 66L102 92',
  'M102 92L70 104L58 88L24 112M118 66L146 80L164 68',
  'M102 92L124 126L96 152L114 186L98 214M124 126L160 140L186 128M96 152L56 166L40 196',
]

/** Paints in the egg's own 200 by 250 units. */
function onEgg(paint: (ctx: Canvas) => void): Painter {
  return (ctx, w, h) => {
    ctx.save()
    ctx.scale(w / 200, h / 250)
    paint(ctx)
    ctx.restore()
  }
}

export const eggShell = onEgg(ctx => {
  ctx.fillStyle = glow(ctx, 76, 84, 180, ['#ffffff', paper.base, jade.light])
  ctx.fill(new Path2D(EGG_OUTLINE))
  scroll(ctx, 44, 128, 100, 1, sheer(jade.base, 0.75))
  scroll(ctx, 158, 190, 100, -1, sheer(gold.base, 0.85))
  scroll(ctx, 132, 66, 56, -1, sheer(gold.base, 0.7))
  stroke(ctx, EGG_OUTLINE, ink.base, 4)
})

export const eggCrack = (index: number): Painter =>
  onEgg(ctx => {
    // The wide gold line goes first, so that the narrow ink leaves about 3 units of it shining on
    // both sides.
    stroke(ctx, CRACKS[index] ?? '', sheer(gold.light, 0.9), 10)
    stroke(ctx, CRACKS[index] ?? '', ink.base, 3.5)
  })

/** Blossoming trees around a nest with an egg. */
export const grove: Painter = (ctx, w, h, look) => {
  oval(ctx, w / 2, h * 0.9, w * 0.48, h * 0.09, sheer(jade.deep, 0.3))
  tree(ctx, w * 0.26, h * 0.88, h * 0.66, jade.base)
  tree(ctx, w * 0.75, h * 0.88, h * 0.62, '#5f9a55')
  tree(ctx, w * 0.5, h * 0.84, h * 0.82, '#e39aa8')
  // Nest before egg: the nest begins at 0.76 of the height and the egg ends at 0.86, so the egg's
  // foot covers the nest and seems to lie in it. Both are centred on half the width.
  for (const [painter, x, y, wide, high] of [
    [nest, 0.3, 0.76, 0.4, 0.2],
    [eggShell, 0.42, 0.61, 0.16, 0.25],
  ] as const) {
    ctx.save()
    ctx.translate(w * x, h * y)
    painter(ctx, w * wide, h * high, look)
    ctx.restore()
  }
}

/** A roofed gate in a fence, with fruit trees behind it. */
export const gardenGate: Painter = (ctx, w, h) => {
  oval(ctx, w / 2, h * 0.88, w * 0.49, h * 0.11, sheer(jade.deep, 0.3))
  for (const side of [0.2, 0.8]) {
    tree(ctx, w * side, h * 0.8, h * 0.58, '#5f9a55')
    for (const [dx, dy] of [
      [-26, 0.46],
      [4, 0.33],
      [26, 0.48],
    ] as const)
      disc(ctx, w * side + dx, h * dy, 6, cinnabar.base)
  }
  for (const left of [0.03, 0.66]) {
    box(ctx, w * left, h * 0.74, w * 0.31, 5, 2, darker(WOOD, 0.1))
    for (let post = 0; post < 5; post++) box(ctx, w * (left + 0.01 + post * 0.068), h * 0.67, 7, h * 0.22, 3, '#b9914f')
  }
  for (const side of [0.35, 0.62]) box(ctx, w * side, h * 0.36, w * 0.035, h * 0.55, 2, cinnabar.deep)
  roof(ctx, w / 2, h * 0.4, w * 0.56, h * 0.2, jade.deep)
}

export const cloudSeat: Painter = (ctx, w, h) => {
  // One gradient over the whole height is shared by the five ovals, so where they overlap they
  // have the same colour and melt into one cloud.
  const white = wash(ctx, ['#ffffff', paper.base, jade.pale], 0, h)
  for (const [x, y, rx, ry] of [
    [0.5, 0.6, 0.49, 0.26],
    [0.28, 0.42, 0.17, 0.3],
    [0.52, 0.38, 0.2, 0.36],
    [0.74, 0.45, 0.15, 0.28],
    [0.45, 0.72, 0.22, 0.26],
  ] as const)
    oval(ctx, w * x, h * y, w * rx, h * ry, white)
  scroll(ctx, w * 0.24, h * 0.68, 70, 1, sheer(jade.base, 0.4))
  scroll(ctx, w * 0.8, h * 0.62, 60, -1, sheer(jade.base, 0.4))
}

export const rope: Painter = (ctx, w, h) => {
  box(ctx, 0, 1, w, h - 2, 2, wash(ctx, [gold.light, gold.deep], 0, h))
  // A strand runs from 2 above the bottom to 2 below the top: with h at 12, from 10 up by 8.
  for (let x = 0; x < w; x += 8) stroke(ctx, `M${x} ${h - 2}l4 ${4 - h}`, sheer(ink.deep, 0.45), 1)
}
