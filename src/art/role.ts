import type { Dress } from './dress.ts'
import type { Motif } from './paint/emblems.ts'

export type Weapon = 'sword' | 'blade' | 'spear' | 'staff' | 'fan' | 'bow' | 'hammer' | 'axe' | 'brush' | 'orb'

/** The stand-in of a hero, monster or creature until its drawn figure exists. What is not said follows from its name. */
export interface Role {
  readonly doll?: 'person' | 'beast' | 'snake' | 'bird'
  /** Height beside a hero's. */
  readonly size?: number
  /** Pixels by which it is drawn ahead of its place. */
  readonly ahead?: number
  readonly dress?: Partial<Dress>
  readonly holds?: Weapon | 'nothing'
  /** What is held is the hero's artifact: its middle in the drawing, and how far it reaches from there. */
  readonly artifact?: readonly [x: number, y: number, reach: number]
  /** The cut-out of the drawing that shows the face, where the usual one misses it or leaves it small. */
  readonly face?: readonly [x: number, y: number, width: number, height: number]
  /** A light stands behind the whole figure. */
  readonly shines?: boolean
  /** Strikes by sending something out. */
  readonly ranged?: boolean
  /** The colour of a hero's skill icons, and the thing on that of his cards. */
  readonly emblem?: readonly [color: string, motif: Motif]
}
