/*
 * Paints the grounds of five dungeons, each an object of layers from the sky to the floor. Most of
 * it is composition: shared props and terrain get colours, places and sizes, and only the chest,
 * the furnace and the huge skull are drawn here, around a foot at the origin. Within a layer the
 * later painter covers the earlier one, so haze usually comes after the things it should veil.
 * Where a row should look irregular but stay the same, sizes come from the index: the six swords
 * get 130, 213, 146, 229, 162 and 245.
 */
import { box, disc, fill, glow, line, sheer, wash } from '../../brush.ts'
import { drawMotif } from '../../emblems.ts'
import {
  bands,
  boulder,
  crack,
  crystals,
  lightning,
  type Prop,
  place,
  pool,
  raindrop,
  spark,
  stele,
  strew,
  thing,
  together,
  tree,
} from '../../wilds.ts'
import { cascade, greatSword, hoard, ribs, stalactites, weeds } from './props.ts'
import { backdrop, beams, haze, lake, land, mesa, orb, plates, rolling } from './terrain.ts'

// Grounds of the daily dungeons.

const chest: Prop = ctx => {
  // The body stops at -48 and the lid starts at -50, which leaves a thin slit between them that
  // only the metal bands and the lock bridge.
  box(ctx, -50, -48, 100, 48, 4, wash(ctx, ['#9a6238', '#6d4026'], -48, 0))
  fill(ctx, 'M-50 -50Q-50 -86 0 -86Q50 -86 50 -50Z', wash(ctx, ['#b47a48', '#8a5530'], -86, -50))
  // One strip from -80 to 0 runs over both lid and body, so the bands have to follow both. The
  // lock comes last, as it sits on the middle band: 20 wide over a band of 10.
  for (const x of [-38, 0, 38]) box(ctx, x - 5, -80, 10, 80, 1, '#d3a850')
  box(ctx, -10, -56, 20, 18, 3, '#f2d38a')
}

/** A cave full of gold, lit through a hole in its roof. */
export const jubaodong = {
  sky: backdrop(['#241c18', '#4a3826', '#8a6a3a'], 0, 480),
  far: together(
    stalactites('#33281f', 15, 170),
    place(hoard('#b48a3c'), 0.28, 500, 230, 2),
    place(hoard('#a87f38'), 0.74, 500, 170, 4),
    haze('#a8803e', 490, 80, 0.6),
  ),
  middle: together(
    place(hoard('#c09a48'), 0.5, 516, 90, 6),
    place(chest, 0.16, 512, 80),
    place(chest, 0.64, 510, 60),
    strew(crystals('#d8b868'), 4, bands.horizon, [40, 90]),
  ),
  clouds: together(
    stalactites('#1c1613', 10, 90),
    beams('#ffe9a8', 3, 0.35, 0.36),
    strew(spark('#ffe9a0'), 22, bands.air, [2, 5]),
  ),
  floor: together(
    plates(504, { color: '#7a6044', joint: '#4f3c2c', count: 12, rough: 0.9 }),
    haze('#a8844a', 504, 16, 0.6),
    strew(thing('coins', '#d0a040'), 12, bands.floor, [10, 18]),
  ),
}

/** A furnace on three legs with its smoke: pills are made here. */
const furnace: Prop = ctx => {
  // The glow goes first so that the vessel stands in front of it. Its middle lies low, at -10,
  // where the fire would be, and it fades to nothing at a radius of 60.
  disc(ctx, 0, -10, 60, glow(ctx, 0, -10, 60, [sheer('#ffb070', 0.6), sheer('#ffb070', 0)]))
  drawMotif(ctx, 'cauldron', 0, -48, 104, '#8a5a48')
}

/** The valley of red cliffs. */
export const danxiagu = {
  sky: backdrop(['#7f94b8', '#e0c4b8', '#fbe4c8'], 0, 420),
  far: together(
    place(mesa('#c8705a'), 0.02, 500, 400, 2),
    place(mesa('#c87860'), 0.92, 500, 330, 6),
    place(mesa('#dc9a80'), 0.42, 500, 190, 9),
    haze('#f4d0b4', 480, 100, 0.75),
  ),
  middle: together(
    land(rolling([2, 0.6], [5, 0.4]), 514, 40, ['#d08a70', '#b86e58']),
    place(furnace, 0.34, 512, 120),
    place(furnace, 0.76, 508, 84),
    place(tree('#7a4a3c', '#d89a70'), 0.57, 510, 170, 4),
  ),
  clouds: strew(spark('#ffd8b0'), 14, bands.air, [2, 5]),
  floor: together(
    land(rolling([3, 0.6], [7, 0.4]), 510, 12, ['#dca088', '#b87460', '#7a4840'], 700),
    strew(crack('#94594a'), 8, bands.floor, [40, 90]),
    strew(boulder('#a8685a'), 5, bands.verge, [14, 34]),
  ),
}

