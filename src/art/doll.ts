import {
  type Attachment,
  type BoneData,
  easings,
  type Key,
  matrixOf,
  type Skin,
  type SlotData,
  type SpineAnimation,
  type SpineData,
  type SpineEvent,
  SpriteFrame,
} from '#engine'

/** What a shape is made of; the figure's dress says which colour that has, if it is none itself. */
export type Stuff =
  | `#${string}`
  | 'robe'
  | 'lit'
  | 'dim'
  | 'trim'
  | 'skin'
  | 'blush'
  | 'gold'
  | 'steel'
  | 'wood'
  | 'red'
  | 'white'
  | 'ink'
  | 'mark'
  | 'shine'
  | 'shade'
  | 'glow'
  | 'sheen'
  /** Fades away from the middle of the limb. */
  | 'ray'
  /** A soft light; its "outline" is the middle and the two radii. */
  | 'halo'

/** Outlines as SVG paths in the space of the whole drawing (y downwards), from back to front. */
export type Shapes = readonly (readonly [Stuff, string])[]

/** One movable piece: the joint that it hangs on and its cut-out of the drawing. */
export interface Limb {
  readonly joint: string
  readonly box: readonly [x: number, y: number, width: number, height: number]
  readonly additive?: boolean
  /** Shows only where a movement fades it in. */
  readonly hidden?: boolean
}

/** Shares of the movement's time, each with the value or values there: "0:0 .3:-20 1:0", "0:1,1 1:1,.9". */
export type Steps = string
/** A share of the movement's time and the event that comes then. */
export type Cues = readonly (readonly [share: number, event: string])[]
/** Bones that only mark a place, with the width and height that their scales stand for. */
export type Marks = Readonly<Record<string, readonly [x: number, y: number, width: number, height: number]>>
type ByName = Readonly<Record<string, Steps>>

export interface Move {
  readonly seconds: number
  /** When a strike lands, as a share of the time. */
  readonly hit?: number
  /** Degrees by joint. */
  readonly turn?: ByName
  readonly shift?: ByName
  readonly stretch?: ByName
  /** Opacity by limb. */
  readonly fade?: ByName
}

/** A jointed paper figure: a drawing that is cut into limbs, and how they move. */
export interface Doll {
  readonly name: string
  /** The point of the drawing that stands at the node's place. */
  readonly origin: readonly [x: number, y: number]
  /** Where limbs turn, with the joint above ("" for none) and the turn at rest. Those above come first. */
  readonly joints: Readonly<Record<string, readonly [x: number, y: number, above: string, angle?: number]>>
  /** From back to front. */
  readonly limbs: Readonly<Record<string, Limb>>
  /** What limbs can consist of. */
  readonly shapes: Readonly<Record<string, Shapes>>
  readonly moves: Readonly<Record<string, Move>>
}

/** What tells one figure of a doll from the next. */
export interface Costume {
  /** Of the dress. */
  readonly seed: number
  /** The shapes of each limb, with "+" between them; a limb without any does not show. */
  readonly limbs: Readonly<Record<string, string>>
  /** Limbs that look otherwise in other skins, by the skin's name. */
  readonly skins?: Readonly<Record<string, Costume['limbs']>>
  /** Who it is, for those who have drawings of their own. */
  readonly who?: string
  /** Colour of soft lights; without one it comes from the dress. */
  readonly light?: string
  readonly scale: number
  /** How far above the node's place the figure stands. */
  readonly lift?: number
  /** How far the whole is moved forwards. */
  readonly ahead?: number
}

const pictures = new Map<string, SpriteFrame>()

/** Figures that share a look share its picture. */
function picture(doll: Doll, limb: string, shapes: string, costume: Costume): SpriteFrame {
  const { seed: variant, scale, light: color, who } = costume
  const text = `${doll.name} ${limb} ${shapes}${who ? ` ${who}` : ''}`
  const src = `figure#${text} ${variant} ${color} ${scale}`
  let frame = pictures.get(src)
  if (!frame) {
    const [, , width, height] = doll.limbs[limb]!.box
    frame = new SpriteFrame(src, {
      width: width * scale,
      height: height * scale,
      look: { kind: who ? 'drawnLimb' : 'limb', text, variant, color },
    })
    pictures.set(src, frame)
  }
  return frame
}

