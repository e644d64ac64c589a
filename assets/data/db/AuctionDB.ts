import type { OpenRow, Rows } from '#model/db.ts'

/** A kind of lot at the auction. */
export interface AuctionRow extends OpenRow {
  id: number
  type: number
}

export const rows: Rows<AuctionRow> = {}
