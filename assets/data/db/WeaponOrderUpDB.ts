/*
 * Lists the orders 0 to 5 of an artifact, each with its level cap, its attributes and the price of
 * the next order.
 */
import type { Attr, Links, Pair, Rows } from '#model/db.ts'

/** An order of an artifact: row = the hero's `weaponOrderUpID` + order. */
export interface WeaponOrderUpRow {
  id: number
  /** Highest artifact level at this order. */
  weaponLvLimit: number
  orderUpItem: Pair[]
  orderUpAttribute: Attr[]
}

export const links: Links<WeaponOrderUpRow> = { orderUpItem: 'pairs' }

/**
 * Each order raises the cap by 5, and the last one reaches 30, the top level in `WeaponLvUpDB`;
 * raise both together. Row 105 has no price because no order follows it.
 */
export const rows: Rows<WeaponOrderUpRow> = {
  100: { id: 100, weaponLvLimit: 5, orderUpItem: [[78, '20'], [3, '5000']], orderUpAttribute: [['atk', '0'], ['hp', '0']] },
  101: { id: 101, weaponLvLimit: 10, orderUpItem: [[78, '40'], [3, '10000']], orderUpAttribute: [['atk', '30'], ['hp', '300']] },
  102: { id: 102, weaponLvLimit: 15, orderUpItem: [[78, '60'], [3, '15000']], orderUpAttribute: [['atk', '60'], ['hp', '600']] },
  103: { id: 103, weaponLvLimit: 20, orderUpItem: [[78, '80'], [3, '20000']], orderUpAttribute: [['atk', '90'], ['hp', '900']] },
  104: { id: 104, weaponLvLimit: 25, orderUpItem: [[78, '100'], [3, '30000']], orderUpAttribute: [['atk', '130'], ['hp', '1300']] },
  105: { id: 105, weaponLvLimit: 30, orderUpItem: [], orderUpAttribute: [['atk', '180'], ['hp', '1800']] },
}
