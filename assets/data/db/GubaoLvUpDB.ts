import type { Links, Pair, Rows } from '#model/db.ts'

/** What a treasure pays to leave this level; the ids are the levels. */
export interface GubaoLvUpRow {
  id: number
  consumeItemsID: Pair[]
}

export const links: Links<GubaoLvUpRow> = { consumeItemsID: 'pairs' }

export const rows: Rows<GubaoLvUpRow> = {
  1: { id: 1, consumeItemsID: [[227, '10'], [3, '1000']] },
  2: { id: 2, consumeItemsID: [[227, '20'], [3, '2000']] },
  3: { id: 3, consumeItemsID: [[227, '30'], [3, '3000']] },
  4: { id: 4, consumeItemsID: [[227, '40'], [3, '4000']] },
  5: { id: 5, consumeItemsID: [[227, '50'], [3, '5000']] },
  6: { id: 6, consumeItemsID: [[227, '60'], [3, '6000']] },
  7: { id: 7, consumeItemsID: [[227, '70'], [3, '7000']] },
  8: { id: 8, consumeItemsID: [[227, '80'], [3, '8000']] },
  9: { id: 9, consumeItemsID: [[227, '90'], [3, '9000']] },
  10: { id: 10, consumeItemsID: [] },
}
