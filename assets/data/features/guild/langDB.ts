import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'
import { hallTexts } from './hallTexts.ts'

export const rows = {
  ...hallTexts,
} satisfies Rows<LangRow>
