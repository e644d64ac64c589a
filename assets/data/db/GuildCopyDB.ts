import type { Rows, StageRow } from '#model/db.ts'

/** A guild boss. */
export interface GuildCopyRow extends StageRow {
  sceneSoundID: number
}

export const rows: Rows<GuildCopyRow> = {}
