import { seedOf } from '../../../dress.ts'
import type { Limbs } from '../outfits.ts'
import { beasts } from './beasts.ts'
import { birds } from './birds.ts'
import { snakes } from './snakes.ts'

/** By doll and name. */
export const creatures: Readonly<Record<string, Readonly<Record<string, Limbs>>>> = {
  beast: beasts,
  bird: birds,
  snake: snakes,
}

/** What each limb of somebody with this doll consists of. A stranger looks like one of those who are known. */
export function creatureOf(doll: string, name: string): Limbs | undefined {
  const all = creatures[doll] ?? {}
  const names = Object.keys(all)
  return all[name] ?? all[names[seedOf(name) % names.length] ?? '']
}
