/*
 * Passes on the waves of the trial as rows.
 */
import { trialWaves } from './trial.ts'

export const rows = [...trialWaves]
