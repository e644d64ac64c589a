import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A step of a pass. */
export type BattleOrderTemplateRow = OpenRow

export const rows: Rows<BattleOrderTemplateRow> = {}
