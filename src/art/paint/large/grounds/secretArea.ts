/*
 * Three battlegrounds among ruins are put together here, each around one large thing of its own: a
 * gate, an armillary sphere or a flight of steps. These props draw around their own 0, 0 and are
 * scaled by place, while slabFloor gives all three the same paving in different colours. The
 * layers follow one pattern, with a haze at 490 in the far layer and another at 514 in the middle
 * one, so a change to one area is easily compared with the others.
 */
import { box, disc, fill, glow, line, type Painter, ring, sheer, wash } from '../../brush.ts'
import { bands, column, crystals, floatingRock, type Prop, place, spark, stele, strew, together } from '../../wilds.ts'
import { vortex } from './props.ts'
import { backdrop, haze, orb, plates } from './terrain.ts'

// The three areas of the secret area: ruins among the stars.

/** A ring of stone in the air, through which another sky shows. */
const starGate: Prop = ctx => {
  // The disc reaches to 50, and the stone ring, 8 wide around a radius of 46, covers its edge.
  disc(ctx, 0, -50, 50, glow(ctx, 0, -50, 50, ['#e8fbff', '#8fd0e8', '#3f70a4']))
  ring(ctx, 0, -50, 46, '#6f94b4', 8)
  ring(ctx, 0, -50, 46, sheer('#dff4ff', 0.6), 1.4)
  // The studs sit 30 degrees apart on the ring's own circle: i = 3 gives 0, -4, its lowest point.
  for (let i = 0; i < 12; i++) {
    const angle = (i / 12) * Math.PI * 2
    disc(ctx, 46 * Math.cos(angle), -50 + 46 * Math.sin(angle), 2, '#e8fbff')
  }
}

/**
 * The mist starts at the same 502 as the slabs and softens their far edge; the two heights must
 * change together.
 */
const slabFloor = (color: string, joint: string, mist: string): Painter =>
  together(plates(502, { color, joint, count: 6, rows: 7, rough: 0.3, isHexagonal: false }), haze(mist, 502, 16, 0.6))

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
  // All three share one centre and one tilt: a full circle, a flat ellipse and a narrow one, which
  // together look like a globe.
  for (const [rx, ry] of [
    [44, 44],
    [44, 11],
    [11, 44],
  ] as const) {
    // Without a new path, the strokes would also go over the earlier rings again. The end angle of
    // 7 is more than a full turn, so the ellipse closes.
    ctx.beginPath()
    ctx.ellipse(0, -52, rx, ry, 0.4, 0, 7)
    ctx.strokeStyle = '#b87c44'
    ctx.lineWidth = 3.4
    ctx.stroke()
    // Stroking keeps the path, so the same ring gets a thin light line on top of the broad dark
    // one.
    ctx.strokeStyle = '#f0c080'
    ctx.lineWidth = 1
    ctx.stroke()
  }
  // The axis passes through the centre at 0, -52 and stands out about 13 beyond the circle at both
  // ends.
  line(ctx, 'M-24 -104L24 0', '#a06a3c', 2)
}

/**
 * The sphere at 360 and its twin at 200 share one height, so the smaller one seems farther away.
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
  // Each step is 15 further right and 11 higher than the last. Being 30 wide and 8 high, it
  // overlaps its neighbour by half with 3 of air between. The wash is made anew for every step, so
  // each runs from light to dark.
  for (let i = 0; i < 8; i++)
    box(ctx, -60 + i * 15, -12 - i * 11, 30, 8, 1, wash(ctx, ['#c4a4dc', '#7a5ca4'], -12 - i * 11, -4 - i * 11))
}

/**
 * The flights are placed at 400 and 340, far above the floor at 502, so they hang in the air.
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
