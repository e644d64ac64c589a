import { newHeroActivities } from './newHero.ts'

export const rows = [...newHeroActivities]
