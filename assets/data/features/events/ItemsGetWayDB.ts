/*
 * Joins the ways of the new hero and the store.
 */
import { newHeroWays } from './newHero.ts'
import { storeWays } from './store.ts'

export const rows = [...newHeroWays, ...storeWays]
