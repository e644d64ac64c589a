/*
 * Lists three clear symbols under their ids, each with a name, a sentence on its effect and a
 * picture whose suffix repeats the id.
 */
import type { Rows } from '#model/db.ts'

/** What the clear symbols mean. */
export interface EliminateLabelDescriptionRow {
  id: number
  name: string
  describe: string
  picture: string
}

export const rows: Rows<EliminateLabelDescriptionRow> = {
  1: { id: 1, name: '任意', describe: '消除任意数量的技能卡，都会触发这名英雄的被动。', picture: 'symbol_1' },
  2: { id: 2, name: '三消', describe: '一次消除三张相连的技能卡，威力最大。', picture: 'symbol_2' },
  3: { id: 3, name: '追击', describe: '紧跟在同伴的三消之后出手，可触发追击。', picture: 'symbol_3' },
}
