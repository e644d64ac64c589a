/*
 * Offers the item rows of the new-hero event as one table.
 */
import { newHeroItems } from './newHero.ts'

export const rows = [...newHeroItems]
