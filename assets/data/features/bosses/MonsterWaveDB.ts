import { labyrinthWaves } from './labyrinth.ts'
import { worldBossWaves } from './worldBoss.ts'

export const rows = [...labyrinthWaves, ...worldBossWaves]
