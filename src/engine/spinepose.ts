import type { SpriteFrame } from './frame.ts'
import type { Matrix } from './geometry.ts'
import type { Key, Skin, SlotData, SpineAnimation, SpineData } from './spinedata.ts'

/** Where a bone stands now, in the space of the skeleton's node. */
export class Bone {
  readonly name: string
  worldX = 0
  worldY = 0
  a = 1
  b = 0
  c = 0
  d = 1

  constructor(name: string) {
    this.name = name
  }
}

/** One picture of a figure as it stands now. Changed in place from frame to frame: read it, keep nothing of it. */
export interface SlotPose {
  /** `undefined`: nothing shows. */
  readonly frame: SpriteFrame | undefined
  /** From the picture's space (origin at its centre, y upwards, the frame's width and height) to the node's. */
  readonly matrix: Readonly<Matrix>
  /** 0 to 1, beside the node's own. */
  readonly opacity: number
  /** 0xrrggbb, beside the node's colour, which tints every slot. */
  readonly tint: number
  readonly additive: boolean
}

class Slot implements SlotPose {
  readonly data: SlotData
  readonly matrix: Matrix = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 }
  readonly additive: boolean
  frame: SpriteFrame | undefined
  opacity = 1
  tint = 0xffffff

  constructor(data: SlotData) {
    this.data = data
    this.additive = data.additive
  }
}

const RADIANS = Math.PI / 180
/** Numbers that a bone's own place takes: x, y, angle, scaleX, scaleY. */
const STRIDE = 5
const out = [0, 0, 0, 0]

/** Where all bones and pictures of one figure stand. */
export class Pose {
  readonly data: SpineData
  readonly bones: readonly Bone[]
  #skin: Skin | undefined
  #rest: Float64Array
  #local: Float64Array
  #slots: readonly Slot[]
  #ordered: readonly Slot[]
  #order: Key | undefined
  /** The picture of each slot. */
  #pictures: number[]

  constructor(data: SpineData) {
    this.data = data
    this.bones = data.bones.map(bone => new Bone(bone.name))
    this.#rest = Float64Array.from(data.bones.flatMap(b => [b.x, b.y, b.angle, b.scaleX, b.scaleY]))
    this.#local = this.#rest.slice()
    this.#slots = data.slots.map(slot => new Slot(slot))
    this.#ordered = this.#slots
    this.#pictures = data.slots.map(slot => slot.picture)
  }

  get slots(): readonly SlotPose[] {
    return this.#ordered
  }

  bone(name: string): Bone | undefined {
    return this.bones.find(bone => bone.name === name)
  }

  /** Dresses the figure; a skin that it does not have leaves it as it is. */
  wear(name: string): void {
    this.#skin = this.data.skins.find(skin => skin.name === name) ?? this.#skin
  }

  /** Takes the stand that an animation has at a moment. */
  take(animation: SpineAnimation | undefined, time: number): void {
    this.#local.set(this.#rest)
    if (animation) this.#move(animation, time)
    this.#stand()
    this.#paint(animation, time)
    this.#sort(animation && keyAt(animation.order, time))
  }

