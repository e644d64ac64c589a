import type { OpenRow, Rows } from '#model/db.ts'

/** A part of a feature. */
export interface FunctionFeaturesRow extends OpenRow {
  id: number
  /** The whole and the part, as rows of `FunctionUnlockDB`. */
  primaryId: number
  functionId: number
}

export const rows: Rows<FunctionFeaturesRow> = {
  1: { id: 1, primaryId: 122, functionId: 123 },
  2: { id: 2, primaryId: 122, functionId: 20 },
}
