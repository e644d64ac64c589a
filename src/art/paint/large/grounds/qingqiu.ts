/*
 * Two battlegrounds are assembled here, a bamboo wood and moonlit hills, each as an object of
 * layers from sky and far to floor and wayside. Painters such as bamboo, canopy and moon fill a
 * layer from its width, while props such as hill, gate and branch draw around their own 0, 0 and
 * are put in position by place or wayside. Both bamboo and canopy draw their leaves with spray and
 * lend it their own roll, so one sequence of numbers runs through stems and leaves alike. The same
 * gate or hill is placed several times at different sizes to give depth.
 */
import {
  type Canvas,
  darker,
  dice,
  disc,
  fill,
  lighter,
  line,
  mix,
  oval,
  type Painter,
  sheer,
  wash,
} from '../../brush.ts'
import { hall, roof } from '../../halls.ts'
import { lantern } from '../../rooms.ts'
import {
  bands,
  boulder,
  flowers,
  type Prop,
  place,
  spark,
  strew,
  together,
  tree,
  wayside,
  wrapped,
} from '../../wilds.ts'
import { backdrop, beams, haze, land, orb, rolling } from './terrain.ts'

/** Leaves of bamboo in a spray that hangs from 0, 0. */
function spray(ctx: Canvas, x: number, y: number, size: number, color: string, roll: () => number): void {
  // Lean is an angle from straight down, since the sine goes to x and the cosine to y. The five
  // leaves fan out from -0.84 to about 1.14 radians; with i = 2 and both rolls at 0, the leaf
  // hangs plumb and is 0.7 of size long.
  for (let i = 0; i < 5; i++) {
    const [lean, long] = [(i - 2) * 0.42 + roll() * 0.3, size * (0.7 + roll() * 0.5)]
    const [toX, toY] = [x + Math.sin(lean) * long, y + Math.cos(lean) * long]
    // Both edges share the same two ends, and their control points are moved sideways by bend in
    // opposite directions. A size of 100 gives 12, and as a quadratic curve goes half way to its
    // control point, the leaf is about 12 wide in the middle.
    const bend = size * 0.12
    fill(
      ctx,
      `M${x} ${y}Q${(x + toX) / 2 + bend} ${(y + toY) / 2} ${toX} ${toY}Q${(x + toX) / 2 - bend} ${(y + toY) / 2} ${x} ${y}`,
      color,
    )
  }
}

/** So many stems from the layer's upper edge to its floor, with their knots and leaves. */
const bamboo = (count: number, color: string, width: number): Painter =>
  wrapped((ctx, w) => {
    // The count also goes to dice, so changing the number of stems changes what the whole layer is
    // rolled from.
    const roll = dice(count)
    for (let i = 0; i < count; i++) {
      // Each stem stays between 0.15 and 0.85 of its own slot, so the feet of neighbours are at
      // least 0.3 of a slot apart. With w = 1500 and 15 stems, the first stands between 15 and 85
      // and the second between 115 and 185.
      const [x, lean, wide] = [(w * (i + 0.15 + roll() * 0.7)) / count, roll() * 50 - 25, width * (0.7 + roll() * 0.6)]
      const shade = darker(color, roll() * 0.14)
      // Joints grow by 7 on the way up: y runs 516, 470, 417, 357, 290, 216, 135, 47 and ends at
      // -48, so the stem leaves the picture without a visible tip.
      for (let y = 516, joint = 0; y > -20; joint++) {
        const high = 46 + joint * 7
        // The lean is shared out by height, from nothing at 516 to its full value at 0. This end
        // of one joint is computed just as the start of the next, so the stem stays unbroken.
        const [from, to] = [x + (lean * (516 - y)) / 516, x + (lean * (516 - y + high)) / 516]
        line(
          ctx,
          `M${from} ${y}L${to} ${y - high + 2}`,
          wash(ctx, [lighter(shade, 0.3), shade, darker(shade, 0.2)], from - wide / 2, from + wide / 2, true),
          wide,
        )
        // The stem stops 2 short of the joint's end, and this knot fills that gap, reaching a
        // tenth of the width past it on each side.
        line(ctx, `M${to - wide * 0.6} ${y - high + 1}h${wide * 1.2}`, darker(shade, 0.25), 2)
        // The three lowest joints stay bare, so the first leaves can appear at y = 290. The test
        // on joint comes first, and no number is rolled for those three.
        if (joint > 2 && roll() > 0.45) spray(ctx, to, y - high, width * 2.6, sheer(lighter(shade, 0.1), 0.85), roll)
        y -= high
      }
    }
  })

/** What hangs into the picture from above. */
const canopy = (color: string, size: number, count: number): Painter =>
  wrapped((ctx, w) => {
    // As in bamboo, the count doubles as the argument of dice.
    const roll = dice(count)
    for (let i = 0; i < count; i++) {
      // Every clump starts in the first half of its slot. Its five sprays are 0.4 of size apart
      // and hang from 8, 16, 24, 16 and 8, so the middle one reaches lowest and the clump is
      // rounded.
      const x = (w * (i + roll() * 0.5)) / count
      for (let j = 0; j < 5; j++)
        spray(
          ctx,
          x + (j - 2) * size * 0.4,
          24 - Math.abs(j - 2) * 8,
          size * (0.8 + roll() * 0.5),
          mix(color, '#17120e', roll() * 0.25),
          roll,
        )
    }
  })

