/*
 * Composes layered backgrounds for four places, each an object of painters that index.ts merges
 * into its table under the export's name. Small props made here are handed to `place` and `strew`,
 * which position them, while the wall of niches is a Painter that spans the full width itself. The
 * layer objects are built when the module loads, so props kept in a `const` must stand above the
 * ground that uses them. `smoke` is a function declaration and may stand below.
 */
import { box, type Canvas, disc, fill, glow, line, type Painter, sheer, wash } from '../../brush.ts'
import {
  bands,
  billow,
  boulder,
  column,
  crack,
  lightning,
  type Prop,
  place,
  pool,
  spark,
  strew,
  together,
  tree,
} from '../../wilds.ts'
import { banner, greatSword, mushroom, weeds } from './props.ts'
import { backdrop, haze, land, orb, peak, plates, rolling } from './terrain.ts'

// The lairs of the guild's bosses.

/** The guild's lairs: a battlefield that still smokes. */
export const xianmeng1 = {
  sky: together(backdrop(['#38201c', '#8a4a34', '#e0a070'], 0, 480), orb('#ffc890', 0.76, 250, 60, 4)),
  far: together(
    land(rolling([1, 0.5, 0.4], [4, 0.3], [9, 0.2]), 500, 110, ['#8f5440', '#c0805c']),
    strew(ctx => smoke(ctx), 4, [440, 470], [240, 340]),
    haze('#d8946c', 490, 70, 0.6),
  ),
  middle: together(
    ...[0.07, 0.3, 0.52, 0.86].map((at, i) =>
      place(banner(i % 2 ? '#7a4a44' : '#94503c', '#c89a70'), at, 514, 150 + i * 20, i + 4),
    ),
    place(greatSword('#8f7470'), 0.2, 516, 90, 2),
    place(greatSword('#8f7470'), 0.68, 516, 120, 5),
    place(tree('#4a2c26'), 0.42, 512, 170, 3),
  ),
  clouds: strew(spark('#ffb070'), 26, bands.air, [2, 5]),
  floor: together(
    land(rolling([2, 0.5], [6, 0.5]), 512, 14, ['#946450', '#6d4638', '#3f2a26'], 700),
    strew(crack('#4f302a'), 8, bands.floor, [50, 100]),
    strew(boulder('#6d4a40'), 5, bands.verge, [14, 32]),
  ),
}

/** A column of smoke that leans with the wind. */
function smoke(ctx: Canvas): void {
  // Puffs go from the foot upwards, so the wide, thin ones lie over the small, dense ones.
  for (let i = 0; i < 9; i++) {
    // The square makes the column bend more the higher it gets: puff 0 is at (0, 0) with radius 7,
    // puff 4 at (11.2, -48) with 19, puff 8 at (44.8, -96) with 31.
    const [x, y, r] = [i * i * 0.7, -i * 12, 7 + i * 3]
    // The glow shares the disc's centre and radius and fades out at the rim, so puffs melt
    // together. Opacity falls from 0.5 to 0.14, and would drop below zero from i = 12 on.
    disc(ctx, x, y, r, glow(ctx, x, y, r, [sheer('#4a302c', 0.5 - i * 0.045), sheer('#4a302c', 0)]))
  }
}

/** The bog of poisons. */
export const xianmeng2 = {
  sky: backdrop(['#242c1a', '#5f6c30', '#b8b860'], 0, 460),
  far: together(land(rolling([2, 0.5], [5, 0.5]), 470, 90, ['#6f7a3c', '#98a050']), haze('#b4b45c', 470, 80, 0.8)),
  middle: together(
    strew(mushroom('#a8c84f'), 6, [500, 514], [90, 240]),
    strew(weeds('#56662c'), 12, bands.horizon, [40, 90]),
  ),
  clouds: together(haze('#c8c870', 440, 40, 0.3), strew(spark('#d8f070'), 26, [200, 520], [4, 10])),
  floor: together(
    land(rolling([3, 0.5], [8, 0.5]), 512, 14, ['#7a7c44', '#565c32', '#2c3220'], 700),
    strew(pool('#a4b848'), 8, bands.floor, [50, 110]),
  ),
}

