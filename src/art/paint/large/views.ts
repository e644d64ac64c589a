import { cast } from '../../cast.ts'
import type { Doll, Limb } from '../../doll.ts'
import type { Role } from '../../role.ts'

// Which part of somebody's drawing his pictures show.

/** A cut-out, and the limbs in it from back to front. */
interface View {
  readonly box: Limb['box']
  readonly limbs: readonly string[]
}

const busts: Readonly<Record<NonNullable<Role['doll']>, View>> = {
  person: { box: [48, 20, 112, 112], limbs: ['cape', 'mane', 'farArm', 'skirt', 'torso', 'head', 'arm'] },
  beast: { box: [128, 4, 132, 132], limbs: ['farFore', 'trunk', 'fore', 'wing', 'head'] },
  snake: { box: [80, 2, 126, 126], limbs: ['farCrowd', 'crowd', 'farWing', 'neck', 'wing', 'throat', 'head'] },
  bird: { box: [98, 20, 126, 126], limbs: ['aura', 'farWing', 'trunk', 'wing', 'head'] },
}
/** One without a head has his face on his chest. */
const chest: View = { box: [56, 88, 92, 92], limbs: ['farArm', 'arm', 'skirt', 'head', 'torso'] }
/** A beast without any face shows whole. */
const faceless: View = { box: [34, 0, 172, 172], limbs: ['farHind', 'farFore', 'trunk', 'hind', 'fore', 'wing'] }

const headless: Readonly<Record<string, View>> = { xingtian: chest, hundun: faceless, hundunhun: faceless }

/** Head and shoulders of somebody. */
export function bustOf(name: string): View {
  const { doll = 'person', face } = cast[name] ?? {}
  const view = headless[name] ?? busts[doll]
  return face ? { ...view, box: face } : view
}

/** The cut-outs of the drawing of the beast with this name: all of it, a card's upright one, and its head. */
export function cutOutsOf({ origin: [x, y], limbs }: Doll, name: string): Limb['box'][] {
  const [left = 0, top = 0, w = 0, h = 0] = limbs.head?.box ?? []
  return [
    [x - 135, y - 250, 270, 270],
    [left + w - 150, top - 8, 150, 200],
    cast[name]?.face ?? [left + w / 2 - 60, top + h / 2 - 60, 120, 120],
  ]
}

/** Room around somebody's feet in a picture from head to foot: its side, and what lies to the left and below. */
const rooms = {
  person: { side: 236, left: 113, below: 5 },
  /** The hammer lies on the shoulder, behind the head. */
  hammer: { side: 236, left: 146, below: 5 },
  beast: { side: 270, left: 135, below: 20 },
} as const

export function fullLengthOf({ name: doll, origin: [x, y] }: Doll, name: string): Limb['box'] {
  const person = cast[name]?.holds === 'hammer' ? rooms.hammer : rooms.person
  const { side, left, below } = doll === 'person' ? person : rooms.beast
  return [x - left, y + below - side, side, side]
}
