import type { OpenRow, Rows } from '#model/db.ts'

/** A step of the lasting top-up rewards. */
export type AccumulateRechargeRow = OpenRow

export const rows: Rows<AccumulateRechargeRow> = {}
