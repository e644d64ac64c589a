import type { OpenRow, Rows } from '#model/db.ts'

/** A top-up reward of the new-hero event. */
export interface NewHeroActivityMoneyRow extends OpenRow {
  id: number
}

export const rows: Rows<NewHeroActivityMoneyRow> = {}
