/*
 * Joins the shop goods of the new-hero event, whose ids start at 56001, and of the store rotation,
 * whose ids start at 56200, so the two ranges stay apart.
 */
import { newHeroGoods } from './newHero.ts'
import { storeGoods } from './store.ts'

export const rows = [...newHeroGoods, ...storeGoods]
