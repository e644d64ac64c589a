import type { OpenRow, Rows } from '#model/db.ts'

/** An everyday present. */
export type ResourcesbenefitRow = OpenRow

export const rows: Rows<ResourcesbenefitRow> = {}
