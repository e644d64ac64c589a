import type { OpenRow, Rows } from '#model/db.ts'

/** Pictures that explain a feature. */
export type FunctionDeclarationRow = OpenRow

export const rows: Rows<FunctionDeclarationRow> = {}
