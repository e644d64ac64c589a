import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'
import { battleTexts } from './battleTexts.ts'
import { hallTexts } from './hallTexts.ts'

export const rows = {
  ...battleTexts,
  ...hallTexts,
} satisfies Rows<LangRow>
