/*
 * Joins the packs of the new-hero event with those of the store rotation. Their ids start at 56001
 * and 56200 and do not meet.
 */
import { newHeroPacks } from './newHero.ts'
import { storePacks } from './store.ts'

export const rows = [...newHeroPacks, ...storePacks]
