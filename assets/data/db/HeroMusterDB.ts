import type { OpenRow, Rows } from '#model/db.ts'

/** Tasks of the hero collection. */
export type HeroMusterRow = OpenRow

export const rows: Rows<HeroMusterRow> = {}
