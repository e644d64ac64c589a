/*
 * Turns parsed DragonBones JSON into the index-based `SpineData` that a pose samples, stopping
 * with an error at the first value that does not fit. `Part` wraps an object together with its
 * path, so the readers below can ask for typed values and get messages with the exact place. Bones
 * are read before slots, and slots before skins and animations, because later lists refer to
 * earlier ones by name and `find` turns those names into indices. `parsePictures` uses the same
 * wrapper for a sheet's table and gives frames by name.
 */
import { SpriteFrame } from './frame.ts'
import {
  type Attachment,
  type BoneData,
  type BoneMotion,
  type Key,
  matrixOf,
  type Rest,
  type Skin,
  type SlotData,
  type SlotMotion,
  type SpineAnimation,
  type SpineData,
  type SpineEvent,
} from './spinedata.ts'

/** Foreign data, with its place in the file for messages. */
class Part {
  readonly #value: Record<string, unknown>
  readonly #at: string

  constructor(value: unknown, at: string) {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) throw new Error(`${at} is not an object`)
    this.#value = value as Record<string, unknown>
    this.#at = at
  }

  fail(reason: string): never {
    throw new Error(`${this.#at}${reason}`)
  }

  has(key: string): boolean {
    // Null counts as absent, just as `??` treats it in the other readers, so a bone with
    // `"parent": null` is a root.
    return this.#value[key] !== undefined && this.#value[key] !== null
  }

  number(key: string, otherwise?: number): number {
    const value = this.#value[key] ?? otherwise
    // A number such as 1e999 parses to Infinity and is refused as well. Without `otherwise`, an
    // absent key fails here too.
    return typeof value === 'number' && Number.isFinite(value) ? value : this.fail(`.${key} is not a number`)
  }

  text(key: string, otherwise?: string): string {
    const value = this.#value[key] ?? otherwise
    return typeof value === 'string' ? value : this.fail(`.${key} is not a text`)
  }

  part(key: string): Part {
    // An absent object reads as an empty one, so the caller's defaults apply to all of its fields.
    return new Part(this.#value[key] ?? {}, `${this.#at}.${key}`)
  }

  parts(key: string): Part[] {
    return this.list(key).map((value, i) => new Part(value, `${this.#at}.${key}[${i}]`))
  }

  list(key: string): unknown[] {
    const value = this.#value[key] ?? []
    return Array.isArray(value) ? value : this.fail(`.${key} is not a list`)
  }

  /** Place of the named one in a list that was read before. */
  find(key: string, among: readonly { name: string }[]): number {
    const name = this.text(key)
    // Of several entries with the same name the first is taken.
    const at = among.findIndex(one => one.name === name)
    return at < 0 ? this.fail(`.${key}: there is no "${name}"`) : at
  }
}

/**
 * Reads the subset of the open DragonBones 5.5 JSON that figures use: bones, pictures, named events and plain easings.
 * A file that says anything else fails with the place of the fault. There, y runs downwards and angles clockwise.
 */
export function parseSpine(
  json: unknown,
  path: string,
  pictures: (name: string) => SpriteFrame | undefined,
  missing?: SpineData['missing'],
): SpineData {
  const file = new Part(json, path)
  const armature = file.parts('armature')[0] ?? file.fail('.armature is empty')
  // The armature's own rate goes before the file's, and 24 stands in if neither is given.
  const rate = armature.number('frameRate', file.number('frameRate', 24))
  // Every key time is divided by the rate.
  if (rate <= 0) armature.fail('.frameRate is not above 0')
  const bones: BoneData[] = []
  for (const bone of armature.parts('bone')) {
    // Only bones already read can be found, so a parent's index is smaller than its child's.
    // `Pose` relies on this: it works through the bones once, in this order, and needs the
    // parent's finished matrix. A child listed before its parent fails.
    const parent = bone.has('parent') ? bone.find('parent', bones) : -1
    bones.push({ name: bone.text('name'), parent, ...rest(bone.part('transform')) })
  }
  const slots = armature.parts('slot').map(
    (slot): SlotData => ({
      name: slot.text('name'),
      bone: slot.find('parent', bones),
      picture: slot.number('displayIndex', 0),
      tint: tint(slot.part('color')),
      additive: slot.text('blendMode', 'normal') === 'add',
    }),
  )
  const skins = armature.parts('skin').map((skin): Skin => {
    // Slots that the skin does not mention keep an empty list, for which `Pose` falls back to the
    // first skin.
    const filled: Attachment[][] = slots.map(() => [])
    for (const slot of skin.parts('slot')) {
      // The order of the displays must stay, as `displayIndex` and the values of `displayFrame`
      // are places in this list.
      filled[slot.find('name', slots)] = slot.parts('display').map(display => attachment(display, pictures))
    }
    return { name: skin.text('name', ''), slots: filled }
  })
  const animations = armature.parts('animation').map(one => animation(one, rate, bones, slots))
  return { name: path, bones, slots, skins, animations, missing }
}

/**
 * Only `skX` is read as the rotation. A `y` of 30 with `skX` 90 becomes -30 and -90; subtracting
 * from 0 keeps a plain 0 from turning into -0.
 */
function rest(transform: Part): Rest {
  return {
    x: transform.number('x', 0),
    y: 0 - transform.number('y', 0),
    angle: 0 - transform.number('skX', 0),
    scaleX: transform.number('scX', 1),
    scaleY: transform.number('scY', 1),
  }
}

/** Colours come in percent. */
function tint(color: Part): number[] {
  // 50 becomes 0.5; an absent channel counts as 100, so a slot without a colour is white and
  // opaque.
  return ['rM', 'gM', 'bM', 'aM'].map(key => color.number(key, 100) / 100)
}

