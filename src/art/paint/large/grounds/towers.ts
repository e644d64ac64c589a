/*
 * Composes five places, guixu, haiyan, zhongzuta, dengxian and penglai, out of shared terrain,
 * wild growth and buildings, layer by layer. Little is drawn by hand here: a few props adapt a
 * building or a lantern to the form that place and strew take, and towerWall paints a whole
 * interior. The wall, columns and banners of zhongzuta divide the width by the same list of race
 * colours, so their spacing follows its length. Haze usually comes after the shapes it should push
 * into the distance, and the numbers at the end of many place calls vary props of one kind.
 */
import { races } from '../../../style.ts'
import { box, darker, disc, glow, line, mix, type Painter, sheer, wash } from '../../brush.ts'
import { isle } from '../../city.ts'
import { hall, stairs, tower } from '../../halls.ts'
import { lantern } from '../../rooms.ts'
import {
  bands,
  billow,
  boulder,
  flowers,
  type Prop,
  place,
  pool,
  spark,
  strew,
  together,
  tree,
  wreck,
} from '../../wilds.ts'
import { banner, fall, planks, ribs, rockPillars, vortex, weeds } from './props.ts'
import { backdrop, beams, haze, land, orb, plates, ripples, rolling } from './terrain.ts'

const sunkenHall: Prop = ctx => {
  // Tilts the palace by about four degrees to the left. The turn stays on the context, so whoever
  // draws this prop has to restore it.
  ctx.rotate(-0.07)
  hall(ctx, 0, 0, 190, 2, '#2f6f78')
}

/** The bottom of the sea: light from above, a sunken palace between the ribs of a whale. */
export const guixu = {
  sky: backdrop(['#6fc0c4', '#2f7f94', '#164a66', '#123a54'], 0, 520),
  far: together(
    land(rolling([1, 0.6], [3, 0.4]), 500, 120, ['#2a6a80', '#1f5870']),
    place(sunkenHall, 0.3, 470, 130),
    place(ribs('#6fa0a4'), 0.72, 492, 210),
    haze('#2f7488', 490, 90, 0.75),
  ),
  middle: together(
    place(wreck, 0.46, 512, 150),
    strew(weeds('#2f7a6c'), 12, [508, 518], [70, 190]),
    place(tree('#c2807c'), 0.84, 514, 120, 3),
  ),
  clouds: together(beams('#d8fff4', 6, 0.3, 0.28), strew(spark('#c8f4f4'), 30, bands.air, [3, 8])),
  floor: together(
    land(rolling([2, 0.6], [5, 0.4]), 510, 12, ['#7aa49a', '#4f8088', '#2a5468'], 700),
    ripples(526, sheer('#c8e8dc', 0.3), sheer('#2a5468', 0.25), 60),
    strew(tree('#c2807c'), 6, bands.verge, [18, 40]),
  ),
}

/** The eye of the sea: the wall of the whirlpool stands around a rock. */
export const haiyan = {
  sky: together(backdrop(['#c8d8f0', '#6f80c0', '#35387c'], 0, 420), vortex('#7f8cd0', 0.5, 60, 900)),
  far: together(vortex('#5f6ab8', 0.5, 330, 860), haze('#5a62ac', 490, 130, 0.8)),
  middle: together(
    place(wreck, 0.2, 498, 140),
    place(wreck, 0.74, 506, 90),
    strew(boulder('#3c3f70'), 7, [510, 518], [40, 110]),
    haze('#6f78bc', 512, 40, 0.5),
  ),
  clouds: strew(spark('#e0dcff'), 26, bands.air, [2, 6]),
  floor: together(
    plates(502, { color: '#565c90', joint: '#34386c', count: 12, rough: 1.1, gap: 4 }),
    haze('#7a84c4', 502, 18, 0.6),
    strew(pool('#8f9cdc'), 5, bands.floor, [50, 100]),
  ),
}

/**
 * The index in this list ties a window to its banner: both use the same colour, in the order in
 * which the races are declared.
 */
const RACES = Object.values(races)

/** Inside the tower: a round window and a banner for each of the five races. */
const towerWall: Painter = (ctx, w) => {
  const wall = '#9a6a4c'
  // The last colour is reached at 500 and holds to the lower edge at 520.
  box(ctx, 0, 0, w, 520, 0, wash(ctx, [darker(wall, 0.55), darker(wall, 0.2), wall], 0, 500))
  for (const y of [84, 420]) box(ctx, 0, y, w, 16, 0, wash(ctx, ['#c29a5a', '#8a5f34'], y, y + 16))
  for (const [i, color] of RACES.entries()) {
    // Windows stand in the middle of their share of the wall. With five colours they are at 0.1,
    // 0.3 and so on, between the columns at 0, 0.2 and so on.
    const x = (w * (i + 0.5)) / RACES.length
    disc(ctx, x, 236, 190, glow(ctx, x, 236, 190, [sheer('#ffeec0', 0.55), sheer('#ffeec0', 0)]))
    // Frame first, then the glass, ten units smaller, so that a ring of wood remains around it.
    disc(ctx, x, 236, 92, '#6b4230')
    disc(ctx, x, 236, 82, wash(ctx, [mix('#fff2d0', color, 0.3), '#fbe6b8'], 150, 320))
    for (const lean of [-48, -16, 16, 48]) {
      // Half the length of a bar that ends at the edge of the glass. At 48 from the centre it is
      // the root of 6724 - 2304, about 66; at 16 it is about 80. An offset beyond 82 would give
      // NaN. The offsets are symmetrical, so one length serves the upright and the level bar.
      const half = Math.sqrt(82 * 82 - lean * lean)
      line(
        ctx,
        `M${x + lean} ${236 - half}V${236 + half}M${x - half} ${236 + lean}H${x + half}`,
        sheer('#6b4230', 0.55),
        4,
      )
    }
  }
}

