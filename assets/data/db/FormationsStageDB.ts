import type { Attr, Rows } from '#model/db.ts'

/** A stage of a formation. The next one has the next id. */
export interface FormationsStageRow {
  id: number
  type: number
  /** 0 while the formation is not activated. */
  stage: number
  name: string
  /** What it gives to all heroes. */
  attribute: Attr[]
  /** Stars that each of its heroes needs for the next stage. */
  hero_star: number
}

export const rows: Rows<FormationsStageRow> = {}
