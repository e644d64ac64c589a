/*
 * Puts the stronghold waves before the function waves in one table.
 */
import { functionWaves } from './functions.ts'
import { strongholdWaves } from './strongholds.ts'

export const rows = [...strongholdWaves, ...functionWaves]
