import type { Role } from '#art/role.ts'

// What the figures of monsters are written with.

type Colors = readonly [robe: string, trim: string, hair?: string, skin?: string]

const dressOf = ([robe, trim, hair = '#2b2521', skin = '#e9bf98']: Colors) => ({ robe, trim, hair, skin })

const of =
  (doll: Role['doll']) =>
  (size: number, colors: Colors): Role => ({ doll, size, dress: dressOf(colors) })

export const [beast, bird, snake] = [of('beast'), of('bird'), of('snake')]

export const person = (size: number, colors: Colors, holds: Role['holds']): Role => ({
  size,
  dress: dressOf(colors),
  holds,
})

export const ranged = (role: Role): Role => ({ ...role, ranged: true })

/** Where a bird with a crane's long neck has its face. */
export const CRANE_FACE = [122, -14, 116, 116] as const
