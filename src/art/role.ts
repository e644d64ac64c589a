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
  /** Of people; who is dressed lightly, for work or the hunt, has a bare chest. */
  readonly wears?: 'robe' | 'armor' | 'fur' | 'light'
  readonly holds?: Weapon | 'nothing'
  /** Shapes over the usual head, with "+" between them. */
  readonly hat?: string
  /** Shapes of single limbs, with "+" between them; "" takes a limb away. */
  readonly limbs?: Readonly<Record<string, string>>
  /** What is held is the hero's artifact: its middle in the drawing, and how far it reaches from there. */
  readonly artifact?: readonly [x: number, y: number, reach: number]
  /** The cut-out of the large drawing that a hero's card shows, where the usual one leaves his face small. */
  readonly card?: readonly [x: number, y: number, width: number, height: number]
  /** The cut-out of the drawing that shows the face of a monster or creature, where the usual one misses it. */
  readonly face?: readonly [x: number, y: number, width: number, height: number]
  /** Strikes by sending something out. */
  readonly ranged?: boolean
  /** The colour of a hero's skill icons, and the thing on that of his cards. */
  readonly emblem?: readonly [color: string, motif: Motif]
}