  #move(animation: SpineAnimation, time: number): void {
    const local = this.#local
    for (const motion of animation.bones) {
      const at = motion.bone * STRIDE
      if (motion.shift.length) {
        sample(motion.shift, time)
        local[at]! += out[0]!
        local[at + 1]! += out[1]!
      }
      if (motion.turn.length) {
        sample(motion.turn, time)
        local[at + 2]! += out[0]!
      }
      if (motion.stretch.length) {
        sample(motion.stretch, time)
        local[at + 3]! *= out[0]!
        local[at + 4]! *= out[1]!
      }
    }
  }

  #stand(): void {
    const local = this.#local
    const { bones, data } = this
    for (let i = 0; i < bones.length; i++) {
      const bone = bones[i]!
      const at = i * STRIDE
      const x = local[at]!
      const y = local[at + 1]!
      const turn = local[at + 2]! * RADIANS
      const cos = Math.cos(turn)
      const sin = Math.sin(turn)
      const a = cos * local[at + 3]!
      const b = sin * local[at + 3]!
      const c = -sin * local[at + 4]!
      const d = cos * local[at + 4]!
      const parent = bones[data.bones[i]!.parent]
      if (parent) {
        bone.a = parent.a * a + parent.c * b
        bone.b = parent.b * a + parent.d * b
        bone.c = parent.a * c + parent.c * d
        bone.d = parent.b * c + parent.d * d
        bone.worldX = parent.a * x + parent.c * y + parent.worldX
        bone.worldY = parent.b * x + parent.d * y + parent.worldY
      } else {
        bone.a = a
        bone.b = b
        bone.c = c
        bone.d = d
        bone.worldX = x
        bone.worldY = y
      }
    }
  }

  #paint(animation: SpineAnimation | undefined, time: number): void {
    const slots = this.#slots
    const pictures = this.#pictures
    for (let i = 0; i < slots.length; i++) {
      const { data } = slots[i]!
      pictures[i] = data.picture
      colour(slots[i]!, data.tint)
    }
    for (const motion of animation?.slots ?? none) {
      if (motion.picture.length) pictures[motion.slot] = keyAt(motion.picture, time)!.values[0]!
      if (!motion.tint.length) continue
      sample(motion.tint, time)
      colour(slots[motion.slot]!, out)
    }
    const first = this.data.skins[0]
    const skin = this.#skin ?? first
    for (let i = 0; i < slots.length; i++) {
      const slot = slots[i]!
      const picture = pictures[i]!
      const shown = slot.opacity > 0 ? (skin?.slots[i]?.[picture] ?? first?.slots[i]?.[picture]) : undefined
      slot.frame = shown?.frame
      if (shown) join(this.bones[slot.data.bone]!, shown.matrix, slot.matrix)
    }
  }

  #sort(key: Key | undefined): void {
    if (key === this.#order) return
    this.#order = key
    this.#ordered = key ? key.values.map(at => this.#slots[at]!) : this.#slots
  }
}

const none: readonly never[] = []

function colour(slot: Slot, [r, g, b, a]: readonly number[]): void {
  slot.opacity = a!
  slot.tint = r === 1 && g === 1 && b === 1 ? 0xffffff : (byte(r!) << 16) | (byte(g!) << 8) | byte(b!)
}

const byte = (share: number) => Math.round(Math.max(0, Math.min(1, share)) * 255)

function join(bone: Bone, inner: Matrix, into: Matrix): void {
  into.a = bone.a * inner.a + bone.c * inner.b
  into.b = bone.b * inner.a + bone.d * inner.b
  into.c = bone.a * inner.c + bone.c * inner.d
  into.d = bone.b * inner.c + bone.d * inner.d
  into.tx = bone.a * inner.tx + bone.c * inner.ty + bone.worldX
  into.ty = bone.b * inner.tx + bone.d * inner.ty + bone.worldY
}

/** Place of the last key that has begun; the first one counts from the start. */
function begun(keys: readonly Key[], time: number): number {
  let at = keys.length - 1
  while (at > 0 && keys[at]!.time > time) at--
  return at
}

function keyAt(keys: readonly Key[], time: number): Key | undefined {
  return keys[begun(keys, time)]
}

/** Writes the values at a moment to `out`. */
function sample(keys: readonly Key[], time: number): void {
  const at = begun(keys, time)
  const key = keys[at]!
  const next = keys[at + 1]
  const share = next && key.ease && time > key.time ? key.ease((time - key.time) / (next.time - key.time)) : 0
  for (let i = 0; i < key.values.length; i++) {
    const value = key.values[i]!
    out[i] = share ? value + (next!.values[i]! - value) * share : value
  }
}
