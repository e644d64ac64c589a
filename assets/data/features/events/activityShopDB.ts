import { newHeroGoods } from './newHero.ts'

export const rows = [...newHeroGoods]
