import type { Role } from '#art/role.ts'

// What the figures of monsters are written with.

type Colors = readonly [robe: string, trim: string, hair?: string, skin?: string]
type Limbs = Role['limbs']

const dressOf = ([robe, trim, hair = '#2b2521', skin = '#e9bf98']: Colors) => ({ robe, trim, hair, skin })

const of =
  (doll: Role['doll']) =>
  (size: number, colors: Colors, limbs: Limbs = {}): Role => ({ doll, size, dress: dressOf(colors), limbs })

export const [beast, bird, snake] = [of('beast'), of('bird'), of('snake')]

export const person = (
  size: number,
  colors: Colors,
  wears: Role['wears'],
  holds: Role['holds'],
  limbs: Limbs,
): Role => ({
  size,
  dress: dressOf(colors),
  wears,
  holds,
  limbs: { mane: '', ...limbs },
})

export const ranged = (role: Role): Role => ({ ...role, ranged: true })
export const legless = { leg: '', farLeg: '' }

/** Where a bird with a crane's long neck has its face. */
export const CRANE_FACE = [122, -14, 116, 116] as const
