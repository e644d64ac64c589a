import type { OpenRow, Rows } from '#model/db.ts'

/** A pass. */
export type BattleOrderTemplateGatherRow = OpenRow

export const rows: Rows<BattleOrderTemplateGatherRow> = {}
