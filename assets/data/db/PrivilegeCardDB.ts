import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** The privilege card. */
export type PrivilegeCardRow = OpenRow

export const rows: Rows<PrivilegeCardRow> = {}