/**
 * Of the 150 rounds in fallenLeaves, 26 use this colour.
 */
const mapleLeaf = '#cf6f4c'

/** Leaves on the moss, and spots of light. */
const fallenLeaves = wrapped((ctx, w) => {
  const roll = dice(9)
  for (let i = 0; i < 150; i++) {
    // One number sets both height and size, which keeps the perspective: 0 gives a leaf of size 5
    // at y = 510, and 1 gives a leaf of size 14 at y = 690.
    const near = roll()
    const [x, y, size] = [roll() * w, 510 + near * 180, 5 + near * 9]
    const leaf = `M${x - size} ${y}q${size} ${-size * 0.5} ${size * 2} ${size * (roll() - 0.5)}q${-size} ${size * 0.4} ${-size * 2} 0`
    // The test for 9 goes before the one for 5. Round 45 therefore becomes a spot of light and not
    // a maple leaf; 17 rounds in all become spots.
    if (i % 9) fill(ctx, leaf, sheer(i % 5 ? '#5f7f3a' : mapleLeaf, 0.45))
    else oval(ctx, x, y, 50 + near * 70, 4 + near * 7, sheer('#f2f5b8', 0.28))
  }
})

/** The forest of bamboo: no sky, beams of light between the stems, and one maple that was elsewhere yesterday. */
export const sanglin = {
  sky: backdrop(['#8db878', '#cfe3a4', '#f2f4cc'], 0, 460),
  far: together(bamboo(34, '#b4d094', 10), haze('#e6efbe', 440, 150, 0.85)),
  middle: together(
    land(rolling([2, 0.5], [5, 0.5, 0.3]), 514, 40, ['#a3c07c', '#8cb068']),
    bamboo(15, '#7da765', 17),
    place(tree('#8a6e4c', '#cc9468'), 0.64, 510, 250, 6),
    haze('#dcebb0', 440, 170, 0.55),
  ),
  clouds: together(
    beams('#fffbd6', 7, 0.5, 0.34),
    strew(spark('#f8ffc0'), 14, bands.air, [2, 5]),
    canopy('#39632f', 74, 4),
  ),
  floor: together(
    land(rolling([3, 0.6], [8, 0.4]), 508, 12, ['#a9c177', '#84a557', '#56793f'], 700),
    fallenLeaves,
    strew(boulder('#8ba376'), 5, bands.verge, [14, 30]),
  ),
  wayside: wayside(
    [tree('#8a6e4c', '#cc7a50'), 676, 236, 84],
    [tree('#6f6a48', '#6f9a55'), 846, 378, 70],
    [tree('#6f6a48', '#6f9a55'), 776, 388, 96],
    [boulder('#8ba376'), 590, 386, 26],
  ),
}

/** A green hill with the rings of its terraces, and the way up to what stands on it. */
const hill =
  (color: string, top?: Prop): Prop =>
  (ctx, roll) => {
    // The outline stands on y = 0 and peaks at -100 in the middle, and the terraces, the path and
    // the top below are all measured against it.
    fill(
      ctx,
      'M-210 0Q-140 -12 -100 -56Q-62 -100 0 -100Q62 -100 100 -56Q140 -12 210 0Z',
      wash(ctx, [lighter(color, 0.24), color, darker(color, 0.06)], -100, 0),
    )
    // The half widths grow downwards with the slope. Each ring sags by half of its control point's
    // offset, so the one at -82 dips to between -74 and -71.5 in the middle.
    for (const [y, half] of [
      [-82, 62],
      [-62, 92],
      [-42, 112],
      [-22, 140],
    ] as const)
      line(ctx, `M${-half} ${y}Q0 ${y + 16 + roll() * 5} ${half} ${y}`, sheer(lighter(color, 0.5), 0.3), 1.6)
    // A hill without a top gets no path either, as there is nothing for it to lead to.
    if (!top) return
    fill(ctx, 'M-2 -98H2Q10 -70 -2 -50Q-12 -28 10 0H-8Q-24 -26 -8 -52Q2 -70 -2 -98Z', sheer('#efe0d0', 0.5))
    // The origin moves to 4 below the crest, so that the foot of the top sinks into the hill. The
    // path had to be drawn before this, in the hill's own coordinates.
    ctx.translate(0, -96)
    top(ctx, roll)
  }

/**
 * It is drawn at 0, 0 because hill has already moved the origin to its crest.
 */
const foxPalace: Prop = ctx => hall(ctx, 0, 0, 84, 3, '#7d4a78')

