import type { Rows } from '#model/db.ts'
import { offsetRow, ofHeroes } from '../heroes/rows.ts'
import type { Attribute } from './AttritubeDB.ts'

/** How a hero's attributes compare with the average, in ten-thousandths. */
export interface RoleOffsetRow extends Partial<Record<Attribute, number>> {
  id: number
}

export const rows: Rows<RoleOffsetRow> = ofHeroes(offsetRow)
