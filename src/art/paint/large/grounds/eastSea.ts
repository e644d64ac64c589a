/*
 * Paints two grounds by the sea, a beach at noon and a reef in a storm, each as an object of
 * layers from the sky to the floor. Water, surf and storm clouds are painters that span the given
 * width; boats, rocks, huts and waves are props around a foot at the origin, reused at several
 * sizes to suggest distance. Within a layer the order runs from back to front, because later paint
 * covers earlier. Random shapes take their numbers from a roll, so the order of the calls is part
 * of the picture.
 */
import {
  box,
  darker,
  dice,
  disc,
  fill,
  glow,
  lighter,
  line,
  mix,
  oval,
  type Painter,
  sheer,
  wash,
} from '../../brush.ts'
import {
  bands,
  billow,
  boulder,
  lightning,
  type Prop,
  place,
  pool,
  raindrop,
  strew,
  together,
  tree,
  wayside,
  wreck,
} from '../../wilds.ts'
import { backdrop, haze, plates, ripples } from './terrain.ts'

/** Water from the skyline to the beach, with lines of light that grow towards the player. */
const sea =
  (top: number, bottom: number, colors: readonly string[], light: string): Painter =>
  (ctx, w) => {
    box(ctx, 0, top, w, bottom - top, 0, wash(ctx, colors, top, bottom))
    const roll = dice(top)
    for (let i = 0; i < 110; i++) {
      // One draw sets the depth, and place, length, thickness and strength follow from it. On the
      // beach's sea, from 330 to 540, a value of 0.5 puts the glint at 435, 1.6 thick in half
      // height, 16 to 36 in half length and at strength 0.4.
      const near = roll()
      const half = 8 + near * 40 * (0.4 + roll())
      oval(
        ctx,
        half + roll() * (w - 2 * half),
        top + 3 + (bottom - top - 6) * near,
        half,
        0.8 + near * 1.6,
        sheer(light, 0.5 - near * 0.2),
      )
    }
  }

/** A junk under full sails, far out. */
const junk: Prop = ctx => {
  for (const [x, y, size] of [
    [-34, -14, 0.72],
    [4, -16, 1],
    [42, -14, 0.6],
  ] as const) {
    fill(
      ctx,
      `M${x} ${y - 80 * size}Q${x + 34 * size} ${y - 60 * size} ${x + 30 * size} ${y}H${x - 8 * size}Z`,
      wash(ctx, ['#f0d8b4', '#d39a76'], -96, -14),
    )
    // Battens across the sail at a quarter, half and three quarters of its height. On the big sail
    // the middle one runs from 0 -56 to 35 -53, so it slopes slightly.
    for (const share of [0.25, 0.5, 0.75])
      line(
        ctx,
        `M${x - 8 * size * (1 - share)} ${y - 80 * size * share}L${x + 31 * size} ${y - 74 * size * share}`,
        sheer('#8f5a44', 0.5),
        1.4,
      )
  }
  fill(ctx, 'M-74 -20Q-40 -8 20 -10L72 -24Q64 0 44 2H-46Q-66 0 -74 -20Z', '#8a6650')
}

/** A needle of rock with a gate that the waves have cut. */
const seaArch =
  (color: string): Prop =>
  ctx => {
    // The gate is part of the outline, which goes up and over between 44 and -28, so the water
    // painted before it shows through.
    fill(
      ctx,
      'M-96 0L-88 -40L-72 -66L-50 -92L-12 -100L34 -94L58 -78L74 -44L84 0H44Q46 -52 20 -62Q-10 -66 -22 -34L-28 0Z',
      wash(ctx, [lighter(color, 0.3), color, lighter(color, 0.25)], -100, 0),
    )
    fill(ctx, 'M34 -94L58 -78L74 -44L84 0H44Q46 -52 20 -62L28 -80Z', sheer(darker(color, 0.4), 0.25))
    // Foam around each foot: the legs stand at -96 to -28 and at 44 to 84, and the ovals are
    // centred close to the middle of each.
    for (const x of [-58, 62]) oval(ctx, x, 1, 46, 3, sheer('#f2fbf4', 0.75))
    for (const y of [-82, -66, -48, -28])
      line(ctx, `M-${92 + y * 0.3} ${y}q30 5 ${52 + y * 0.1} 1`, sheer(darker(color, 0.4), 0.3), 2)
    fill(ctx, 'M-58 -88Q-46 -104 -12 -107Q30 -106 60 -78Q30 -92 0 -92Q-30 -94 -58 -88Z', '#8fb28a')
  }