/** A gate of honour over the way, with a lantern of fox fire on each side. */
const gate: Prop = ctx => {
  // The plinth is drawn after the post and covers its foot.
  for (const x of [-34, 34]) {
    fill(ctx, `M${x - 4} 0V-70h8V0Z`, wash(ctx, ['#8a4254', '#5f2f48'], -70, 0))
    fill(ctx, `M${x - 8} 0V-9h16V0Z`, '#a7a0b4')
  }
  // The beam reaches from -72 to -58 and so hides the upper ends of the posts, which stop at -70.
  // The roofs come later and cover its upper edge.
  fill(ctx, 'M-40 -72H40V-58H-40Z', wash(ctx, ['#7a3a50', '#5f2f48'], -72, -58))
  fill(ctx, 'M-13 -70H13V-60H-13Z', '#d9b878')
  roof(ctx, 0, -72, 104, 18, '#4f3a66')
  roof(ctx, 0, -86, 56, 13, '#4f3a66')
  // The inner faces of the posts are at -30 and 30, so both lanterns hang inside the opening,
  // below the beam.
  for (const x of [-20, 20]) lantern(ctx, x, -46, 6, '#7fdcd8')
}

/** A branch in blossom that reaches in from above. */
const branch: Prop = (ctx, roll) => {
  line(ctx, 'M-150 -40Q-90 14 -20 20Q40 24 96 52M-70 4Q-50 40 -10 56M10 22Q40 4 78 10', '#3a2638', 7)
  for (let i = 0; i < 46; i++) {
    // One number moves a blossom along x and y together, which keeps the flowers near the sloping
    // branch: 0 puts y between -39 and -5, and 1 puts it between 27 and 61.
    const at = roll()
    const [x, y] = [-130 + at * 230 + roll() * 22, -22 + at * 66 + roll() * 34 - 17]
    disc(ctx, x, y, 6 + roll() * 5, mix('#e79ab8', '#fbe0e6', roll()))
  }
}

/** A way of flat stones, and petals on the grass. */
const steppingStones: Painter = (ctx, w) => {
  const roll = dice(4)
  const count = 18
  for (let i = 0; i < count; i++) {
    // The stones follow two full waves between 536 and 568. Stone 9 is back at 552, and so would
    // be stone 18, so the way leaves the right edge at the height where it enters on the left.
    const [x, y] = [(w * (i + 0.5)) / count, 552 + 16 * Math.sin((i / count) * Math.PI * 4)]
    oval(ctx, x, y + 2, 34, 8, sheer('#2c4450', 0.4))
    oval(ctx, x, y, 32, 7, '#9fb0b4')
  }
  // Petals come after the stones, so some lie on them. The margin of 8 keeps them whole at both
  // sides.
  for (let i = 0; i < 110; i++) oval(ctx, 8 + roll() * (w - 16), 512 + roll() * 180, 4, 2, sheer('#f6c6d6', 0.75))
}

/**
 * The spots use the same 0.62 as the orb and must move with it. Their x is an offset from that
 * centre, but their y is a height in the layer. The one that reaches farthest gets about 81 from
 * the centre, well within 116.
 */
const moon: Painter = (ctx, w, h, look) => {
  orb('#ecdcc8', 0.62, 172, 116, 2.4)(ctx, w, h, look)
  for (const [x, y, radius] of [
    [-40, 146, 25],
    [26, 122, 17],
    [44, 198, 30],
    [-16, 224, 15],
  ] as const)
    disc(ctx, w * 0.62 + x, y, radius, sheer('#cdb6ac', 0.34))
}

/** The foxes' green hills under a moon that is too large. */
export const qingqiu = {
  sky: together(backdrop(['#2a2f58', '#5c5b92', '#c3a3bc'], 0, 500), moon),
  far: together(
    place(hill('#7c84ac'), 0.2, 500, 190, 2),
    place(hill('#7c84ac'), 0.88, 500, 150, 4),
    place(hill('#6c7aa2', foxPalace), 0.5, 504, 150, 3),
    haze('#c9aec6', 490, 70, 0.7),
  ),
  middle: together(
    place(hill('#5d7c8c'), 0.05, 514, 74, 5),
    place(hill('#5d7c8c'), 0.58, 514, 58, 6),
    place(gate, 0.3, 510, 150),
    place(gate, 0.4, 507, 106),
    place(gate, 0.47, 505, 76),
    place(tree('#5a4460', '#cf9cbc'), 0.8, 512, 240, 7),
  ),
  clouds: together(
    strew(spark('#7fe8e0'), 14, bands.air, [4, 10]),
    place(branch, 0.2, 34, 120, 3),
    place(branch, 0.72, 22, 100, 8),
  ),
  floor: together(
    land(rolling([2, 0.7], [6, 0.3]), 510, 14, ['#8fa7a4', '#64878a', '#3a5663'], 700),
    steppingStones,
    strew(flowers('#f0c4d6'), 10, bands.verge, [14, 24]),
  ),
  wayside: wayside([gate, 1110, 372, 70], [gate, 1190, 390, 96], [tree('#5a4460', '#cf9cbc'), 1246, 384, 60]),
}
