/*
 * Paints two grounds at the edge of heaven, each an object of layers such as sky, far, middle and
 * floor. Painters work straight in the coordinates of the ground and take its width; props are
 * drawn around a foot at the origin and are put in place, or scattered, by place and strew. Inside
 * a layer the order counts, because what comes later covers what came before. In the second ground
 * a single tilt is shared by the rift in the sky and the pieces of the pillar, so that they lean
 * together.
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
  type Painter,
  shape,
  sheer,
  wash,
} from '../../brush.ts'
import { hall, roof } from '../../halls.ts'
import { cloud } from '../../scene.ts'
import {
  bands,
  billow,
  boulder,
  column,
  floatingRock,
  type Prop,
  place,
  pool,
  spark,
  strew,
  together,
  wayside,
} from '../../wilds.ts'
import { backdrop, haze, plates } from './terrain.ts'

/** Light that fans out from behind the gate. */
const glory: Painter = (ctx, w) => {
  const [x, y] = [w * 0.5, 250]
  // The rays start 2π / 26, about 0.24 radians, apart and are 0.12 wide, so light and gap are
  // about equal and no two rays overlap. The disc comes afterwards and hides the point where their
  // tips meet.
  for (let i = 0; i < 26; i++) {
    const angle = ((i + 0.3) / 26) * Math.PI * 2
    shape(ctx, [
      [x, y],
      [x + 1100 * Math.cos(angle), y + 1100 * Math.sin(angle)],
      [x + 1100 * Math.cos(angle + 0.12), y + 1100 * Math.sin(angle + 0.12)],
    ])
    ctx.fillStyle = sheer('#fff8dc', 0.22)
    ctx.fill()
  }
  disc(ctx, x, y, 420, glow(ctx, x, y, 420, [sheer('#fffbe6', 0.95), sheer('#fff4cc', 0.4), sheer('#fff4cc', 0)]))
}

/** The southern gate of heaven: four columns, three passages, roofs of gold. */
const heavenGate: Prop = ctx => {
  // The wash covers -70 to 0, but the plinths take up only the lowest 8 units, so they show little
  // more than its darker end.
  const stone = wash(ctx, ['#f2ead8', '#d8ccb4'], -70, 0)
  // Measured between the middles of the columns, the passages are 38, 48 and 38 wide. The inner
  // columns are 14 higher to carry the raised middle.
  for (const [x, high] of [
    [-62, 52],
    [-24, 66],
    [24, 66],
    [62, 52],
  ] as const) {
    box(ctx, x - 4.5, -high, 9, high, 0, wash(ctx, ['#e0b8a0', '#c98a74', '#a86a58'], x - 4.5, x + 4.5, true))
    box(ctx, x - 8, -8, 16, 8, 1, stone)
    line(
      ctx,
      `M${x - 4} ${-high + 12}q8 5 8 9M${x - 4} ${-high + 26}q8 5 8 9M${x - 4} ${-high + 40}q8 5 8 9`,
      sheer('#f2d38a', 0.8),
      1.5,
    )
  }
  // The beams follow the columns and cover their tops: the side beams span -54 to -44 over columns
  // that end at -52, the middle one -68 to -54 over columns that end at -66.
  box(ctx, -70, -54, 46, 10, 1, '#b98a72')
  box(ctx, 24, -54, 46, 10, 1, '#b98a72')
  box(ctx, -30, -68, 60, 14, 1, '#b98a72')
  box(ctx, -12, -66, 24, 10, 1, '#4f86a0')
  // Side roofs first, then the main roof, then the small one above it, so that each higher roof
  // lies over the one below.
  for (const [x, y, wide, high] of [
    [-50, -53, 62, 11],
    [50, -53, 62, 11],
    [0, -68, 84, 15],
    [0, -81, 50, 12],
  ] as const)
    roof(ctx, x, y, wide, high, '#d0a558')
}

const goldenHall: Prop = ctx => hall(ctx, 0, 0, 150, 2, '#d0a860')

/** A railing of white jade along the whole terrace. */
const balustrade: Painter = (ctx, w) => {
  const count = 20
  const [light, dark] = ['#f6f1e2', '#cfc8b6']
  box(ctx, 0, 452, w, 8, 0, light)
  box(ctx, 0, 460, w, 50, 0, wash(ctx, ['#ece6d6', '#d9d2c0'], 460, 510))
  for (let i = 0; i < count; i++) {
    const [x, wide] = [(w * i) / count, w / count]
    box(ctx, x + wide * 0.2, 470, wide * 0.66, 26, 8, dark)
    box(ctx, x + wide * 0.23, 472, wide * 0.6, 22, 7, '#e4eae2')
    line(ctx, `M${x + wide * 0.32} 484q8 -12 16 -2t16 -2`, '#b9c4bc', 2.5)
    // Each panel brings the post at its left edge, and the first one also brings the post at the
    // far right. That makes 21 posts for 20 panels, with the two outermost cut in half by the
    // picture's edge.
    for (const at of i ? [x] : [0, w]) {
      box(ctx, at - 6, 438, 12, 72, 2, wash(ctx, [light, dark], at - 6, at + 6, true))
      disc(ctx, at, 434, 7.5, light)
      box(ctx, at - 8, 440, 16, 4, 1, dark)
    }
  }
}

