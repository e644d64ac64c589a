import { demons } from './demons.ts'
import { minions } from './minions.ts'
import type { Figure } from './outfits.ts'

/** All monsters in the shape of people. */
export const monsters: Readonly<Record<string, Figure>> = { ...minions, ...demons }
