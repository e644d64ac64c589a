import { table } from '#assets/data/table.ts'
import { creatures } from '#assets/role/creatures.ts'
import { heroes } from '#assets/role/heroes.ts'
import { monsters } from '#assets/role/monsters.ts'
import { people } from '#assets/role/people.ts'
import type { Role } from './role.ts'

/** Everybody whose stand-in is described, by the name of the skeleton. */
export const cast: Readonly<Record<string, Role>> = table('assets/role', heroes, monsters, creatures, people)
