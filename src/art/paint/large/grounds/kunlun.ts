/*
 * Paints two snowbound places, each as an object of layers that index.ts looks up by export name,
 * and gives both a `wayside` as well for the chapter map. Props such as the fir and the dragon's
 * bow serve in the layers and again in `wayside`, so a change to one shows in both. Shapes that
 * run the whole width use whole cycles or wrapped indexes, because a layer has to join itself at
 * its sides.
 */
import { box, darker, dice, disc, fill, lighter, line, mix, oval, type Painter, sheer, wash } from '../../brush.ts'
import { tower } from '../../halls.ts'
import {
  aurora,
  bands,
  boulder,
  crystals,
  type Prop,
  place,
  spark,
  strew,
  together,
  wayside,
  wrapped,
} from '../../wilds.ts'
import { backdrop, haze, land, peak, plates, ripples, rolling } from './terrain.ts'

/** A fir whose branches carry snow. */
const fir: Prop = (ctx, roll) => {
  // The trunk reaches 2 below the origin, so the fir stands in the snow and not on top of it.
  box(ctx, -3, -14, 6, 16, 1, '#6b5a52')
  // Tiers run from the lowest up. Each peaks 26 above its own y, so the first reaches -38 and the
  // second, starting at -30, covers that tip.
  for (const [y, half] of [
    [-12, 34],
    [-30, 28],
    [-48, 22],
    [-64, 16],
    [-80, 10],
  ] as const) {
    // One roll tilts the whole tier: a sag of 1 lowers the left tip by 1 and the right one by 3.
    const sag = roll() * 4
    fill(
      ctx,
      `M${-half} ${y + sag}Q${-half * 0.4} ${y - 8} 0 ${y - 26}Q${half * 0.4} ${y - 8} ${half} ${y + 4 - sag}Q0 ${y + 8} ${-half} ${y + sag}Z`,
      '#6d8f9c',
    )
    // The snow repeats the bough's upper edge exactly, but its lower edge runs higher, so a blue
    // rim stays visible underneath.
    fill(
      ctx,
      `M${-half} ${y + sag}Q${-half * 0.4} ${y - 8} 0 ${y - 26}Q${half * 0.4} ${y - 8} ${half} ${y + 4 - sag}Q${half * 0.5} ${y - 5} ${half * 0.2} ${y - 2}Q${-half * 0.3} ${y - 9} ${-half} ${y + sag}Z`,
      '#f6f9fa',
    )
  }
}

/** One of the two watch towers before heaven's city. */
const watchTower: Prop = ctx => {
  fill(ctx, 'M-24 0L-17 -52H17L24 0Z', wash(ctx, ['#dfe6ea', '#aebfcd'], -52, 0))
  // Starts 2 below the top of the base, so no gap shows between them.
  tower(ctx, 0, -50, 46, 2, '#e6dccb', '#5f86a4')
}

const drifts = (color: string) => [lighter(color, 0.5), color, darker(color, 0.2)]

/** Somebody has gone this way. */
const footprints: Painter = (ctx, w) => {
  const count = 32
  for (let i = 0; i < count; i++) {
    // The sine makes two full waves over the width and the count is even, so both the path and the
    // left-right step close at the seam. Print 4 lands at 546 + 0 + 8 = 554.
    const y = 546 + (i % 2) * 9 + 8 * Math.sin((i / count) * Math.PI * 4)
    oval(ctx, (w * (i + 0.5)) / count, y, 8, 3, sheer('#7f9fc0', 0.5))
  }
}

/** The way up Kunlun: peaks cut like gems, the towers of heaven's city, and deep snow. */
export const xueling = {
  sky: backdrop(['#3f78b4', '#8fb9dc', '#dfeaf0'], 0, 480),
  far: together(
    place(peak('#7f9fc4', '#eef4f8'), 0.3, 500, 400, 2),
    place(peak('#7f9fc4', '#f4f8fa'), 0.66, 500, 330, 5),
    place(peak('#8babcc', '#e6eef4'), 0.02, 500, 290, 7),
    place(peak('#94b2d0', '#eef4f8'), 0.48, 500, 200, 9),
    place(peak('#94b2d0', '#eef4f8'), 0.84, 500, 220, 11),
    haze('#eaf2f6', 480, 130, 0.9),
  ),
  middle: together(
    place(watchTower, 0.46, 500, 186),
    place(watchTower, 0.585, 500, 186),
    land(rolling([1, 0.6, 0.1], [3, 0.4]), 514, 76, ['#f6f9fb', '#cddde9']),
    strew(fir, 9, [496, 512], [80, 190]),
  ),
  clouds: strew(spark('#ffffff'), 70, bands.air, [3, 7]),
  floor: together(
    land(rolling([2, 0.6], [5, 0.4, 0.3]), 512, 16, drifts('#dbe7f0'), 700),
    ripples(526, sheer('#ffffff', 0.7), sheer('#8fb0cc', 0.3), 46),
    footprints,
    strew(boulder('#b4c6d4'), 4, bands.verge, [16, 36]),
  ),
  wayside: wayside(
    [fir, 476, 288, 54],
    [fir, 352, 310, 76],
    [fir, 690, 270, 48],
    [fir, 584, 384, 70],
    [fir, 812, 386, 62],
    [fir, 776, 394, 88],
  ),
}

