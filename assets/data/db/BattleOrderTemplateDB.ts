import type { OpenRow, Rows } from '#model/db.ts'

/** A step of a pass. */
export type BattleOrderTemplateRow = OpenRow

export const rows: Rows<BattleOrderTemplateRow> = {}
