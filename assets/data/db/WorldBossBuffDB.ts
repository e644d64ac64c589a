import type { OpenRow, Rows } from '#model/db.ts'

/** A bonus against the world boss. */
export interface WorldBossBuffRow extends OpenRow {
  id: number
  stage: number
  day: number
}

export const rows: Rows<WorldBossBuffRow> = {}
