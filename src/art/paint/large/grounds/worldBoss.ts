/*
 * Paints the world boss's two grounds: a green marsh, and a red waste under a turning sky. Both
 * are layer objects made mostly from shared terrain and props, with mangrove and lilyPads added
 * for the marsh. Mangrove serves twice, scattered small in the distance and placed large in the
 * middle layer.
 */
import { box, line, mix, oval, type Painter, wash } from '../../brush.ts'
import { bands, boulder, lightning, type Prop, place, pool, spark, strew, together, tree, wreck } from '../../wilds.ts'
import { rockPillars, vortex, weeds } from './props.ts'
import { backdrop, haze, land, orb, plates, rolling } from './terrain.ts'

/** A tree of the swamp, high on its roots. */
const mangrove: Prop = (ctx, roll) => {
  // The roots stand apart on the ground and meet under the trunk: feet at -40 and 42 come together
  // at about -6 and 7.
  for (const x of [-40, -24, -8, 10, 26, 42]) line(ctx, `M${x} 2Q${x * 0.9} -30 ${x * 0.16} -42`, '#2c4038', 4)
  // Lifts the tree onto its roots, which reach up to -42 and so overlap its foot a little. The
  // move must come before the scaling, or 38 would shrink to about 26. Neither is undone here.
  ctx.translate(0, -38)
  ctx.scale(0.68, 0.68)
  tree('#2c4038', '#4f7a58')(ctx, roll)
}

const lilyPads: Painter = (ctx, w) => {
  box(ctx, 0, 420, w, 104, 0, wash(ctx, ['#8fa878', '#5c7a60', '#486650'], 420, 520))
  // Multiplying by 37 and taking the rest by 64 scatters the pads without dice, and no two of the
  // 26 share a height. The same number sets the size, so nearer pads are larger: pad 1 gives 37,
  // hence height 473 and half width 30.8.
  for (let i = 0; i < 26; i++)
    oval(
      ctx,
      (w * (i + 0.5)) / 26,
      436 + ((i * 37) % 64),
      16 + ((i * 37) % 64) * 0.4,
      4,
      mix('#7fa468', '#4f7a58', (i % 5) / 5),
    )
}

/** The world boss's marsh. */
export const shijieboss = {
  sky: together(backdrop(['#16302e', '#4a7460', '#b8cc90'], 0, 430), orb('#e0f0b4', 0.3, 170, 70, 4)),
  far: together(lilyPads, strew(mangrove, 5, [424, 440], [90, 150]), haze('#b4c88c', 430, 60, 0.8)),
  middle: together(
    place(mangrove, 0.14, 512, 330, 3),
    place(mangrove, 0.78, 512, 270, 6),
    place(wreck, 0.46, 508, 100),
    strew(weeds('#4f7048'), 10, bands.horizon, [40, 90]),
  ),
  clouds: together(haze('#d0dca8', 460, 36, 0.35), strew(spark('#d8f0a8'), 18, bands.air, [3, 7])),
  floor: together(
    land(rolling([2, 0.5], [7, 0.5]), 512, 14, ['#6f8a64', '#4c684c', '#283e34'], 700),
    strew(pool('#7fae80'), 7, bands.floor, [40, 100]),
  ),
}

/** Where he shows his true form: the sky turns around him. */
export const shijieboss2 = {
  sky: together(
    backdrop(['#1a0e22', '#5c2850', '#c86458'], 0, 480),
    vortex('#b0584c', 0.5, 150, 900),
    orb('#ffb08a', 0.5, 150, 34, 5),
  ),
  far: together(
    strew(lightning, 2, [420, 440], [240, 300]),
    ...[0.02, 0.16, 0.34, 0.66, 0.84].map((at, i) =>
      place(rockPillars('#54304c', 60, i * 3 + 2), at, 500, 190 + ((i * 61) % 130)),
    ),
    haze('#a8504c', 490, 90, 0.7),
  ),
  middle: together(strew(boulder('#4a2a44'), 7, bands.horizon, [40, 100]), haze('#8f4448', 514, 34, 0.5)),
  clouds: strew(spark('#ff9a70'), 34, bands.air, [2, 6]),
  floor: together(
    plates(502, { color: '#5f4258', joint: '#a04c48', count: 10, rough: 1.2, gap: 4 }),
    haze('#8f4c50', 502, 16, 0.6),
  ),
}
