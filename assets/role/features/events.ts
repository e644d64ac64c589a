/*
 * Describes the three opponents of the event trial, two persons with weapons and a beast that
 * fights from afar.
 */
import type { Role } from '#art/role.ts'
import { beast, person, ranged } from '../monsterKit.ts'

export const figures: Record<string, Role> = {
  // The trial of the new-hero event
  jiulijiang: person(2, ['#8a4a2a', '#f0b45a', '#2b1a14', '#c98a4a'], 'axe'),
  chimeiwang: ranged(beast(2, ['#5a3f78', '#b8f07a', '#2a1d3c', '#d8c4f0'])),
  kuafubu: person(2.1, ['#a8502a', '#f2d38a', '#5b2a14', '#dba274'], 'hammer'),
}
