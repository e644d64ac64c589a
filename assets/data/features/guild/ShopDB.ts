/*
 * Offers the goods that the guild's shop sells for alchemy.
 */
import { alchemyGoods } from './alchemy.ts'

export const rows = [...alchemyGoods]
