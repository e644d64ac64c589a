import type { Attr, Links, Pair, Rows } from '#model/db.ts'
import { attributeBonus, SPRING_WATER } from '../creatures.ts'

/** A breakthrough of the shared creature level; the id is the level. */
export interface CreaturOrderupRow {
  id: number
  orderUpItem: Pair[]
  orderUpAttribute: Attr[]
}

export const links: Links<CreaturOrderupRow> = { orderUpItem: 'pairs' }

export const rows: Rows<CreaturOrderupRow> = Object.fromEntries(
  [5, 10, 15, 20, 25, 30].map(id => [id, { id, orderUpItem: [[SPRING_WATER, id]], orderUpAttribute: attributeBonus(id) }]),
)
