import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** An emblem. */
export type GuildIconRow = OpenRow

export const rows: Rows<GuildIconRow> = {}
