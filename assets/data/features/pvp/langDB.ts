/*
 * Holds the message about filling all three teams.
 */
import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'

export const rows = {
  1717: { content: '三支队伍都需要上阵三名英雄' },
} satisfies Rows<LangRow>
