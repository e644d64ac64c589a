import type { OpenRow, Rows } from '#model/db.ts'

/** A part of a feature. */
export type FunctionFeaturesRow = OpenRow

export const rows: Rows<FunctionFeaturesRow> = {}