/** Wisps of cloud that lie on the floor. */
const wisp: Prop = ctx => cloud(ctx, 0, 0, 560, '#ffffff')

const goldInlay: Painter = (ctx, w) => {
  // The nearer strip is the thicker one, which adds to the depth of the floor. Both need to come
  // after the plates, or the plates would cover them.
  for (const [y, high] of [
    [516, 3],
    [606, 5],
  ] as const)
    box(ctx, 0, y, w, high, 0, '#d3b676')
}

/** Before heaven's gate: rays of light, a sea of clouds with golden roofs, and a terrace of white jade. */
export const tianmen = {
  sky: together(backdrop(['#86b8d8', '#c3dde4', '#f8efd4'], 0, 480), glory),
  far: together(
    place(heavenGate, 0.5, 476, 350),
    place(goldenHall, 0.12, 440, 130),
    place(goldenHall, 0.88, 430, 100),
    strew(billow('#fdf8ec'), 7, [440, 470], [70, 120]),
    haze('#fffaec', 470, 90, 0.7),
  ),
  middle: together(strew(billow('#fffdf6'), 6, [470, 490], [60, 90]), balustrade),
  clouds: together(
    place(wisp, 0.1, 130, 80),
    place(wisp, 0.86, 180, 60),
    strew(spark('#fff2c0'), 14, bands.air, [2, 5]),
  ),
  floor: together(
    plates(504, { color: '#e6dfce', joint: '#c4b898', count: 6, rows: 6, gap: 3 }),
    goldInlay,
    strew(wisp, 3, [560, 640], [50, 80]),
  ),
  front: strew(billow('#ffffff'), 6, bands.edge, [50, 80]),
  wayside: wayside([goldenHall, 486, 274, 36], [goldenHall, 742, 386, 54], [billow('#fffdf6'), 742, 396, 26]),
}

/** How far the sky has tilted to the north-west. */
const TILT = -0.2

/** The rift in the sky: the river of stars runs out of it. */
const rift: Painter = (ctx, w) => {
  // Stars and rift draw from the same roll, stars first, so a change in the number of stars or in
  // their calls also reshapes the rift.
  const roll = dice(3)
  ctx.save()
  ctx.translate(w * 0.5, 150)
  ctx.rotate(TILT)
  for (let i = 0; i < 110; i++)
    line(
      ctx,
      `M${(roll() - 0.5) * 1900} ${(roll() - 0.5) * 620}h${6 + roll() * 40}`,
      sheer('#fff2dc', 0.14 + roll() * 0.34),
      1 + roll(),
    )
  // 25 points from -960 to 960. Odd ones stand out by 22 to 48, even ones by only 0.3 of that,
  // which gives the torn, jagged edge.
  const edge = Array.from({ length: 25 }, (_, i) => [-960 + i * 80, (i % 2 ? 1 : 0.3) * (22 + roll() * 26)] as const)
  // Runs along the upper edge to the right and back along the lower one, which is the same edge
  // flipped and moved 20 to the right so that the two sides do not mirror each other. A point at
  // -880 with height 35 gives -880 -35 above and -860 35 below.
  const outline = `M-960 0${edge.map(([x, y]) => `L${x} ${-y}`).join('')}${edge
    .toReversed()
    .map(([x, y]) => `L${x + 20} ${y}`)
    .join('')}Z`
  ctx.lineJoin = 'round'
  line(ctx, outline, sheer('#ffd9a8', 0.25), 22)
  fill(ctx, outline, wash(ctx, ['#a8c8f0', '#f0f4ff', '#a8b4f0'], -960, 960, true))
  // The tilt ends here because the falling streams hang straight down.
  ctx.restore()
  for (const [at, wide] of [
    [0.3, 26],
    [0.62, 44],
    [0.7, 18],
  ] as const) {
    // Finds the height of the tilted rift at this place, as the streams are no longer in its
    // turned frame. With a width of 1000, a share of 0.3 gives about 190 and 0.7 about 110: the
    // rift lies lower on the left.
    const top = 150 + w * (at - 0.5) * Math.tan(TILT)
    // A stream widens to 2.4 times its width at the bottom. Its colour is gone by 500, before the
    // shape ends at 520, so no lower edge shows.
    fill(
      ctx,
      `M${w * at} ${top}h${wide}L${w * at + wide * 1.8} 520H${w * at - wide * 0.6}Z`,
      wash(ctx, [sheer('#dfe8ff', 0.8), sheer('#b4c4f4', 0.35), sheer('#b4c4f4', 0)], top, 500),
    )
  }
}

