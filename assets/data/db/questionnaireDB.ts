import type { Rows } from '#model/db.ts'

/** A survey. */
export interface QuestionnaireRow {
  id: number
  activityId: number
  questionID: number
  address: string
}

export const rows: Rows<QuestionnaireRow> = {}
