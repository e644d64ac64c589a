/*
 * Composes the layers of four cave-like places, which index.ts merges into its table under their
 * export names. Each ground goes from a dark gradient through far shapes and nearer props to the
 * floor, and coats of haze after the shapes soften the line where they meet the ground. `arch` is
 * the one shape drawn here; the others come from the shared modules. It is a `const` that
 * `migong2` reads while the module loads, so it has to stay above that export.
 */
import { fill, line, sheer, wash } from '../../brush.ts'
import { bands, boulder, column, crystals, type Prop, place, pool, spark, strew, together } from '../../wilds.ts'
import { fall, hanging, mushroom, ribs, stalactites, weeds } from './props.ts'
import { backdrop, beams, haze, lake, land, plates, rolling } from './terrain.ts'

// The four parts of the chaos labyrinth.

/** The labyrinth's first part: crystals from floor and roof. */
export const migong1 = {
  sky: backdrop(['#1a1230', '#3f2a66', '#7a58a8'], 0, 480),
  far: together(
    stalactites('#2c1f48', 13, 130),
    strew(hanging(crystals('#6a4c98')), 7, [28, 34], [90, 200]),
    strew(crystals('#7a5cac'), 6, [490, 500], [150, 300]),
    haze('#7858a4', 490, 110, 0.75),
  ),
  middle: together(strew(crystals('#8f72c0'), 5, bands.horizon, [60, 140]), haze('#7858a4', 514, 30, 0.5)),
  clouds: strew(spark('#d8b8ff'), 24, bands.air, [2, 6]),
  floor: together(
    plates(502, { color: '#5a4878', joint: '#3a2c58', count: 11, rough: 1.1 }),
    haze('#7a5ca4', 502, 16, 0.6),
    strew(crystals('#8f72c0'), 4, bands.verge, [20, 40]),
  ),
}

/** An arch of a buried hall. */
const arch: Prop = ctx => {
  // One gradient spans the full height from -100 to 0, so both legs and the bow shade as a single
  // piece.
  const stone = wash(ctx, ['#9a7c50', '#6d5434'], -100, 0)
  // The outline goes up the outside and returns along the inside, so the opening needs no cutting
  // and whatever is behind shows through. Legs and crown are both 16 thick: 50 - 34 at the sides,
  // 100 - 84 at the top.
  fill(ctx, 'M-50 0V-70Q-48 -100 0 -100Q48 -100 50 -70V0H34V-62Q32 -84 0 -84Q-32 -84 -34 -62V0Z', stone)
  // The legs are centred on -42 and 42, so joints from x - 8 to x + 8 run exactly from edge to
  // edge. They lie 22 apart. Wider legs would need new numbers here.
  for (const x of [-42, 42]) line(ctx, `M${x - 8} -20h16M${x - 8} -42h16M${x - 8} -64h16`, sheer('#4a3822', 0.5), 1.6)
  // The keystone comes last and reaches 1 beyond the bow above and below, so that it covers both
  // edges.
  fill(ctx, 'M-8 -101H8L5 -83H-5Z', '#b4935c')
}

/** The second: a hall under the sand, with one hole to the day. */
export const migong2 = {
  sky: backdrop(['#20160e', '#4c3720', '#8a6838'], 0, 480),
  far: together(...[0.125, 0.375, 0.625, 0.875].map(at => place(arch, at, 500, 390)), haze('#94703c', 480, 110, 0.7)),
  middle: together(
    land(rolling([1, 0.6, 0.4], [3, 0.4]), 514, 60, ['#a8824c', '#8a6a3e']),
    place(column('#9a7c50', true), 0.2, 512, 190, 3),
    place(column('#9a7c50', true), 0.7, 508, 130, 5),
  ),
  clouds: together(beams('#ffe0a0', 4, 0.4, 0.4), strew(spark('#ffd890'), 20, bands.air, [2, 4])),
  floor: together(
    land(rolling([2, 0.6], [6, 0.4]), 510, 12, ['#a8844e', '#84653c', '#4f3c26'], 700),
    strew(boulder('#8a6c42'), 6, bands.verge, [14, 36]),
  ),
}

/** The third: a lake without a sky, and mushrooms that shine. */
export const migong3 = {
  sky: backdrop(['#0a181e', '#123840', '#22606a'], 0, 440),
  far: together(
    stalactites('#10262c', 21, 190),
    place(fall('#9fe4dc', 10), 0.36, 446, 440, 2),
    place(fall('#9fe4dc', 5), 0.82, 446, 440, 4),
    lake(440, ['#2c7a80', '#1f5860', '#2c6a6c']),
    haze('#3f9a98', 440, 60, 0.5),
  ),
  middle: together(strew(mushroom('#4fc4b0'), 7, [500, 514], [70, 200]), haze('#2f7a7c', 512, 30, 0.4)),
  clouds: strew(spark('#80f0d8'), 20, bands.air, [3, 7]),
  floor: together(
    land(rolling([3, 0.5], [8, 0.5]), 512, 14, ['#3f6c6c', '#2c5054', '#16303a'], 700),
    strew(pool('#4fa8a4'), 6, bands.floor, [50, 110]),
    strew(boulder('#355a5e'), 5, bands.verge, [14, 30]),
  ),
}

/** The fourth: the inside of something that was once alive. */
export const migong4 = {
  sky: backdrop(['#240e14', '#5a2028', '#a04438'], 0, 480),
  far: together(
    ...[0, 0.25, 0.5, 0.75].map((at, i) => place(ribs('#8f5048'), at + 0.12, 510, 400 - (i % 2) * 60)),
    haze('#8a3a34', 480, 120, 0.75),
  ),
  middle: together(
    strew(hanging(weeds('#7a2c30')), 9, [0, 10], [90, 190]),
    strew(boulder('#6a2e30'), 6, bands.horizon, [40, 90]),
    haze('#8a3a34', 512, 34, 0.5),
  ),
  clouds: strew(spark('#ff9080'), 22, bands.air, [2, 6]),
  floor: together(
    plates(502, { color: '#6d3a3a', joint: '#8f4440', count: 8, rough: 1.2, gap: 4 }),
    haze('#8a4440', 502, 16, 0.6),
    strew(pool('#a85048'), 4, bands.floor, [50, 90]),
  ),
}
