/*
 * Hands on the waves that dungeons.ts builds for its stages.
 */
import { dungeonWaves } from './dungeons.ts'

export const rows = dungeonWaves
