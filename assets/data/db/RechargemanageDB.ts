import type { OpenRow, Rows } from '#model/db.ts'

/** Which top-ups are on offer. */
export interface RechargemanageRow extends OpenRow {
  id: number
  type: number
}

export const rows: Rows<RechargemanageRow> = {}
