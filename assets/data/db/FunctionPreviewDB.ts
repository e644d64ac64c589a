import type { OpenRow, Rows } from '#model/db.ts'

/** A feature announced before it opens. */
export interface FunctionPreviewRow extends OpenRow {
  id: number
  functionID: number
  name: string
  /** 1: the main screen's button may announce it, with this frame of "ui/funPreview", this text and this effect, if any. */
  functionDisplay: number
  entrance: string
  entryConditions: string
  entranceDx: string
}

export const rows: Rows<FunctionPreviewRow> = {}
