/*
 * Offers the drop rows of the new-hero event as one table.
 */
import { newHeroDrops } from './newHero.ts'

export const rows = [...newHeroDrops]
