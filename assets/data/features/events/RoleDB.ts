/*
 * Passes on the portrait roles of the new hero event.
 */
import { portraitRoles } from './newHero.ts'

export const rows = [...portraitRoles]
