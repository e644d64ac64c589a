/*
 * Turns the painters of the city's buildings into moving figures, keyed by the name of their
 * effect. Each table entry gives a painter, its measures and a shine; figure() makes a floating
 * body, a pulsing halo and four sparks of it, adds any extra pieces and hands them all to
 * dormantOrAlive. The painters count y downwards from the meadow, while the pieces count it
 * upwards.
 */
import type { SpineData } from '#engine'
import { dormantOrAlive, type Piece, sway } from '../living.ts'
import { type Canvas, disc, glow, type Painter, sheer } from '../paint/brush.ts'
import { twinkle } from '../particles.ts'
import { gold, plum } from '../style.ts'
import * as buildings from './buildings.ts'
import { stroke, turned } from './parts.ts'

interface Building {
  readonly paint: (ctx: Canvas) => void
  /** Its width, and how far it reaches above and below its meadow. */
  readonly size: readonly [width: number, above: number, below: number]
  /** The colour of its shine and its sparks. */
  readonly shine: string
  /** What else moves on it. */
  readonly more?: readonly Piece[]
}

const shineOf =
  (color: string): Painter =>
  (ctx, w, h) =>
    disc(
      ctx,
      w / 2,
      h / 2,
      w / 2,
      glow(ctx, w / 2, h / 2, w / 2, [sheer(color, 0.9), sheer(color, 0.4), sheer(color, 0)]),
    )

const whirl: Painter = (ctx, w, h) => {
  for (let degrees = 0; degrees < 360; degrees += 60) {
    turned(ctx, w / 2, h / 2, degrees, () => stroke(ctx, 'M3 -3Q26 -22 42 14', sheer(plum.light, 0.85), 4))
  }
}

/**
 * It hangs on the body and so floats with it; 66 up is the middle of the disc that chaosGate
 * paints at y = -66. The whole number of turns lets the round end as it began.
 */
const vortex: Piece = {
  name: 'vortex',
  on: 'body',
  at: [0, 66],
  look: ['vortex', 100, 100],
  paint: whirl,
  turn: { from: [0, 0], to: [360, 360], course: at => (at * 8) % 1 },
}

const SUNNY = gold.pale

/**
 * The position in this table sets the phase, so moving an entry changes its rhythm.
 */
const all = {
  soushen: { paint: buildings.palace, size: [410, 210, 160], shine: SUNNY },
  jishi: { paint: buildings.market, size: [250, 134, 84], shine: SUNNY },
  shop: { paint: buildings.junk, size: [250, 150, 62], shine: SUNNY },
  huijuan: { paint: buildings.scroll, size: [236, 142, 82], shine: SUNNY },
  lilian: { paint: buildings.trialCave, size: [230, 146, 80], shine: '#ffd9a0' },
  gongfang: { paint: buildings.lotusHall, size: [236, 134, 80], shine: '#ffe3ea' },
  penglai: { paint: buildings.snowPeaks, size: [220, 150, 76], shine: '#ffffff' },
  guixu: { paint: buildings.abyssTower, size: [200, 180, 76], shine: '#b8f4ff' },
  rank: { paint: buildings.honourRoll, size: [200, 144, 74], shine: SUNNY },
  hundun: { paint: buildings.chaosGate, size: [206, 136, 76], shine: plum.light, more: [vortex] },
  wulian: { paint: buildings.arena, size: [236, 134, 80], shine: '#ffd9a0' },
  shufang: { paint: buildings.study, size: [136, 64, 56], shine: SUNNY },
} as const satisfies Record<string, Building>

/** A building floats up and down in its shine while sparks rise from it; `phase` keeps its neighbours out of step. */
function figure(name: string, { paint, size: [width, above, below], shine, more = [] }: Building, phase: number) {
  const body: Piece = {
    name: 'body',
    look: ['body', width, above + below, 0, (above - below) / 2],
    // The origin moves to the meadow's place in the picture. For the palace that is 205, 210 in a
    // picture of 410 by 370, whose middle lies 25 above the meadow; hence the offset in the look.
    paint(ctx) {
      ctx.translate(width / 2, above)
      paint(ctx)
    },
    shift: { from: [0, -3], to: [0, 3], course: sway(11, phase) },
  }
  const halo: Piece = {
    name: 'halo',
    at: [0, above * 0.45],
    scale: [width / 80, width / 80],
    look: ['halo', 80, 80],
    paint: shineOf(shine),
    stretch: { from: [0.9, 0.9], to: [1.1, 1.1], course: sway(14, phase) },
  }
  // The sparks start a quarter of a rise apart, so they are spread over the height.
  const sparks = [-0.34, 0.1, 0.36, -0.12].map(
    (at, i): Piece => ({
      name: `spark${i}`,
      at: [width * at, 10],
      look: ['spark', 18, 18],
      paint: twinkle,
      shift: { from: [0, 0], to: [0, above], course: round => (round * 9 + phase + i / 4) % 1 },
      stretch: { from: [0, 0], to: [1, 1], course: sway(9, phase + i / 4) },
    }),
  )
  return dormantOrAlive(`effect/${name}`, body, [halo, body, ...more, ...sparks])
}

/** The city's buildings by the names of their effects: "ZhuCheng_jishi". */
export const cityFigures: Record<string, SpineData> = Object.fromEntries(
  Object.entries(all).map(([name, building], i) => [
    `ZhuCheng_${name}`,
    figure(`ZhuCheng_${name}`, building, i * 0.37),
  ]),
)
