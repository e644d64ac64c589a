import type { OpenRow, Rows } from '#model/db.ts'

/** The privilege card. */
export type PrivilegeCardRow = OpenRow

export const rows: Rows<PrivilegeCardRow> = {}