const redColumn: Prop = ctx => {
  // The range from -5 to 5 is the width of the shaft: the wash runs sideways, dark at both edges
  // and light in the middle, which makes it look round.
  box(ctx, -5, -100, 10, 100, 0, wash(ctx, ['#7a2f28', '#b0564a', '#6d2a24'], -5, 5, true))
  box(ctx, -8, -5, 16, 6, 1, '#c9b48c')
}

/**
 * Gives the lantern a fixed place and size of its own, so that strew can scatter it like any other
 * prop.
 */
const hangingLantern: Prop = ctx => lantern(ctx, 0, -50, 34)

/**
 * The sky is one flat brown, since the wall in the far layer covers the width down to 520. Columns
 * are listed before the banners, so a banner is not hidden by a shaft. With five colours the
 * banners hang at 0.044, 0.244 and so on, a little to the right of their columns.
 */
export const zhongzuta = {
  sky: backdrop(['#4f382c', '#4f382c']),
  far: together(towerWall, haze('#b08460', 480, 100, 0.5)),
  middle: together(
    ...RACES.map((_, i) => place(redColumn, i / RACES.length, 516, 520)),
    ...RACES.map((color, i) =>
      place(banner(mix(color, '#9a6a4c', 0.3), '#ecd49a'), (i + 0.22) / RACES.length, 512, 190, i + 2),
    ),
  ),
  clouds: together(strew(hangingLantern, 5, [180, 230], [44, 60]), strew(spark('#ffe8b0'), 10, bands.air, [2, 4])),
  floor: planks('#a87c54', 504),
}

/** The way up, between pillars of rock, until it is lost in the light. */
const wayUp: Painter = (ctx, w) => stairs(ctx, w * 0.5, 150, 520, 24, 330)

/** The ascent of Kunlun. */
export const dengxian = {
  sky: together(backdrop(['#5f96c8', '#b8d8e8', '#fbf2dc'], 0, 480), orb('#fff4d0', 0.5, 130, 60, 7)),
  far: together(
    ...[0.06, 0.2, 0.78, 0.93].map((at, i) => place(rockPillars('#7f9cb4', 70, i + 4), at, 500, 420 - (i % 3) * 90)),
    wayUp,
    haze('#f4f4ec', 470, 110, 0.75),
  ),
  middle: together(
    place(rockPillars('#5f8298', 80, 11), 0.14, 524, 330),
    place(rockPillars('#5f8298', 90, 15), 0.86, 524, 260),
    strew(billow('#f8f8f4'), 8, bands.horizon, [40, 80]),
  ),
  clouds: strew(spark('#fff6d0'), 12, bands.air, [2, 5]),
  floor: together(
    plates(504, { color: '#ccd6d8', joint: '#9fb0b8', count: 9, rows: 7, gap: 3 }),
    haze('#f2f4f0', 504, 16, 0.7),
  ),
}

/** A green isle in the air, with its waterfall and a pagoda. */
const skyIsle =
  (seed: number): Prop =>
  (ctx, roll) => {
    ctx.save()
    // The waterfall gets its own origin, to the right of the centre and 108 below the isle's. It
    // comes before the isle, whose ground can then cover its upper end.
    ctx.translate(26, 108)
    fall('#eefaf6', 6)(ctx, roll)
    ctx.restore()
    // The isle takes its shape from the seed given to skyIsle, not from the roll that the
    // waterfall uses.
    isle(ctx, 0, 0, 150, 60, seed)
    tower(ctx, -20, 0, 40, 3, '#ecdcb4', '#3f8a80')
  }

/** The isles of the blessed float over a sea of clouds. */
export const penglai = {
  sky: together(backdrop(['#6fc0c8', '#c4e8dc', '#fcf2d8'], 0, 480), orb('#fff2cc', 0.2, 120, 40, 5)),
  far: together(
    place(skyIsle(3), 0.24, 230, 130),
    place(skyIsle(8), 0.58, 180, 170),
    place(skyIsle(5), 0.88, 270, 110),
    strew(billow('#f0f8f0'), 8, [430, 470], [70, 130]),
    haze('#f4faee', 480, 70, 0.8),
  ),
  middle: together(
    strew(billow('#f8fbf2'), 5, [480, 496], [50, 80]),
    place(tree('#6a5040', '#f2b8c4'), 0.12, 512, 230, 3),
    place(tree('#6a5040', '#8fc4a0'), 0.66, 512, 190, 8),
  ),
  clouds: strew(spark('#fff6d8'), 14, bands.air, [2, 5]),
  floor: together(
    land(rolling([3, 0.6], [7, 0.4]), 512, 14, ['#b4d8a4', '#86b888', '#4f8a74'], 700),
    strew(flowers('#fbe4ec'), 16, bands.floor, [12, 24]),
    strew(pool('#a8dcdc'), 3, bands.floor, [60, 110]),
  ),
}
