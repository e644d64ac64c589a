import type { Links } from '#model/db.ts'
import { byId } from '../byId.ts'
import { questionnaires } from '../features/welfare/community.ts'

/** A survey that is answered in the browser. */
export interface QuestionnaireRow {
  /** 1 or 2: its picture. */
  id: number
  activityId: number
  questionID: number
  address: string
}

export const links: Links<QuestionnaireRow> = { activityId: 'activityDB' }

export const rows = byId(questionnaires)
