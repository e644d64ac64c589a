import type { Links, Rows } from '#model/db.ts'
import { FOOD } from '../creatures.ts'

/** A level that all creatures share. */
export interface CreaturlvupRow {
  id: number
  /** What feeds it: each one is a point of experience. */
  item: number
  /** Experience from this level to the next. */
  upgradeConsume: number
}

export const links: Links<CreaturlvupRow> = { item: 'itemsDB' }

const TOP_LEVEL = 30

export const rows: Rows<CreaturlvupRow> = Object.fromEntries(
  Array.from({ length: TOP_LEVEL }, (_, index) => [index + 1, { id: index + 1, item: FOOD, upgradeConsume: 10 + 5 * index }]),
)
