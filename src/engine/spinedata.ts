import type { SpriteFrame } from './frame.ts'

/** A moment of an animation that is told to the listener: strikes, created effects, the next move's start. */
export interface SpineEvent {
  /** Seconds from the animation's start. */
  readonly time: number
  readonly data: { readonly name: string }
}

/** Shares of the way that a value has gone at shares of the time; `undefined` keeps the value until the next key. */
export type Curve = ((share: number) => number) | undefined

export interface Key {
  readonly time: number
  readonly values: readonly number[]
  readonly curve: Curve
}

/** How one bone moves away from its rest: shift [x, y], turn [degrees], stretch [x, y]. */
export interface BoneMotion {
  readonly bone: number
  readonly shift: readonly Key[]
  readonly turn: readonly Key[]
  readonly stretch: readonly Key[]
}

/** How one slot changes: which of its pictures shows ([-1] for none), and its colour as shares [r, g, b, a]. */
export interface SlotMotion {
  readonly slot: number
  readonly picture: readonly Key[]
  readonly tint: readonly Key[]
}

export interface SpineAnimation {
  readonly name: string
  /** Seconds; never 0. */
  readonly duration: number
  /** By time. */
  readonly events: readonly SpineEvent[]
  readonly bones: readonly BoneMotion[]
  readonly slots: readonly SlotMotion[]
  /** Slots from back to front, where that changes: `values` are their places in the data. */
  readonly order: readonly Key[]
}

/** A place, a turn in degrees counter-clockwise and a stretch, relative to the parent bone or to a picture's bone. */
export interface Rest {
  readonly x: number
  readonly y: number
  readonly angle: number
  readonly scaleX: number
  readonly scaleY: number
}

export interface BoneData extends Rest {
  readonly name: string
  /** Place of the parent among the bones, always before its own; -1 for a root. */
  readonly parent: number
}

/** A picture in a slot. */
export interface Attachment extends Rest {
  readonly name: string
  readonly frame: SpriteFrame | undefined
}

export interface SlotData {
  readonly name: string
  readonly bone: number
  /** The picture that shows at rest; -1 for none. */
  readonly picture: number
  readonly tint: readonly [r: number, g: number, b: number, a: number]
  readonly additive: boolean
}

/** Pictures of every slot, in the order of the slots. */
export interface Skin {
  readonly name: string
  readonly slots: readonly (readonly Attachment[])[]
}

/** Bones, pictures and movements of a figure. */
export interface SpineData {
  readonly name: string
  /** Parents before their children. */
  readonly bones: readonly BoneData[]
  /** From back to front. */
  readonly slots: readonly SlotData[]
  /** The first one shows where nobody chose, and fills in for what another one lacks. */
  readonly skins: readonly Skin[]
  readonly animations: readonly SpineAnimation[]
  /** What plays under a name that has no animation, once or looped. */
  readonly missing?: (name: string, loop: boolean) => SpineAnimation
}
