import {
  type BoneData,
  type Key,
  matrixOf,
  type SlotData,
  type SpineAnimation,
  type SpineData,
  SpriteFrame,
} from '#engine'
import type { Painter } from './paint/brush.ts'

/** Seconds of one round, after which everything is where it was, and of the entrance before the first one. */
const ROUND = 60
const ENTRANCE = 3

/** A share of the round to a share of a way. */
type Course = (at: number) => number

export const across: Course = at => at
/** There and back, so many times a round. */
export const sway =
  (times: number, from = 0): Course =>
  at =>
    0.5 - 0.5 * Math.cos((at * times + from) * 2 * Math.PI)
/** Beats of wings, with a glide after every fifth. */
const flap =
  (from: number): Course =>
  at => {
    const beat = (at * 48 + from) % 6
    return beat > 5 ? 0.16 : 0.5 - 0.5 * Math.cos(beat * 2 * Math.PI + 1.2)
  }

type Pair = readonly [number, number]
interface Way {
  readonly from: Pair
  readonly to: Pair
  readonly course: Course
}

export interface Piece {
  readonly name: string
  /** On which other piece it rides. */
  readonly on?: string
  readonly at?: Pair
  readonly scale?: Pair
  /** What it looks like, its size, and the point of the picture that stands at its place, from the middle. */
  readonly look?: readonly [text: string, width: number, height: number, x?: number, y?: number]
  /** Paints it, where it is none of the voyage's pictures. */
  readonly paint?: Painter
  /** Where in its round it begins. */
  readonly starts?: number
  readonly shift?: Way
  readonly turn?: Way
  readonly stretch?: Way
  /** It comes out of the air and goes back into it. */
  readonly fades?: boolean
}

/** Mist that draws by, to the left where `to` is -1. */
export const drift = (name: string, y: number, starts: number, scale: Pair, to = 1): Piece => ({
  name,
  scale,
  starts,
  at: [0, y],
  look: ['mist', 700, 90],
  shift: { from: [-900 * to, 0], to: [900 * to, 0], course: across },
  fades: true,
})

/** A bird and its wings; those of a flock don't beat together. */
export const crane = (name: string, on: string, at: Pair, size: number, beat: number): Piece[] => {
  const beats = { from: [1, 1], to: [1, -0.55], course: flap(beat) } as const
  return [
    { name, on, at, scale: [size, size], shift: { from: [0, -4], to: [0, 5], course: sway(12, beat / 6) } },
    { name: `${name}far`, on: name, at: [6, 8], scale: [0.9, 0.9], look: ['wing', 74, 86, 10, 41], stretch: beats },
    { name: `${name}body`, on: name, look: ['crane', 160, 50] },
    { name: `${name}near`, on: name, at: [-6, 6], look: ['wing', 74, 86, 2, 41], stretch: beats },
  ]
}

/** One way over `seconds`, which begin so many seconds after the round does. */
function keys(way: Way | undefined, starts: number, after: number, seconds: number): Key[] {
  if (!way) return []
  const ease = (share: number) => way.course(((((after + share * seconds) / ROUND + starts) % 1) + 1) % 1)
  return [
    { time: 0, values: way.from, ease },
    { time: seconds, values: way.to },
  ]
}

const out: Course = at => Math.min(1, at * 5, (1 - at) * 5)

function animation(
  pieces: readonly Piece[],
  name: string,
  after: number,
  seconds: number,
  enters: boolean,
): SpineAnimation {
  const startOf = (piece: Piece) => piece.starts ?? 0
  return {
    name,
    duration: seconds,
    events: [],
    order: [],
    bones: pieces.flatMap((piece, bone) => {
      const run = (way?: Way) => keys(way, startOf(piece), after, seconds)
      const motion = { bone, shift: run(piece.shift), turn: run(piece.turn), stretch: run(piece.stretch) }
      return piece.shift || piece.turn || piece.stretch ? [motion] : []
    }),
    slots: shownOf(pieces).flatMap((piece, slot) => {
      if (!enters && !piece.fades) return []
      const fading = { from: [0, 0], to: [1, 1], course: piece.fades ? out : () => 1 } as const
      const tint = keys(fading, startOf(piece), after, seconds).map(({ time, ease }, i) => ({
        time,
        values: [1, 1, 1, i],
        ease: ease && ((share: number) => ease(share) * (enters ? share : 1)),
      }))
      return [{ slot, picture: [], tint }]
    }),
  }
}

const shownOf = (pieces: readonly Piece[]) => pieces.filter(piece => piece.look)

/**
 * The life before a landscape, its pieces from back to front around the middle of the screen: "animation" lets it appear,
 * "animation1" goes on for ever.
 */
export function living(name: string, pieces: readonly Piece[]): SpineData {
  const indexOf = (piece: string | undefined) => pieces.findIndex(other => other.name === piece)
  const shown = shownOf(pieces)
  return {
    name,
    bones: pieces.map(
      ({ name: bone, on, at: [x, y] = [0, 0], scale: [scaleX, scaleY] = [1, 1] }): BoneData => ({
        name: bone,
        parent: indexOf(on),
        x,
        y,
        angle: 0,
        scaleX,
        scaleY,
      }),
    ),
    slots: shown.map(
      (piece): SlotData => ({
        name: piece.name,
        bone: indexOf(piece.name),
        picture: 0,
        tint: [1, 1, 1, 1],
        additive: false,
      }),
    ),
    skins: [
      {
        name: '',
        slots: shown.map(({ name: slot, look, paint }) => {
          const [text, width, height, x = 0, y = 0] = look!
          const painted = paint ? { kind: 'blank', over: paint } : { kind: 'voyage', text }
          const frame = new SpriteFrame(`${paint ? name : 'voyage'}#${text}`, { width, height, look: painted })
          return [{ name: slot, frame, matrix: matrixOf({ x, y, angle: 0, scaleX: 1, scaleY: 1 }) }]
        }),
      },
    ],
    animations: [
      animation(pieces, 'animation', -ENTRANCE, ENTRANCE, true),
      animation(pieces, 'animation1', 0, ROUND, false),
    ],
  }
}

/** Something that stands still and shows only its `body` in "animation", and is alive with all its pieces in "animation1". */
export function dormantOrAlive(name: string, body: Piece, pieces: readonly Piece[]): SpineData {
  const unseen = [{ time: 0, values: [1, 1, 1, 0] }]
  const slots = shownOf(pieces).flatMap((piece, slot) => (piece === body ? [] : [{ slot, picture: [], tint: unseen }]))
  const dormant = { name: 'animation', duration: ROUND, events: [], order: [], bones: [], slots }
  return { ...living(name, pieces), animations: [dormant, animation(pieces, 'animation1', 0, ROUND, false)] }
}