interface Body {
  readonly bones: readonly BoneData[]
  readonly slots: readonly SlotData[]
  readonly moves: ReadonlyMap<string, SpineAnimation>
}

const bodies = new Map<Doll, Body>()

/** What all figures of a doll have in common. */
function bodyOf(doll: Doll): Body {
  let body = bodies.get(doll)
  if (!body) {
    const names = Object.keys(doll.joints)
    const bones = names.map((name): BoneData => {
      const [x, y, above, angle = 0] = doll.joints[name]!
      const [fromX, fromY] = above ? doll.joints[above]! : doll.origin
      return { name, parent: names.indexOf(above), x: x - fromX, y: fromY - y, angle, scaleX: 1, scaleY: 1 }
    })
    const slots = Object.entries(doll.limbs).map(([name, limb]): SlotData => {
      const tint = [1, 1, 1, limb.hidden ? 0 : 1]
      return { name, bone: names.indexOf(limb.joint), picture: 0, tint, additive: limb.additive ?? false }
    })
    const moves = new Map(Object.entries(doll.moves).map(([name, move]) => [name, animate(doll, name, move)]))
    body = { bones, slots, moves }
    bodies.set(doll, body)
  }
  return body
}

/** Steps as the keys of an animation of so many seconds; `before` stands before the values of each. */
export function keysOf(steps: Steps, seconds: number, before: readonly number[] = [], ease = easings.sineInOut): Key[] {
  return steps.split(' ').flatMap(step => {
    const [share, values] = step.split(':')
    if (!values) return []
    return { time: Number(share) * seconds, values: [...before, ...values.split(',').map(Number)], ease }
  })
}

function animate(doll: Doll, name: string, move: Move): SpineAnimation {
  const { seconds, turn = {}, shift = {}, stretch = {}, fade = {} } = move
  const keys = (steps: Steps = '', before?: readonly number[]) => keysOf(steps, seconds, before)
  const place = (list: object, wanted: string) => {
    const at = Object.keys(list).indexOf(wanted)
    if (at < 0) throw new Error(`${doll.name} has no "${wanted}" for its movement "${name}"`)
    return at
  }
  return {
    name,
    duration: seconds,
    events: [],
    bones: [...new Set([turn, shift, stretch].flatMap(Object.keys))].map(joint => ({
      bone: place(doll.joints, joint),
      shift: keys(shift[joint]),
      turn: keys(turn[joint]),
      stretch: keys(stretch[joint]),
    })),
    slots: Object.entries(fade).map(([limb, steps]) => ({
      slot: place(doll.limbs, limb),
      picture: [],
      tint: keys(steps, [1, 1, 1]),
    })),
    order: [],
  }
}

/** A movement of the doll under another name, with events. */
export function perform(doll: Doll, move: string, name = move, cues: Cues = []): SpineAnimation {
  const animation = bodyOf(doll).moves.get(move)
  if (!animation) throw new Error(`${doll.name} has no movement "${move}"`)
  const events = cues.map(([share, event]): SpineEvent => ({ time: share * animation.duration, data: { name: event } }))
  return { ...animation, name, events }
}

