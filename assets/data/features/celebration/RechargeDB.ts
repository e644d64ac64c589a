/*
 * Passes on the products behind the challenge's paid gifts.
 */
import { challengeProducts } from './challenge.ts'

export const rows = [...challengeProducts]
