import { monsters as ofMainLine } from './mainLine/index.ts'
import type { Monster } from './mainLine/monster.ts'

const ofFeatures = import.meta.glob<readonly Monster[]>('./features/*/monsters.ts', { eager: true, import: 'monsters' })

/** Every monster of the game: those of the main line, and those that the modes bring along. */
export const allMonsters: readonly Monster[] = [...ofMainLine, ...Object.values(ofFeatures).flat()]
