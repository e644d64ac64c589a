import { labyrinthWaves } from './labyrinth.ts'

export const rows = [...labyrinthWaves]