/** A summit above the storm. */
export const xianmeng3 = {
  sky: together(backdrop(['#1c2450', '#4a5c9c', '#b4c0e0'], 0, 470), orb('#f0f4ff', 0.2, 120, 36, 5)),
  far: together(
    place(peak('#54669c', '#c8d4ec'), 0.3, 480, 260, 3),
    place(peak('#54669c', '#c8d4ec'), 0.8, 480, 180, 6),
    strew(lightning, 2, [490, 500], [90, 130]),
    strew(billow('#8c9cc8'), 8, [450, 480], [70, 110]),
  ),
  middle: together(
    strew(billow('#a4b4d8'), 7, [490, 506], [50, 80]),
    place(column('#8c98bc'), 0.12, 512, 280),
    place(column('#8c98bc', true), 0.5, 512, 190, 3),
    place(column('#8c98bc'), 0.88, 512, 280),
  ),
  clouds: strew(spark('#e0e8ff'), 20, bands.air, [2, 5]),
  floor: together(
    plates(504, { color: '#7684ac', joint: '#4c5a88', count: 14, rows: 8, gap: 3 }),
    haze('#a4b4d8', 504, 16, 0.7),
  ),
}

/** A stone coffin with its lid askew. */
const coffin: Prop = ctx => {
  box(ctx, -70, -46, 140, 46, 3, wash(ctx, ['#6d6084', '#463c5c'], -46, 0))
  // The lid's underside runs from 4 below the chest's rim on the left to about 4 above it on the
  // right, and that makes it look pushed aside.
  fill(ctx, 'M-78 -58L64 -66L74 -50L-70 -42Z', '#8478a0')
  line(ctx, 'M-58 -28H58M-58 -14H58', sheer('#2c2440', 0.5), 2)
}

const nicheWall: Painter = (ctx, w) => {
  box(ctx, 0, 0, w, 520, 0, wash(ctx, ['#1c1628', '#3a3052', '#544870'], 0, 500))
  const count = 10
  for (let i = 0; i < count; i++) {
    // Centres lie half a slot in from the sides, so no niche is cut at the seam. With its stroke a
    // niche is 88 wide, so slots need at least that much.
    const x = (w * (i + 0.5)) / count
    // These are the sills. The arch peaks 115 above its sill, not 140, so the rows span 135 to 250
    // and 325 to 440.
    for (const y of [250, 440]) {
      fill(ctx, `M${x - 42} ${y}V${y - 90}Q${x} ${y - 140} ${x + 42} ${y - 90}V${y}Z`, '#241c36')
      // The same outline as the fill but left open, so the sill gets no line. Keep both paths in
      // step.
      line(ctx, `M${x - 42} ${y}V${y - 90}Q${x} ${y - 140} ${x + 42} ${y - 90}V${y}`, sheer('#8478a0', 0.5), 4)
      // The lower row counts one ahead: niches 0, 3, 6 and 9 glow above, 2, 5 and 8 below, so no
      // two lights stand over each other.
      if ((i + (y > 300 ? 1 : 0)) % 3 === 0)
        disc(ctx, x, y - 40, 44, glow(ctx, x, y - 40, 44, [sheer('#90e8f0', 0.7), sheer('#90e8f0', 0)]))
    }
  }
}

/** The crypt. */
export const xianmeng4 = {
  sky: backdrop(['#1c1628', '#1c1628']),
  far: together(nicheWall, haze('#5f5480', 480, 100, 0.7)),
  middle: together(
    ...[0.14, 0.48, 0.8].map((at, i) => place(coffin, at, 514, 100 - i * 8)),
    ...[0, 0.32, 0.65].map(at => place(column('#6d6088'), at, 516, 530)),
  ),
  clouds: strew(spark('#90e8f0'), 16, bands.air, [3, 8]),
  floor: together(
    plates(504, { color: '#5a5074', joint: '#382f50', count: 10, rows: 8, gap: 3 }),
    haze('#6d6290', 504, 16, 0.6),
  ),
}
