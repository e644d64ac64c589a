/*
 * Lists the marks a monster can carry, each with a short label and its icon's name.
 */
import type { Rows } from '#model/db.ts'

/** A mark of a monster. */
export interface MonsterTagRow {
  id: number
  name: string
  tagIcon: string
}

export const rows: Rows<MonsterTagRow> = {
  1: { id: 1, name: '群攻', tagIcon: 'monsterTag_qun' },
  2: { id: 2, name: '控制', tagIcon: 'monsterTag_kong' },
  3: { id: 3, name: '召唤', tagIcon: 'monsterTag_zhao' },
}
