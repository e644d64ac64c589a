import type { Attr, Rows } from '#model/db.ts'
import { attributeRows } from '../treasures/rows.ts'

/** A treasure's attribute at a level: row = the treasure's entry + level. */
export interface GubaoAttritubeRow {
  id: number
  gradeAttribute: Attr[]
  /** Added by star, from the first on. */
  starAttribute: number[]
  gradeScore: number
  starScore: number[]
}

export const rows: Rows<GubaoAttritubeRow> = attributeRows
