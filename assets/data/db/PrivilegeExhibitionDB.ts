import type { OpenRow, Rows } from '#model/db.ts'

/** What the privileges are advertised with. */
export type PrivilegeExhibitionRow = OpenRow

export const rows: Rows<PrivilegeExhibitionRow> = {}
