/*
 * Joins the monster waves of Guixu, the race towers and Kunlun.
 */
import { guixuWaves } from './guixu.ts'
import { kunlunWaves } from './kunlun.ts'
import { raceWaves } from './races.ts'

export const rows = [...guixuWaves, ...raceWaves, ...kunlunWaves]
