/*
 * Opens the recommended-team popup with the boss table's entry 10.
 */
import { rows } from '#db/ChaosLabyrinthBossInfoDB.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'three', event: 'CHAOSLABYRINTHRECOMMENDTEAM', payload: rows[10] }] satisfies Sample[]