/** A bow of the sleeping dragon's back, with scales and a crest; `half` is half its width. */
const coil =
  (half: number): Prop =>
  ctx => {
    // `half` must not be less than `thick`, since a canvas ellipse throws on a negative radius.
    const [back, belly, thick] = ['#74405a', '#3f4064', 62]
    for (let i = 0; i <= 22; i++) {
      // Spikes run from 1.06π to 1.94π, over the top because y grows downwards, and leave the feet
      // bare. They come before the body, which hides their roots.
      const angle = Math.PI * (1.06 + (i / 22) * 0.88)
      const [x, y] = [half * Math.cos(angle), 100 * Math.sin(angle)]
      const tip = x - 7 + Math.cos(angle) * 8
      fill(ctx, `M${x - 9} ${y + 4}Q${x - 2} ${y - 2} ${tip} ${y - 11}Q${x + 6} ${y - 6} ${x + 9} ${y + 4}Z`, '#8a4a62')
    }
    ctx.beginPath()
    ctx.ellipse(0, 0, half, 100, 0, Math.PI, 0)
    // The inner arc runs backwards, so that both arcs form one closed band, 62 thick. For a half
    // of 104 the opening measures 42 by 38.
    ctx.ellipse(0, 0, half - thick, 100 - thick, 0, 0, Math.PI, true)
    ctx.fillStyle = wash(ctx, [lighter(back, 0.12), back, belly], -100, 0)
    ctx.fill()
    ctx.strokeStyle = sheer('#c88a9c', 0.2)
    ctx.lineWidth = 1
    for (let row = 1; row < 5; row++) {
      const inset = (thick * row) / 5
      for (let i = 0; i < 34; i++) {
        // Odd rows shift by half a scale, as roof tiles do.
        const angle = Math.PI * (1 + (i + (row % 2) * 0.5) / 34)
        const [x, y] = [(half - inset) * Math.cos(angle), (100 - inset) * Math.sin(angle)]
        // A fresh path for each scale: otherwise lines would join the arcs, and repeated strokes
        // would darken the faint colour.
        ctx.beginPath()
        ctx.arc(x, y, 5, angle - 1.5, angle + 1.5)
        ctx.stroke()
      }
    }
  }

/** The edge of the glacier: a wall of ice with clefts. */
const glacier = wrapped((ctx, w) => {
  const roll = dice(21)
  const count = 22
  // All heights are rolled before the loop, because each column also needs its neighbour's.
  const tops = Array.from({ length: count }, () => 398 + roll() * 62)
  for (let i = 0; i < count; i++) {
    // The last column takes column 0 as its neighbour, so the cleft at the seam fits too.
    const [left, wide, top, next] = [(w * i) / count, w / count, tops[i] ?? 0, tops[(i + 1) % count] ?? 0]
    const face = mix('#7fb4d0', '#4f82ac', roll())
    // The face runs 1 beyond its slot, so no slit opens between columns.
    fill(
      ctx,
      `M${left} 520V${top}L${left + wide * 0.6} ${top - 8}L${left + wide + 1} ${top + 5}V520Z`,
      wash(ctx, [lighter(face, 0.35), face, lighter(face, 0.15)], top, 520),
    )
    fill(
      ctx,
      `M${left} ${top}L${left + wide * 0.6} ${top - 8}L${left + wide + 1} ${top + 5}L${left + wide * 0.4} ${top + 10}Z`,
      '#d3eaf2',
    )
    // The larger y is the lower top: between 410 and 440 the cleft starts at 440, where both
    // columns have ice. It bends only to the left, out of reach of the next column, which is
    // painted later.
    line(ctx, `M${left + wide} ${Math.max(top, next)}l-6 40l5 34l-4 50`, sheer('#2c5a86', 0.45), 3)
    line(ctx, `M${left + wide * (0.3 + roll() * 0.3)} ${top + 20}l8 ${30 + roll() * 40}`, sheer('#ffffff', 0.3), 2.5)
  }
})

const nightStars: Painter = (ctx, w) => {
  const roll = dice(17)
  // Each star takes four rolls, in the order x, y, radius, opacity. Another roll in between would
  // rearrange the whole sky.
  for (let i = 0; i < 90; i++)
    disc(ctx, roll() * w, roll() * 330, 0.6 + roll() * 1.2, sheer('#ffffff', 0.3 + roll() * 0.6))
}

/** The lights of the sky lie on the ice. */
const northernGlow: Painter = (ctx, w) => {
  for (const [at, color] of [
    [0.18, '#7ff0c4'],
    [0.52, '#b8a0f4'],
    [0.82, '#7ff0c4'],
  ] as const)
    oval(ctx, w * at, 560, 190, 22, sheer(color, 0.12))
}

/** Where the sun never rises: northern lights, the dragon who sleeps under them, and the ice. */
export const zhongshan = {
  sky: together(
    backdrop(['#0c1430', '#1c3460', '#4a7c98'], 0, 480),
    nightStars,
    place(aurora('#b48cf0'), 0.74, 170, 170, 4),
    place(aurora('#6ff0b8'), 0.4, 210, 210),
  ),
  // the red ridge is no mountain
  far: together(
    place(coil(105), 0.82, 500, 200),
    place(coil(104), 0.2, 500, 250),
    place(coil(176), 0.52, 500, 170),
    haze('#5f8caa', 500, 130, 0.8),
  ),
  middle: together(
    glacier,
    haze('#8fbcd2', 510, 50, 0.5),
    place(crystals('#8fc4e0'), 0.31, 514, 110, 2),
    place(crystals('#8fc4e0'), 0.86, 514, 80, 3),
  ),
  clouds: strew(spark('#e8f4ff'), 34, bands.air, [2, 5]),
  floor: together(
    plates(504, { color: '#a3c8dc', joint: '#5f92b4', count: 8, rows: 7, rough: 1, gap: 3.5 }),
    haze('#c4e0ea', 504, 18, 0.7),
    northernGlow,
  ),
  wayside: wayside(
    [coil(104), 1120, 376, 40],
    [crystals('#8fc4e0'), 1054, 388, 56],
    [crystals('#8fc4e0'), 1214, 384, 78],
  ),
}
