import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'

export const rows = {} satisfies Rows<LangRow>
