import type { Costume, Doll } from './doll.ts'
import type { Role, Weapon } from './role.ts'

const weapons: readonly Weapon[] = ['sword', 'spear', 'staff', 'fan', 'blade', 'hammer', 'brush', 'orb', 'bow', 'axe']
const blades = new Set<string>(['sword', 'blade', 'axe', 'hammer', 'spear', 'nothing'])

export function weaponOf(role: Role, seed: number): Weapon | 'nothing' {
  return role.holds ?? weapons[(seed >>> 5) % weapons.length]!
}

/** The shapes of all limbs of a figure. Each has a drawing of its own, but for its shadow and the light of its strikes. */
export function limbsOf({ name, limbs }: Doll, role: Role, seed: number): Costume['limbs'] {
  const swing = name === 'person' && !blades.has(weaponOf(role, seed)) ? 'burst' : 'swing'
  const shared: Costume['limbs'] = { shadow: 'shadow', swing, aura: role.shines ? 'own' : '' }
  return Object.fromEntries(Object.keys(limbs).map(limb => [limb, shared[limb] ?? 'own']))
}
