/*
 * Joins the waves of the four boss modes into one table.
 */
import { labyrinthWaves } from './labyrinth.ts'
import { realmWaves } from './realm.ts'
import { areaWaves } from './secretArea.ts'
import { worldBossWaves } from './worldBoss.ts'

export const rows = [...labyrinthWaves, ...realmWaves, ...worldBossWaves, ...areaWaves]