/** The thunder marsh: water to the skyline, reeds and dead trees. */
export const leize = {
  sky: backdrop(['#1c2444', '#3f4f7c', '#7f90ac'], 0, 420),
  far: together(
    strew(lightning, 3, [390, 404], [260, 330]),
    land(rolling([2, 0.5], [5, 0.5]), 404, 24, ['#4a5f80', '#4a5f80']),
    lake(400, ['#5f7898', '#40587c', '#384c68']),
    haze('#8fa4bc', 404, 40, 0.5),
  ),
  middle: together(
    strew(tree('#26304a'), 4, [480, 512], [150, 280]),
    strew(weeds('#48627a'), 16, [490, 516], [50, 110]),
  ),
  clouds: together(strew(raindrop, 60, bands.air, [20, 40]), strew(spark('#d8ecff'), 16, bands.air, [2, 6])),
  floor: together(
    land(rolling([2, 0.5], [9, 0.5]), 512, 14, ['#61748a', '#46586e', '#2c3a50'], 700),
    strew(pool('#6f90b8'), 8, bands.floor, [50, 110]),
  ),
}

/** The skull of a demon as large as a hill. */
const hugeSkull: Prop = ctx => {
  // A single outline, teeth included. Along the lower edge it steps up to -12 between 24 and 6 and
  // again between -8 and -28; these gaps are left open, so whatever was painted behind shows
  // through them.
  fill(
    ctx,
    'M-60 0L-66 -24Q-84 -44 -70 -76Q-40 -108 10 -98Q66 -86 66 -46L58 -26L40 -22L38 0H24L20 -12H8L6 0H-8L-12 -12H-24L-28 0Z',
    wash(ctx, ['#a8a4b4', '#7a7690', '#565468'], -100, 0),
  )
  // The sockets sit around -34 and 22, not evenly about the middle, so the skull seems to look a
  // little to the left. Both loops must use the same two places, or the lights leave their
  // sockets.
  for (const x of [-34, 22]) fill(ctx, `M${x - 16} -40Q${x} -70 ${x + 18} -44Q${x + 6} -28 ${x - 16} -40Z`, '#2c2a3c')
  // A light spans -51 to -41 in height and so stays within its socket, and it has to be painted
  // after it.
  for (const x of [-34, 22]) disc(ctx, x + 2, -46, 5, '#8ff0c8')
  // The horns are bare strokes that start at the skull's edge and rise to -130, above the -100
  // where the wash of the bone begins. Allow for that extra height when placing the skull.
  line(ctx, 'M-58 -84Q-92 -98 -88 -124M40 -92Q70 -108 72 -130', '#8f8ba0', 9)
}

/** The mound of ten thousand demons. */
export const wanyaozhong = {
  sky: together(backdrop(['#14121f', '#332c48', '#6a6a78'], 0, 480), orb('#a8e0cc', 0.78, 120, 44, 4)),
  far: together(
    land(rolling([1, 1, 0.1]), 500, 150, ['#45405c', '#5a566e']),
    place(hugeSkull, 0.42, 430, 170),
    haze('#6f6c80', 490, 90, 0.7),
  ),
  middle: together(
    place(ribs('#8a879a'), 0.14, 514, 180),
    place(ribs('#8a879a'), 0.7, 512, 120),
    strew(stele('#5f5a70'), 7, bands.horizon, [50, 100]),
  ),
  clouds: strew(spark('#8ff0c8'), 18, bands.air, [3, 8]),
  floor: together(
    land(rolling([3, 0.5], [8, 0.5]), 512, 14, ['#5c586a', '#454254', '#282634'], 700),
    strew(thing('bone', '#8f8b94', 40), 8, bands.floor, [16, 26]),
    strew(boulder('#4c4858'), 5, bands.verge, [14, 30]),
  ),
}

/** Swords that failed stand in the pool where they were cast, under a fall of molten ore. */
export const zhujianchi = {
  sky: backdrop(['#3a1a18', '#8a3c28', '#d88048'], 0, 340),
  far: together(
    land(rolling([0, 1.3], [1, 0.2, 0.3], [4, 0.16], [9, 0.08]), 500, 330, ['#54261f', '#6a3226', '#8f4a34']),
    place(cascade('#ffb45c', '#5c2c24', 8), 0.3, 490, 240, 2),
    place(cascade('#ffb45c', '#5c2c24', 6), 0.66, 490, 190, 3),
    haze('#c86a40', 490, 80, 0.6),
  ),
  middle: together(
    ...[0.08, 0.24, 0.44, 0.58, 0.76, 0.92].map((at, i) =>
      place(greatSword('#7f6a6a'), at, 514, 130 + ((i * 83) % 150), i + 3),
    ),
  ),
  clouds: strew(spark('#ffb45c'), 34, bands.air, [2, 5]),
  floor: together(
    plates(502, { color: '#6a423a', joint: '#a8583a', count: 10, rough: 0.9 }),
    haze('#a85c40', 502, 18, 0.6),
    strew(boulder('#5a3832'), 4, bands.verge, [14, 30]),
  ),
}