/** A fisherman's hut on stilts, with a net out to dry. */
const stiltHut: Prop = ctx => {
  line(ctx, 'M-40 0V-44M-14 2V-44M14 0V-44M40 2V-44M-40 -8L-14 -36M40 -8L14 -36', '#7d6650', 4)
  box(ctx, -48, -48, 96, 6, 2, '#a88a68')
  box(ctx, -36, -76, 72, 29, 0, wash(ctx, ['#c9ab80', '#b08f66'], -76, -47))
  box(ctx, -8, -70, 16, 22, 1, '#6d5643')
  fill(ctx, 'M-52 -70Q-28 -86 -20 -100H20Q28 -86 52 -70Q0 -78 -52 -70Z', wash(ctx, ['#e2c890', '#bf9c62'], -100, -70))
  line(ctx, 'M48 -46L104 -62M104 0V-66', '#7d6650', 3)
  // Six pairs of threads. The factor 0.28 follows the slope of the rope, which rises 16 over a
  // length of 56, so the net keeps hanging from it all the way along.
  for (let x = 54; x < 102; x += 8)
    line(
      ctx,
      `M${x} ${-47 - (x - 48) * 0.28}Q${x + 6} -22 ${x - 2} -10M${x} -12Q${x + 8} -26 ${x + 8} -54`,
      sheer('#6f7f80', 0.6),
      1.2,
    )
}

/** Waves run out on the sand: wet sand, foam, and the water over it. */
const surf: Painter = (ctx, w) => {
  // Painted from the farthest reach inwards. Each later shape ends 4 higher and leaves a strip of
  // the one before: wet sand, then foam, then water.
  for (const [shift, color] of [
    [8, '#cdb98a'],
    [4, '#fbf7e6'],
    [0, '#a4d3cc'],
  ] as const) {
    ctx.beginPath()
    ctx.moveTo(0, 496)
    for (let x = 0; x <= w; x += 8) {
      const at = (x / w) * Math.PI
      // The absolute sines make seven scallops across the width, with a slower wave that pulls
      // some of them back. The lowest possible value is 501 - 5 = 496, so the edge never rises
      // above the line where the shape starts.
      ctx.lineTo(x, 501 + shift + 7 * Math.abs(Math.sin(at * 7)) - 5 * Math.abs(Math.sin(at * 4)))
    }
    ctx.lineTo(w, 496)
    ctx.fillStyle = color
    ctx.fill()
  }
}

const shell: Prop = (ctx, roll) => {
  // The colour is drawn anew for every shell, between dull pink and cream, and the ribs are
  // darkened from the same colour.
  const color = mix('#e9a58c', '#fbeedd', roll())
  fill(ctx, 'M0 0Q-60 -30 -46 -70Q0 -120 46 -70Q60 -30 0 0Z', color)
  line(ctx, 'M0 0L-28 -76M0 0V-92M0 0L28 -76', darker(color, 0.25), 6)
}

/** The beach at noon: open sea up to a high skyline, junks, and a gate of rock in the water. */
export const haibin = {
  sky: together(
    backdrop(['#6fb2cc', '#b4dadb', '#eef0da'], 0, 340),
    strew(billow('#f6f4ea'), 4, [300, 330], [80, 150]),
  ),
  far: together(
    sea(330, 540, ['#9fd0d0', '#6fb3b8', '#8fcac4'], '#ffffff'),
    place(junk, 0.2, 352, 62),
    place(junk, 0.33, 342, 34),
    haze('#d5ece2', 334, 14, 0.8),
    place(seaArch('#93a8a0'), 0.62, 420, 190),
  ),
  middle: together(
    place(seaArch('#87a096'), 0.95, 470, 120),
    place(stiltHut, 0.16, 508, 150),
    place(stiltHut, 0.29, 500, 104),
    place(wreck, 0.62, 510, 130),
  ),
  floor: together(
    backdrop(['#ecdcb0', '#dcc792', '#b09a68'], 500, 700),
    surf,
    ripples(528, sheer('#fff6da', 0.4), sheer('#b39a68', 0.26), 70),
    strew(boulder('#a5aca0'), 3, bands.verge, [14, 34]),
    strew(tree('#d9826c'), 4, bands.verge, [18, 34]),
    strew(shell, 12, [536, 690], [7, 15]),
  ),
  wayside: wayside(
    [stiltHut, 350, 306, 64],
    [stiltHut, 470, 262, 44],
    [wreck, 752, 372, 64],
    [shell, 560, 384, 12],
    [shell, 590, 376, 9],
    [boulder('#a5aca0'), 494, 388, 30],
  ),
}

