import type { OpenRow, Rows } from '#model/db.ts'

/** A blessing of the expedition. */
export interface ExpeditionStrengthenRow extends OpenRow {
  /** The passive skill that it grants. */
  skillId: number
}

export const rows: Rows<ExpeditionStrengthenRow> = {}
