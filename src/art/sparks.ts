import type { Layer, Motion } from './collage.ts'
import { type Picture, painting } from './looks.ts'
import { box, dice, type Painter, ring, sheer, wash } from './paint/brush.ts'
import { aura, glint, halo, rays } from './paint/ornaments.ts'

// Layers of light for collages. They are white, and take the colour of the animation.

const WHITE = '#ffffff'

export const shining = (picture: Picture, x = 0, y = 0): Layer => ({ picture, x, y, additive: true, tinted: true })

export const haloLayer = (size: number, x = 0, y = 0) => shining(painting(size, size, halo), x, y)
export const raysLayer = (size: number, count: number, y = 0) => shining(painting(size, size, rays(count)), 0, y)
const glintLayer = (size: number, x = 0, y = 0) => shining(painting(size, size, glint), x, y)

/** A glow around a card of this size. */
export const auraLayer = (w: number, h: number, spread = 22) =>
  shining(painting(w + 2 * spread, h + 2 * spread, aura(14, spread)))

const wave: Painter = (ctx, w) => {
  for (const width of [22, 12, 4]) ring(ctx, w / 2, w / 2, w / 2 - 12, sheer(WHITE, 2.6 / width), width)
}
export const waveLayer = (size: number, y = 0) => shining(painting(size, size, wave), 0, y)

/** A column that is brightest along its middle and fades out upwards. */
const beam: Painter = (ctx, w, h) => {
  const across = [0, 0.12, 0.45, 1, 0.45, 0.12, 0].map(opacity => sheer(WHITE, opacity))
  box(ctx, 0, 0, w, h, 0, wash(ctx, across, 0, w, true))
  ctx.globalCompositeOperation = 'destination-in'
  const along = [0, 0.5, 0.8, 1, 1, 1, 0].map(opacity => sheer(WHITE, opacity))
  box(ctx, 0, 0, w, h, 0, wash(ctx, along, 0, h))
}
export const beamLayer = (w: number, h: number, y = 0) => shining(painting(w, h, beam), 0, y)

/** Whitens the whole screen; it is moved by `screenFlash`. */
export const flashLayer: Layer = { picture: painting(100, 100, (ctx, w, h) => box(ctx, 0, 0, w, h, 0, '#fff8e8')) }
export const screenFlash = (fade: string): Motion => ({ stretch: '0:24,12', fade })

/** Turns evenly by so many degrees in the animation's time. */
export const spin = (degrees: number, more: Motion = {}): Motion => ({
  turn: `0:0 1:${degrees}`,
  steady: true,
  ...more,
})

/** Where one of a swarm stands on its circle, at a distance: "x,y" for a `shift`. `luck` is its own, from 0 to 1. */
type Flight = (at: (distance: number) => string, luck: number) => Motion

/** Sparks all around a point: their layers, and their moves in an animation. */
export function swarm(name: string, count: number, size: number, y = 0) {
  const roll = dice(count + size)
  const sparks = Array.from({ length: count }, (_, n) => ({
    part: `${name}${n}`,
    angle: ((n + roll() * 0.7) / count) * 2 * Math.PI,
    luck: roll(),
  }))
  const moveOf = ({ angle, luck }: (typeof sparks)[number], flight: Flight) =>
    flight(distance => [Math.cos(angle), Math.sin(angle)].map(share => Math.round(share * distance)).join(','), luck)
  return {
    layers: Object.fromEntries(
      sparks.map(({ part, luck }) => [part, glintLayer(Math.round(size * (0.6 + luck * 0.6)), 0, y)]),
    ),
    moves: (flight: Flight) => Object.fromEntries(sparks.map(spark => [spark.part, moveOf(spark, flight)])),
  }
}

/** Out from the middle, between two shares of the time. */
export const scatter =
  (reach: number, from = 0, until = 1): Flight =>
  (at, luck) => ({
    shift: `0:0,0 ${from + 0.001}:0,0 ${from + (until - from) * 0.4}:${at(reach * (0.5 + luck * 0.4))} ${until}:${at(reach * (0.6 + luck * 0.5))}`,
    fade: `0:0 ${from + 0.001}:0 ${from + 0.02}:1 ${(from + until) / 2}:1 ${until}:0`,
  })

/** Lights up where it stands, at a moment of its own. */
export const twinkleAt =
  (distance: number): Flight =>
  (at, luck) => {
    const [on, peak, off] = [0.01, 0.2, 0.4].map(share => share + luck * 0.58)
    return {
      shift: `0:${at(distance)}`,
      fade: `0:0 ${on}:0 ${peak}:1 ${off}:0`,
      stretch: `${on}:.3,.3 ${peak}:1,1 ${off}:.3,.3`,
    }
  }
