/*
 * Composes the layered backgrounds of places where bosses wait, each an object whose entries paint
 * one layer from sky to floor. The local props draw about an origin at their foot, mostly within
 * 100 units upwards, and are turned into painters by `place` and `strew`; local painters fill the
 * whole width by themselves. The objects are built while the module loads, but nothing is drawn
 * until a layer's painter is called. A `const` helper therefore has to stand above the first
 * ground that uses it. Within a layer the later painter covers the earlier, which is why haze
 * tends to follow the shapes it softens.
 */
import { box, type Canvas, disc, fill, glow, line, mix, oval, type Painter, ring, sheer, wash } from '../../brush.ts'
import {
  aurora,
  bands,
  billow,
  boulder,
  column,
  crack,
  crystals,
  floatingRock,
  lightning,
  type Prop,
  place,
  pool,
  raindrop,
  spark,
  stele,
  strew,
  together,
  tree,
  wreck,
} from '../../wilds.ts'
import { banner, fall, greatSword, mushroom, ribs, rockPillars, stalactites, vortex, weeds } from './props.ts'
import { backdrop, beams, haze, land, orb, peak, plates, rolling } from './terrain.ts'

// Where bosses wait: the labyrinth, the realm of the beasts, the secret area, the world boss, and the guild's lairs.

const hanging =
  (prop: Prop): Prop =>
  (ctx, roll) => {
    // Props grow towards negative y, so mirroring y makes them hang from their origin: a tip at
    // -80 ends up at 80. The flip remains on the context afterwards, so whoever calls the prop has
    // to restore it.
    ctx.scale(1, -1)
    prop(ctx, roll)
  }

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
  // The gradient covers the whole height at once, so the stone darkens evenly from crown to foot,
  // across legs and bow alike.
  const stone = wash(ctx, ['#9a7c50', '#6d5434'], -100, 0)
  // A single closed line, out along the outer edge and home along the inner one. It leaves a real
  // opening of 68 between the legs, through which the sky layer can be seen.
  fill(ctx, 'M-50 0V-70Q-48 -100 0 -100Q48 -100 50 -70V0H34V-62Q32 -84 0 -84Q-32 -84 -34 -62V0Z', stone)
  // Three joints per leg, each 16 long like the leg is wide. The highest, at -64, lies about where
  // the inside edge begins to curve; one much further up would stick out of the stone.
  for (const x of [-42, 42]) line(ctx, `M${x - 8} -20h16M${x - 8} -42h16M${x - 8} -64h16`, sheer('#4a3822', 0.5), 1.6)
  // From -101 to -83 the keystone is slightly taller than the bow it sits in, and it has to be
  // painted after it.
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

/**
 * The water starts at 440 while the falls of `migong3` are placed at 446, so it has to follow them
 * to cover their ends. Its colour changes only downwards, so the two sides match.
 */
const glowWater: Painter = (ctx, w) =>
  box(ctx, 0, 440, w, 84, 0, wash(ctx, ['#2c7a80', '#1f5860', '#2c6a6c'], 440, 520))