/** Several movements of the doll, one after the other, as one animation without events. */
export function performInTurn(doll: Doll, moves: readonly string[], name: string): SpineAnimation {
  const parts = moves.map(move => perform(doll, move))
  const startOf = (part: number) => parts.slice(0, part).reduce((time, { duration }) => time + duration, 0)
  /** What a part leaves alone is at rest during it; its last key holds until the next part begins. */
  const joined = (keysOf: (part: SpineAnimation) => readonly Key[] | undefined, rest: readonly number[]): Key[] =>
    parts.flatMap((part, i) => {
      const own = keysOf(part)
      const keys = own?.length ? own : [{ time: 0, values: rest }]
      return keys.map((key, k) => ({ ...key, time: startOf(i) + key.time, ease: keys[k + 1] && key.ease }))
    })
  const body = bodyOf(doll)
  const bones = body.bones.map((_, bone) => {
    const motion = (part: SpineAnimation) => part.bones.find(one => one.bone === bone)
    return {
      bone,
      shift: joined(part => motion(part)?.shift, [0, 0]),
      turn: joined(part => motion(part)?.turn, [0]),
      stretch: joined(part => motion(part)?.stretch, [1, 1]),
    }
  })
  const slots = body.slots.map(({ tint }, slot) => ({
    slot,
    picture: [],
    tint: joined(part => part.slots.find(one => one.slot === slot)?.tint, tint),
  }))
  return { name, duration: startOf(parts.length), events: [], bones, slots, order: [] }
}

/** A figure that wears the costume, with bones that mark places. */
export function dress(doll: Doll, costume: Costume, marks: Marks): Pick<SpineData, 'bones' | 'slots' | 'skins'> {
  const { bones, slots } = bodyOf(doll)
  const { scale, lift = 0, ahead = 0, skins = {} } = costume
  const skin = (name: string, worn: Costume['limbs']): Skin => ({
    name,
    slots: Object.keys(doll.limbs).map(limb => (worn[limb] ? [attach(doll, limb, worn[limb], costume)] : [])),
  })
  return {
    bones: [
      ...bones.map(bone =>
        bone.parent < 0 ? { ...bone, x: bone.x + ahead, y: bone.y + lift, scaleX: scale, scaleY: scale } : bone,
      ),
      ...Object.entries(marks).map(([name, [x, y, scaleX, scaleY]]) => ({
        name,
        parent: -1,
        x,
        y,
        angle: 0,
        scaleX,
        scaleY,
      })),
    ],
    slots,
    skins: [skin('yuanshi', costume.limbs), ...Object.entries(skins).map(([name, worn]) => skin(name, worn))],
  }
}

function attach(doll: Doll, name: string, shapes: string, costume: Costume): Attachment {
  const { joint, box } = doll.limbs[name]!
  const [x, y, width, height] = box
  const [jointX, jointY] = doll.joints[joint]!
  // pictures are painted in their full size, bones are stretched: the picture takes that back
  const scale = 1 / costume.scale
  const at = { x: x + width / 2 - jointX, y: jointY - y - height / 2, angle: 0, scaleX: scale, scaleY: scale }
  return { name, frame: picture(doll, name, shapes, costume), matrix: matrixOf(at) }
}

/** The outline of a circle or an ellipse around a point, as an SVG path. */
export const oval = (x: number, y: number, across: number, high = across) =>
  `M${x - across} ${y}a${across} ${high} 0 1 0 ${2 * across} 0a${across} ${high} 0 1 0 ${-2 * across} 0Z`

/** The outline of a leaf, feather, petal or flame that grows from a point; 0 degrees lie to the right, 90 downwards. */
export function leaf(x: number, y: number, angle: number, length: number, width: number): string {
  const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)]
  const at = (along: number, aside: number) =>
    `${Math.round(x + along * cos - aside * sin)} ${Math.round(y + along * sin + aside * cos)}`
  return `M${x} ${y}Q${at(length * 0.6, width)} ${at(length, 0)}Q${at(length * 0.6, -width)} ${x} ${y}Z`
}

/** Leaves that spread from one point, from the first angle to the last. */
export const spread = (
  stuff: Stuff,
  [x, y]: readonly [number, number],
  [first, last]: readonly [number, number],
  count: number,
  length: number,
  width: number,
): Shapes =>
  Array.from({ length: count }, (_, i) => [
    stuff,
    leaf(x, y, first + ((last - first) * i) / (count - 1), length, width),
  ])
