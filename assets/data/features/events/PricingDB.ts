/*
 * Passes on the pricings of the new hero event.
 */
import { newHeroPricings } from './newHero.ts'

export const rows = [...newHeroPricings]
