import type { OpenRow, Rows } from '#model/db.ts'

/** A level of the battle pass. */
export type ActivityWarOrderRow = OpenRow

export const rows: Rows<ActivityWarOrderRow> = {}
