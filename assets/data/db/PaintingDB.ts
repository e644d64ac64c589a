import type { OpenRow, Rows } from '#model/db.ts'

/** A picture scroll, or a picture to restore. */
export interface PaintingRow extends OpenRow {
  id: number
  paintingID: number
  paintId: number
  paintType: number
  /** What reveals it; for a monster its `actorID`. */
  paintCondition: string | number
  /** Checkpoint that it needs. */
  conditions: number
}

export const rows: Rows<PaintingRow> = {}
