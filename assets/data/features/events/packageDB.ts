import { newHeroPacks } from './newHero.ts'

export const rows = [...newHeroPacks]
