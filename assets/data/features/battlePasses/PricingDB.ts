/*
 * Passes on the prices of the battle passes as table rows.
 */
import { passPricings } from './templatePasses.ts'

export const rows = passPricings
