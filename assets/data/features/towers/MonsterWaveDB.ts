import { guixuWaves } from './guixu.ts'
import { raceWaves } from './races.ts'

export const rows = [...guixuWaves, ...raceWaves]
