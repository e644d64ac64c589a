/*
 * Passes on the goods of the secret realm's shop.
 */
import { realmGoods } from './realm.ts'

export const rows = [...realmGoods]
