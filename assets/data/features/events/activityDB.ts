/*
 * Joins the activities of the new hero and the store.
 */
import { newHeroActivities } from './newHero.ts'
import { storeActivities } from './store.ts'

export const rows = [...newHeroActivities, ...storeActivities]
