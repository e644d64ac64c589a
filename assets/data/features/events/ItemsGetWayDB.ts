import { newHeroWays } from './newHero.ts'

export const rows = [...newHeroWays]
