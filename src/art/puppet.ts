import { easings, type Key, matrixOf, type SpineAnimation, type SpineData, SpriteFrame } from '#engine'
import type { Picture } from './looks.ts'

/** How the picture is at one moment. What a pose leaves out is as it was drawn. */
export interface PuppetPose {
  y?: number
  scale?: number
  angle?: number
  /** From 0 to 1. */
  opacity?: number
  tint?: string
}

/** An animation: its length in seconds, and the poses that it passes at even intervals. */
export type PuppetMove = readonly [seconds: number, ...poses: PuppetPose[]]

const REST = { x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1 }

/** An effect that is one picture on the bone "bone", for animations whose names stand for states of that picture. */
export function puppet(name: string, picture: Picture, moves: Readonly<Record<string, PuppetMove>>): SpineData {
  const frame = new SpriteFrame(`puppet#${name}`, picture)
  return {
    name: `effect/${name}`,
    bones: [
      { name: 'root', parent: -1, ...REST },
      { name: 'bone', parent: 0, ...REST },
    ],
    slots: [{ name, bone: 1, picture: 0, tint: [1, 1, 1, 1], additive: false }],
    skins: [{ name: 'default', slots: [[{ name, frame, matrix: matrixOf(REST) }]] }],
    animations: Object.entries(moves).map(([animation, move]) => animate(animation, move)),
  }
}

function animate(name: string, [duration, ...poses]: PuppetMove): SpineAnimation {
  const keys = (valuesOf: (pose: PuppetPose) => number[]): Key[] =>
    poses.map((pose, index) => ({
      time: (duration * index) / Math.max(1, poses.length - 1),
      values: valuesOf(pose),
      ease: easings.sineInOut,
    }))
  const shift = keys(({ y = 0 }) => [0, y])
  const turn = keys(({ angle = 0 }) => [angle])
  const stretch = keys(({ scale = 1 }) => [scale, scale])
  const tint = keys(({ tint = '#ffffff', opacity = 1 }) => [...shares(tint), opacity])
  const bones = [{ bone: 1, shift, turn, stretch }]
  return { name, duration, events: [], bones, slots: [{ slot: 0, picture: [], tint }], order: [] }
}

const shares = (color: string) => [1, 3, 5].map(at => Number.parseInt(color.slice(at, at + 2), 16) / 255)