/** The third: a lake without a sky, and mushrooms that shine. */
export const migong3 = {
  sky: backdrop(['#0a181e', '#123840', '#22606a'], 0, 440),
  far: together(
    stalactites('#10262c', 21, 190),
    place(fall('#9fe4dc', 10), 0.36, 446, 410, 2),
    place(fall('#9fe4dc', 5), 0.82, 446, 410, 4),
    glowWater,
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

const volcano: Prop = ctx => {
  // The glow is centred on the crater and comes first; the cone then hides its lower part, and the
  // light seems to rise from inside.
  disc(ctx, 0, -100, 60, glow(ctx, 0, -100, 60, [sheer('#ffc060', 0.8), sheer('#ff8a40', 0)]))
  // The uneven points between -98 and -92 form the broken rim. The skirts end at -170 and 180, so
  // the mountain isn't quite symmetrical.
  fill(
    ctx,
    'M-170 0Q-70 -30 -26 -98L-8 -92L10 -99L28 -94Q70 -34 180 0Z',
    wash(ctx, ['#6a3428', '#4a2420', '#7a4030'], -100, 0),
  )
  // `T` mirrors the last control point. The first stream's second bend is steered by (6, -28),
  // which is (-22, -60) reflected about (-8, -44), so the lava swings the other way without a
  // kink.
  for (const path of ['M-10 -94Q-22 -60 -8 -44T-30 -4', 'M14 -96Q26 -70 22 -52T52 -10']) line(ctx, path, '#e8803c', 4)
}

/** The realm of the beasts: the mountain of fire. */
export const yishou1 = {
  sky: backdrop(['#3a1a1c', '#94402c', '#f0a45c'], 0, 480),
  far: together(place(volcano, 0.42, 500, 330), place(volcano, 0.94, 500, 170), haze('#d8784a', 490, 90, 0.7)),
  middle: together(strew(tree('#4a2420'), 6, bands.horizon, [120, 230]), haze('#b8603c', 514, 30, 0.5)),
  clouds: strew(spark('#ffb45c'), 44, bands.air, [2, 6]),
  floor: together(
    plates(502, { color: '#6a4038', joint: '#b05c38', count: 13, rough: 1 }),
    haze('#a85a3c', 502, 16, 0.6),
  ),
}

/** The plain of thunder, with a ring of standing stones. */
export const yishou2 = {
  sky: together(
    backdrop(['#141c34', '#3a4a74', '#8f9cb8'], 0, 480),
    strew(billow('#2c3858'), 8, [60, 120], [100, 150]),
  ),
  far: together(
    strew(lightning, 3, [420, 470], [300, 360]),
    land(rolling([1, 0.5], [3, 0.5]), 500, 60, ['#5c6c90', '#7484a4']),
  ),
  middle: together(
    ...[0.06, 0.2, 0.34, 0.5, 0.68, 0.84].map((at, i) =>
      place(stele('#66708c'), at, 514, 120 + ((i * 71) % 120), i + 1),
    ),
    haze('#7484a4', 510, 50, 0.5),
  ),
  clouds: strew(raindrop, 50, bands.air, [20, 36]),
  floor: together(
    land(rolling([2, 0.6], [7, 0.4]), 512, 12, ['#7684a0', '#535f7c', '#2c3650'], 700),
    strew(weeds('#5c6c8a'), 14, bands.verge, [16, 34]),
    strew(crack('#e0ecff'), 3, bands.floor, [40, 80]),
  ),
}

/** A trunk too wide to see around, on its roots. */
const hugeTrunk: Prop = ctx => {
  // The gradient runs sideways from -22 to 22, a little wider than the trunk of ±17, so its
  // darkest tones fall on the roots.
  const bark = wash(ctx, ['#3c5038', '#55704a', '#344830'], -22, 22, true)
  // The trunk ends in a flat cut at -100 and has no crown. `yishou3` therefore gives it sizes
  // greater than the y of its foot, 520 at 500 and 540 at 516, to keep the cut out of sight.
  fill(ctx, 'M-44 0Q-18 -8 -17 -40V-100H17V-40Q18 -8 46 0Q20 0 10 -8Q0 2 -12 -7Q-24 0 -44 0Z', bark)
  // Furrows spread towards the roots: those at -9 and 8 on top arrive at -12.6 and 11.2, while the
  // middle one comes back to 0.
  for (const x of [-9, 0, 8]) line(ctx, `M${x} -100Q${x + 3} -60 ${x * 1.4} -8`, sheer('#22301f', 0.3), 1.2)
}

/** The old wood: trunks like towers, and vines. */
export const yishou3 = {
  sky: backdrop(['#1c3424', '#4f7a4c', '#b4cc80'], 0, 480),
  far: together(...[0.1, 0.34, 0.62, 0.86].map(at => place(hugeTrunk, at, 500, 520)), haze('#8fb46c', 470, 150, 0.75)),
  middle: together(
    place(hugeTrunk, 0.22, 516, 540),
    place(hugeTrunk, 0.76, 516, 540),
    strew(mushroom('#c8d880'), 5, bands.horizon, [40, 90]),
    haze('#7fa660', 500, 60, 0.45),
  ),
  clouds: together(
    strew(hanging(weeds('#2f5434')), 13, [0, 12], [70, 170]),
    strew(spark('#e8ffa0'), 18, bands.air, [2, 6]),
  ),
  floor: together(
    land(rolling([3, 0.5], [8, 0.5]), 512, 14, ['#7a9a5c', '#557844', '#2f4a30'], 700),
    strew(weeds('#4f7440'), 18, bands.verge, [14, 30]),
  ),
}

/** The frozen bay: bergs of ice that the water has let go. */
export const yishou4 = {
  sky: together(
    backdrop(['#1c3054', '#5484a8', '#c4e0e8'], 0, 470),
    place(aurora('#7ff0c8'), 0.3, 190, 170),
    orb('#eef8ff', 0.78, 120, 30, 5),
  ),
  far: together(
    place(peak('#6f9cc0', '#e4f0f6'), 0.2, 470, 150, 2),
    place(peak('#7fa8c8', '#eaf4f8'), 0.62, 470, 210, 5),
    (ctx, w) => box(ctx, 0, 462, w, 60, 0, wash(ctx, ['#7fb0cc', '#5f94b8'], 462, 520)),
    haze('#d4e8f0', 466, 40, 0.7),
  ),
  middle: together(
    place(peak('#8fb8d4', '#f4fafc'), 0.38, 504, 90, 7),
    place(peak('#8fb8d4', '#f4fafc'), 0.88, 508, 120, 3),
    place(wreck, 0.1, 510, 130),
  ),
  clouds: strew(spark('#ffffff'), 60, bands.air, [2, 6]),
  floor: together(
    plates(504, { color: '#c4d8e4', joint: '#8fb4cc', count: 6, rows: 6, rough: 1.2, gap: 4 }),
    haze('#e8f2f6', 504, 16, 0.7),
  ),
}

/** A ring of stone in the air, through which another sky shows. */
const starGate: Prop = ctx => {
  // The other sky fills the full radius of 50, so no gap can show between it and the stone ring
  // painted over its rim.
  disc(ctx, 0, -50, 50, glow(ctx, 0, -50, 50, ['#e8fbff', '#8fd0e8', '#3f70a4']))
  // With a width of 8 on radius 46 the stone covers 42 to 50, just out to the edge of the disc.
  ring(ctx, 0, -50, 46, '#6f94b4', 8)
  // The same radius again but thin and pale, a highlight along the middle of the stone.
  ring(ctx, 0, -50, 46, sheer('#dff4ff', 0.6), 1.4)
  for (let i = 0; i < 12; i++) {
    // One stud every 30 degrees. As y grows downwards, i = 3 is the lowest, at (0, -4), and i = 9
    // the highest, at (0, -96).
    const angle = (i / 12) * Math.PI * 2
    // Centre and radius repeat those of the ring, so the three must change together.
    disc(ctx, 46 * Math.cos(angle), -50 + 46 * Math.sin(angle), 2, '#e8fbff')
  }
}

/**
 * Shared by the three secret grounds, which differ here only in colours. The mist lies on 502,
 * where the slabs begin, and blurs the floor's far edge. It is called while those objects are
 * built, so it can't move below them.
 */
const slabFloor = (color: string, joint: string, mist: string): Painter =>
  together(
    plates(502, { color, joint, count: 9, rows: 7, rough: 0.2, isHexagonal: false, gap: 4 }),
    haze(mist, 502, 16, 0.6),
  )

/** The secret area: a gate among the stars. */
export const mijing1 = {
  sky: together(backdrop(['#0e1c38', '#2c5488', '#7ab4cc'], 0, 480), strew(spark('#e0f4ff'), 60, [10, 400], [2, 5])),
  far: together(
    place(starGate, 0.5, 410, 330),
    strew(floatingRock('#4f7ca4'), 6, [300, 430], [30, 70]),
    haze('#6fa4c4', 490, 90, 0.7),
  ),
  middle: together(strew(column('#7fa4c0', true), 6, bands.horizon, [80, 190]), haze('#6fa4c4', 514, 30, 0.5)),
  clouds: strew(spark('#b0f0ff'), 20, bands.air, [2, 6]),
  floor: slabFloor('#54708f', '#34506f', '#7fb0cc'),
}

/** An armillary sphere on its stand: rings with which astronomers follow the sky. */
const spheres: Prop = ctx => {
  fill(ctx, 'M-4 -8H4L6 -2H26V2H-26V-2H-6Z', '#a06a3c')
  // A full circle, a flat ring and a narrow one, all with the same centre, read as three hoops
  // turned different ways in space.
  for (const [rx, ry] of [
    [44, 44],
    [44, 11],
    [11, 44],
  ] as const) {
    // Without a new path, each pass would stroke the earlier rings again.
    ctx.beginPath()
    // All rings share a tilt of 0.4 radians. The end angle of 7 is more than a full turn of about
    // 6.28, and canvas then draws the complete ellipse.
    ctx.ellipse(0, -52, rx, ry, 0.4, 0, 7)
    ctx.strokeStyle = '#b87c44'
    ctx.lineWidth = 3.4
    ctx.stroke()
    // The path is still there after the first stroke, so this one puts a thin light line along the
    // middle of the broad dark one, and the hoop looks round.
    ctx.strokeStyle = '#f0c080'
    ctx.lineWidth = 1
    ctx.stroke()
  }
  // The axis runs through (0, -52), halfway between its ends and the centre of the rings. It comes
  // last and crosses in front of them.
  line(ctx, 'M-24 -104L24 0', '#a06a3c', 2)
}

/**
 * The same instrument appears twice at one height, large and small, which gives depth. Haze
 * follows in both layers to soften the feet, and the floor's mist is nearly the colour of the
 * middle haze, so the two layers blend.
 */
export const mijing2 = {
  sky: together(backdrop(['#34181c', '#94482f', '#f0b070'], 0, 480), orb('#ffe4a8', 0.5, 250, 90, 5)),
  far: together(place(spheres, 0.3, 480, 360), place(spheres, 0.82, 480, 200), haze('#e09a60', 490, 90, 0.7)),
  middle: together(strew(stele('#9a6448'), 6, bands.horizon, [70, 150]), haze('#d08a58', 514, 30, 0.5)),
  clouds: strew(spark('#ffd890'), 24, bands.air, [2, 6]),
  floor: slabFloor('#8f5e48', '#643c32', '#d08a5c'),
}

/** Steps to nowhere. */
const flight: Prop = ctx => {
  // Each step moves 15 right and 11 up but is only 8 high, so 3 units of air stay between them and
  // they float. Step 0 spans -12 to -4, step 7 spans -89 to -81. The gradient's ends move along
  // with the box, so every step gets the full range of shades.
  for (let i = 0; i < 8; i++)
    box(ctx, -60 + i * 15, -12 - i * 11, 30, 8, 1, wash(ctx, ['#c4a4dc', '#7a5ca4'], -12 - i * 11, -4 - i * 11))
}

/**
 * The flights are placed at 400 and 340, well above the floor at 502, so they hang in the air. The
 * smaller one is higher up and seems further away.
 */
export const mijing3 = {
  sky: together(backdrop(['#1c1236', '#54388c', '#c89cd8'], 0, 480), vortex('#a47cd0', 0.5, 170, 760)),
  far: together(
    place(flight, 0.24, 400, 250),
    place(flight, 0.7, 340, 170),
    strew(floatingRock('#6a4c98'), 4, [330, 440], [40, 90]),
    haze('#b08acc', 490, 90, 0.75),
  ),
  middle: together(strew(crystals('#a888d0'), 5, bands.horizon, [50, 120]), haze('#a07cc4', 514, 30, 0.5)),
  clouds: strew(spark('#f0d0ff'), 24, bands.air, [2, 6]),
  floor: slabFloor('#6a5490', '#443468', '#a888cc'),
}

/** A tree of the swamp, high on its roots. */
const mangrove: Prop = (ctx, roll) => {
  // Six roots start spread out at y 2 and gather at -42: the outer ones go from -40 to -6.4 and
  // from 42 to about 6.7. The control point at 0.9 of x keeps them steep near the water.
  for (const x of [-40, -24, -8, 10, 26, 42]) line(ctx, `M${x} 2Q${x * 0.9} -30 ${x * 0.16} -42`, '#2c4038', 4)
  // The tree begins at -38, 4 below the upper ends of the roots, so the two overlap. The shift has
  // to precede the scaling, or it would shrink to about 26 and the trunk would sink among the
  // roots.
  ctx.translate(0, -38)
  ctx.scale(0.68, 0.68)
  // The same roll is handed on, so the crown can vary with the place. Shift and scale are still
  // set on the context when this returns, and undoing them is up to the caller.
  tree('#2c4038', '#4f7a58')(ctx, roll)
}

const lilyPads: Painter = (ctx, w) => {
  // The water goes from 420 to 524 and lies beneath the pads, which spread between 436 and 499.
  box(ctx, 0, 420, w, 104, 0, wash(ctx, ['#8fa878', '#5c7a60', '#486650'], 420, 520))
  // Multiplying by 37 and taking the rest by 64 scatters the pads without dice: 0, 37, 10, 47 for
  // the first four. As 37 and 64 share no factor, none of the 26 repeats a height. Size grows with
  // the same number, from 16 to about 41, so pads lower in the picture look nearer.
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
  // Nine puffs are enough to reach y -96, close to the 100 units of other props.
  for (let i = 0; i < 9; i++) {
    // Height grows evenly by 12 but the drift by the square, 0.7 at puff 1 and 34.3 at puff 7, so
    // the smoke rises straight at first and then bends over. The radius grows by 3 each time,
    // which keeps neighbours overlapping.
    const [x, y, r] = [i * i * 0.7, -i * 12, 7 + i * 3]
    // Each puff is clear at its rim, so no circles show. The strength sinks by 0.045 a step and
    // must stay above zero: the last puff has 0.14, and a thirteenth would go negative.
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
  // The chest stands on the origin line, and its gradient uses the same -46 and 0 as the box.
  box(ctx, -70, -46, 140, 46, 3, wash(ctx, ['#6d6084', '#463c5c'], -46, 0))
  // The lid overhangs the chest by 8 on the left and 4 on the right and slopes up to the right,
  // overlapping the rim at one end and clearing it at the other.
  fill(ctx, 'M-78 -58L64 -66L74 -50L-70 -42Z', '#8478a0')
  // Two grooves, which stop 12 short of the chest's sides.
  line(ctx, 'M-58 -28H58M-58 -14H58', sheer('#2c2440', 0.5), 2)
}

const nicheWall: Painter = (ctx, w) => {
  // Opaque from the top edge down to 520, so the wall stands in for a sky, an entry `xianmeng4`
  // leaves out here. It has to be first, or it would cover the niches.
  box(ctx, 0, 0, w, 520, 0, wash(ctx, ['#1c1628', '#3a3052', '#544870'], 0, 500))
  const count = 10
  for (let i = 0; i < count; i++) {
    // For w = 1200 the centres are 60, 180 and so on up to 1140. From the last one over the seam
    // to the first is 120 again.
    const x = (w * (i + 0.5)) / count
    for (const y of [250, 440]) {
      // The dark hollow comes before its frame, since the frame's stroke lies half inside the
      // niche. The curve's control point is at y - 140, but the arch itself reaches only y - 115.
      fill(ctx, `M${x - 42} ${y}V${y - 90}Q${x} ${y - 140} ${x + 42} ${y - 90}V${y}Z`, '#241c36')
      line(ctx, `M${x - 42} ${y}V${y - 90}Q${x} ${y - 140} ${x + 42} ${y - 90}V${y}`, sheer('#8478a0', 0.5), 4)
      // The test on y merely tells the rows apart, and adding 1 shifts the pattern of the lower
      // one. A glow of radius 44 around y - 40 spills slightly over frame and sill, as light
      // would.
      if ((i + (y > 300 ? 1 : 0)) % 3 === 0)
        disc(ctx, x, y - 40, 44, glow(ctx, x, y - 40, 44, [sheer('#90e8f0', 0.7), sheer('#90e8f0', 0)]))
    }
  }
}

/** The crypt. */
export const xianmeng4 = {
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