function attachment(display: Part, pictures: (name: string) => SpriteFrame | undefined): Attachment {
  const type = display.text('type', 'image')
  if (type !== 'image') display.fail(`.type "${type}" is not known here, only "image"`)
  const name = display.text('name')
  const file = display.text('path', name)
  const frame = pictures(file) ?? display.fail(`: there is no picture "${file}"`)
  return { name, frame, matrix: matrixOf(rest(display.part('transform'))) }
}

function animation(one: Part, rate: number, bones: readonly BoneData[], slots: readonly SlotData[]): SpineAnimation {
  // Frames carry durations, keys carry start times: durations 6, 6 and 12 at rate 24 start at 0,
  // 0.25 and 0.5 seconds. With `steps` the easing is not read and each value holds until the next
  // key.
  const timed = (owner: Part, key: string, values: (frame: Part) => number[], steps = false) => {
    let at = 0
    return owner.parts(key).map((frame): Key => {
      const time = at / rate
      at += frame.number('duration', 1)
      return { time, values: values(frame), ease: steps ? undefined : ease(frame) }
    })
  }
  const events: SpineEvent[] = []
  let at = 0
  for (const frame of one.parts('frame')) {
    for (const event of frame.parts('events')) events.push({ time: at / rate, data: { name: event.text('name') } })
    at += frame.number('duration', 1)
  }
  // Even a duration of 0 lasts one frame. Shifts and turns are added to the bone's rest and
  // stretches multiply it, hence the defaults 0 and 1 below.
  return {
    name: one.text('name'),
    duration: Math.max(1, one.number('duration', 1)) / rate,
    events,
    bones: one.parts('bone').map(
      (bone): BoneMotion => ({
        bone: bone.find('name', bones),
        shift: timed(bone, 'translateFrame', frame => [frame.number('x', 0), -frame.number('y', 0)]),
        turn: timed(bone, 'rotateFrame', frame => [-frame.number('rotate', 0)]),
        stretch: timed(bone, 'scaleFrame', frame => [frame.number('x', 1), frame.number('y', 1)]),
      }),
    ),
    slots: one.parts('slot').map(
      (slot): SlotMotion => ({
        slot: slot.find('name', slots),
        picture: timed(slot, 'displayFrame', frame => [frame.number('value', 0)], true),
        tint: timed(slot, 'colorFrame', frame => tint(frame.part('value'))),
      }),
    ),
    order: timed(one.part('zOrder'), 'frame', frame => order(frame, slots.length), true),
  }
}

/** Without an easing a value stays; 0 goes evenly, below it starts slowly, above it ends slowly, from 1 on both. */
function ease(frame: Part): Key['ease'] {
  if (frame.has('curve')) frame.fail('.curve is not known here, only tweenEasing')
  if (!frame.has('tweenEasing')) return undefined
  const bend = frame.number('tweenEasing')
  // Blends the straight line with a curve by `weight`. A bend of -0.5 at share 0.5 gives 0.5 +
  // (0.25 - 0.5) * 0.5 = 0.375. A bend of 0 still returns a function, since without one the value
  // would hold.
  const towards = (course: (share: number) => number, weight: number) => (share: number) =>
    share + (course(share) - share) * weight
  if (bend < 0) return towards(share => share * share, -bend)
  // The weight counts from 1 here, so the full cosine is reached at a bend of 2.
  if (bend > 1) return towards(share => (1 - Math.cos(share * Math.PI)) / 2, bend - 1)
  return towards(share => share * (2 - share), bend)
}

/** Pairs of a slot's place and how far it moves towards the front; the others keep their order around them. */
function order(frame: Part, count: number): number[] {
  const pairs = frame.list('zOrder')
  // `Array.from` fills the list with real `undefined` entries; holes would fail the `in` checks
  // and be skipped by `map`.
  const places: (number | undefined)[] = Array.from({ length: count })
  const moved = new Set<number>()
  for (let i = 0; i < pairs.length; i += 2) {
    const slot = Number(pairs[i])
    const to = slot + Number(pairs[i + 1])
    // Also catches an odd last entry, whose target is NaN, and two slots sent to the same place.
    if (!(slot in places) || !(to in places) || places[to] !== undefined) frame.fail(`.zOrder[${i}] leads nowhere`)
    places[to] = slot
    moved.add(slot)
  }
  const left = places.map((_, slot) => slot).filter(slot => !moved.has(slot))
  // With 4 slots and the pair 0, 2, slot 0 goes to place 2 and the rest fill the gaps: 1, 2, 0, 3.
  // It has to be `??`, because slot 0 is a valid entry.
  return places.map(slot => slot ?? left.shift()!)
}

/** Reads the table of the pictures that lie on one sheet, whose address is `file`. */
export function parsePictures(json: unknown, path: string, file: string): ReadonlyMap<string, SpriteFrame> {
  const pictures = new Part(json, path).parts('SubTexture').map(picture => {
    // The frame below takes its size from the region on the sheet, which holds only for untrimmed
    // pictures.
    if (picture.has('frameWidth')) picture.fail(' is trimmed: export the pictures in their full size')
    const name = picture.text('name')
    const width = picture.number('width')
    const height = picture.number('height')
    const region = { x: picture.number('x'), y: picture.number('y'), width, height }
    return [name, new SpriteFrame(`${path}#${name}`, { width, height, file, region })] as const
  })
  // If a name occurs twice, the later picture replaces the earlier.
  return new Map(pictures)
}
