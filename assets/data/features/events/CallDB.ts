/*
 * Passes on the pools of the new hero event.
 */
import { newHeroPools } from './newHero.ts'

export const rows = [...newHeroPools]
