import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A pass. */
export type BattleOrderTemplateGatherRow = OpenRow

export const rows: Rows<BattleOrderTemplateGatherRow> = {}
