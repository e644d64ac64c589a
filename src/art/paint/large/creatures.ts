import { backHorns, beasts, scrollOfBeasts } from './beasts.ts'
import type { Figure } from './outfits.ts'

/** What single beasts have that others of their kind lack. */
export const creatures: Readonly<Record<string, Figure>> = {
  baize: { limbs: { trunk: [...beasts.trunk!, ...scrollOfBeasts] } },
  chenghuang: { limbs: { trunk: [...backHorns, ...beasts.trunk!] } },
}
