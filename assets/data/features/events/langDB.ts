/*
 * Copies the store rotation's texts into one table keyed by text id, with the type check keeping
 * the literal keys.
 */
import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'
import { storeTexts } from './store.ts'

export const rows = { ...storeTexts } satisfies Rows<LangRow>
