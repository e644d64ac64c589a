import type { SpriteFrame } from './frame.ts'
import type { Matrix } from './geometry.ts'

/** A moment of an animation that is told to the listener: strikes, created effects, the next move's start. */
export interface SpineEvent {
  /** Seconds from the animation's start. */
  readonly time: number
  readonly data: { readonly name: string }
}

/** Values from a moment on. */
export interface Key {
  readonly time: number
  readonly values: readonly number[]
  /** Share of the time to share of the way to the next key; without one the values stay until then. */
  readonly ease?: (share: number) => number
}

/** How one bone moves away from its rest: shift [x, y], turn [degrees], stretch [x, y]. */
export interface BoneMotion {
  /** Place among the bones. */
  readonly bone: number
  readonly shift: readonly Key[]
  readonly turn: readonly Key[]
  readonly stretch: readonly Key[]
}

/** How one slot changes: which of its pictures shows ([-1] for none), and its tint as shares [r, g, b, a]. */
export interface SlotMotion {
  /** Place among the slots. */
  readonly slot: number
  readonly picture: readonly Key[]
  readonly tint: readonly Key[]
}

export interface SpineAnimation {
  readonly name: string
  /** Seconds; more than 0. */
  readonly duration: number
  /** By time. */
  readonly events: readonly SpineEvent[]
  readonly bones: readonly BoneMotion[]
  readonly slots: readonly SlotMotion[]
  /** The slots' places from back to front, where that changes. */
  readonly order: readonly Key[]
}

/** Place, turn in degrees counter-clockwise, and stretch. */
export interface Rest {
  readonly x: number
  readonly y: number
  readonly angle: number
  readonly scaleX: number
  readonly scaleY: number
}

export interface BoneData extends Rest {
  readonly name: string
  /** Place of the parent, which stands before its children; -1 for a root. */
  readonly parent: number
}

export interface SlotData {
  readonly name: string
  readonly bone: number
  /** The picture that shows at rest; -1 for none. */
  readonly picture: number
  /** Shares [r, g, b, a]. */
  readonly tint: readonly number[]
  readonly additive: boolean
}

export interface Attachment {
  readonly name: string
  readonly frame: SpriteFrame | undefined
  /** From the picture's space, origin at its centre, to the bone's. */
  readonly matrix: Readonly<Matrix>
}

export interface Skin {
  readonly name: string
  /** The pictures of each slot, in the slots' order. */
  readonly slots: readonly (readonly Attachment[])[]
}

/** Bones, pictures and movements of a figure. */
export interface SpineData {
  readonly name: string
  readonly bones: readonly BoneData[]
  /** From back to front. */
  readonly slots: readonly SlotData[]
  /** The first one shows where none is chosen, and where the chosen one has nothing for a slot. */
  readonly skins: readonly Skin[]
  readonly animations: readonly SpineAnimation[]
  /** What plays under a name that has no animation. */
  readonly missing?: (name: string, loop: boolean) => SpineAnimation | undefined
}

/** An animation in which nothing moves. */
export function still(name: string, duration = 1): SpineAnimation {
  return { name, duration, events: [], bones: [], slots: [], order: [] }
}

export function matrixOf({ x, y, angle, scaleX, scaleY }: Rest): Matrix {
  const turn = (angle * Math.PI) / 180
  const cos = Math.cos(turn)
  const sin = Math.sin(turn)
  return { a: cos * scaleX, b: sin * scaleX, c: -sin * scaleY, d: cos * scaleY, tx: x, ty: y }
}