const PILLAR = '#6a4560'

/** A piece of the pillar of the sky, with the layers of its rock. */
const pillarPiece =
  (outline: string, shade: string, half: number): Prop =>
  ctx => {
    // The turn and the clip are still in force when the prop returns, so the caller has to save
    // and restore around it.
    ctx.rotate(TILT * 0.6)
    fill(ctx, outline, wash(ctx, [lighter(PILLAR, 0.14), PILLAR, mix(PILLAR, '#c07a70', 0.5)], -100, 5))
    // Keeps the rock layers inside the piece. They run from -half to half, so half must be no less
    // than the outline's reach: 70 for a stump that reaches 67, 52 for the fallen half that
    // reaches 51.
    ctx.clip(new Path2D(outline))
    for (let y = -96; y < 20; y += 9)
      line(ctx, `M${-half} ${y}Q0 ${y + 7} ${half} ${y - 2}`, sheer(darker(PILLAR, 0.5), 0.3), 1.4)
    fill(ctx, shade, sheer(darker(PILLAR, 0.5), 0.3))
  }

/** What is left of it: a stump like a mountain. */
const stump = pillarPiece(
  'M-67 16L-51 -16L-45 -51L-40 -89L-33 -82L-28 -100L-16 -85L-9 -93L2 -70L13 -77L21 -54L32 -58L40 -24L62 16Z',
  'M2 -70L13 -77L21 -54L32 -58L40 -24L62 16H16L11 -32Z',
  70,
)

/** The half that fell lies beside it. */
const fallenHalf: Prop = (ctx, roll) => {
  // Adds to the turn that pillarPiece makes itself: -0.5 and -0.12 come to -0.62 radians, about 35
  // degrees to the left.
  ctx.rotate(-0.5)
  pillarPiece(
    'M-44 80L-48 -56L-28 -94L-12 -70L5 -100L25 -65L46 -80L51 80Z',
    'M5 -100L25 -65L46 -80L51 80H20Z',
    52,
  )(ctx, roll)
}

/** A slab of the old mountain road that stands on its edge. */
const slab: Prop = (ctx, roll) => {
  // Leans left by 0.34 to 0.54 radians. Turning lifts the right-hand corner, which is why the face
  // runs on to 24 below the foot; at the smallest lean that corner still ends about 8 below it.
  ctx.rotate(-0.34 - roll() * 0.2)
  fill(ctx, 'M-40 24L-34 -84L-8 -100L34 -92L44 24Z', wash(ctx, ['#8a6678', '#5f4658'], -100, 10))
  fill(ctx, 'M34 -92L44 24H62L50 -82Z', '#4a3648')
  line(ctx, 'M-36 -56L38 -62M-38 -24L41 -30M-4 -58L0 -28', sheer('#3a2a3a', 0.5), 2.5)
}

/** The end of the world: everything leans to where the sky is torn. */
export const buzhou = {
  sky: together(backdrop(['#231838', '#6a3a64', '#d98868', '#f0b88a'], 0, 500), rift),
  far: together(
    place(stump, 0.44, 520, 372),
    place(fallenHalf, 0.76, 470, 160),
    strew(floatingRock('#6a4a66'), 5, [150, 300], [20, 56]),
    haze('#e09a7c', 500, 100, 0.75),
  ),
  middle: together(
    strew(slab, 6, [512, 518], [70, 150]),
    place(column('#a08898', true), 0.3, 518, 170, 4),
    haze('#b87c74', 512, 36, 0.5),
  ),
  clouds: strew(spark('#ffc070'), 24, bands.air, [2, 6]),
  floor: together(
    plates(502, { color: '#7f6670', joint: '#4a3a50', count: 10, rows: 7, rough: 1.3, gap: 5 }),
    haze('#b08080', 502, 20, 0.6),
    strew(pool('#8f9cd0'), 4, bands.floor, [50, 100]),
    strew(boulder('#66505e'), 5, bands.verge, [16, 40]),
  ),
  wayside: wayside(
    [slab, 1064, 266, 46],
    [column('#a08898', true), 1110, 262, 60],
    [slab, 1006, 392, 50],
    [slab, 1240, 394, 56],
  ),
}
