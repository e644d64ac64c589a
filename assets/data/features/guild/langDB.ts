/*
 * Joins the guild's texts into one table by id; if two sources had the same id, the later spread
 * would win.
 */
import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'
import { battleTexts } from './battleTexts.ts'
import { hallTexts } from './hallTexts.ts'
import { marketTexts } from './marketTexts.ts'

export const rows = {
  ...battleTexts,
  ...hallTexts,
  ...marketTexts,
} satisfies Rows<LangRow>