/** Clouds that turn around the eye of the storm. */
const stormEye: Painter = (ctx, w) => {
  const [x, y] = [w * 0.56, 150]
  ctx.save()
  ctx.translate(x, y)
  // The storm is built from plain circles and pressed flat here. The glow of radius 420 becomes
  // 126 high each way, and lines are squeezed too, so an arm 66 wide is only about 20 thick where
  // it runs level.
  ctx.scale(1, 0.3)
  disc(
    ctx,
    0,
    0,
    420,
    glow(ctx, 0, 0, 420, [sheer('#dcecd8', 0.95), sheer('#a3c4c0', 0.5), sheer('#5f8590', 0.16), sheer('#5f8590', 0)]),
  )
  ctx.lineCap = 'round'
  for (let arm = 0; arm < 7; arm++) {
    // Each arm is a broad dark stroke and then a narrow light one, turned on by 0.13 radians so
    // that it lies towards one side like a lit rim.
    for (const [color, width, shift] of [
      ['#1a2a36', 66, 0],
      ['#4c6a78', 16, 0.13],
    ] as const) {
      ctx.beginPath()
      for (let i = 0; i <= 24; i++) {
        // Over its 25 points an arm turns by 2.64 radians, about 150 degrees, while it moves out
        // from 190 to 1006. The first lineTo after beginPath only sets the starting point.
        const angle = (arm / 7) * Math.PI * 2 + i * 0.11 + shift
        const reach = 190 + i * 34
        ctx.lineTo(Math.cos(angle) * reach, Math.sin(angle) * reach)
      }
      ctx.strokeStyle = sheer(color, 0.4)
      ctx.lineWidth = width
      ctx.stroke()
    }
  }
  ctx.restore()
}

/** A wave as high as a house, just before it breaks. */
const greatWave: Prop = ctx => {
  fill(
    ctx,
    'M-240 0Q-120 -10 -76 -62Q-44 -104 12 -100Q62 -94 74 -52Q52 -74 24 -66Q2 -56 12 -30Q30 -4 240 0Z',
    wash(ctx, ['#6f9ba4', '#3d6b7a', '#2c5262'], -100, 0),
  )
  for (const path of [
    'M-170 -6Q-90 -18 -56 -62Q-40 -84 -14 -88',
    'M-120 -2Q-60 -14 -34 -52Q-20 -74 6 -78',
    'M-66 -2Q-22 -14 -8 -44',
    'M-20 -2Q0 -8 4 -22',
  ])
    line(ctx, path, sheer('#a9cbcc', 0.4), 3)
  line(ctx, 'M-56 -78Q-30 -104 14 -100Q60 -94 74 -54', '#97b9bd', 6)
  // The drops share the colour of the crest line and overlap it near the tip, so they melt into
  // one ragged edge of foam.
  for (const [x, y, r] of [
    [74, -50, 7],
    [66, -62, 8],
    [54, -70, 7],
    [80, -40, 4],
    [42, -72, 6],
    [60, -50, 4],
    [86, -56, 3],
  ] as const)
    disc(ctx, x, y, r, '#97b9bd')
}

/** Pillars of basalt, six-sided, in steps. */
const basalt: Prop = (ctx, roll) => {
  for (let i = 0; i < 11; i++) {
    const x = -99 + i * 18
    // The tallest pillar stands a little left of the middle. Before the random 0 to 16 is added,
    // pillar 4 gets about 81, the first about 27 and the last about 11. The divisor has to stay
    // above 5.6, or the last one could turn negative.
    const high = (1 - Math.abs(i - 4.4) / 6.4) * 86 + roll() * 16
    fill(ctx, `M${x} 0V${-high}H${x + 18}V0Z`, wash(ctx, ['#465c68', '#5b7380', '#33454f'], x, x + 18, true))
    // The six-sided top reaches 3.5 down over the shaft, so it must be painted after it. It is
    // exactly as wide as the pillar and leaves the neighbours untouched.
    fill(ctx, `M${x} ${-high}l4 -4h10l4 4l-4 3.5h-10Z`, '#8199a2')
  }
}

/** The reef under the storm's eye: waves like mountains, and pillars of wet basalt. */
export const liubo = {
  sky: together(backdrop(['#16222e', '#2c4452', '#6f919a'], 0, 480), stormEye),
  far: together(
    strew(lightning, 2, [350, 380], [230, 270]),
    place(greatWave, 0.2, 500, 280),
    place(greatWave, 0.72, 500, 210),
    haze('#7f9fa6', 490, 80, 0.55),
  ),
  middle: together(place(greatWave, 0.5, 516, 110), place(basalt, 0.08, 516, 190, 3), place(basalt, 0.82, 516, 140, 5)),
  clouds: strew(raindrop, 110, bands.air, [20, 44]),
  floor: together(
    plates(500, { color: '#566a74', joint: '#34454e', count: 26, rows: 10, rough: 0.12, gap: 2.5 }),
    haze('#7d98a0', 500, 18, 0.6),
    strew(pool('#7fa2ac'), 5, bands.floor, [50, 100]),
  ),
  wayside: wayside([basalt, 1100, 368, 50], [basalt, 1180, 392, 84]),
}
