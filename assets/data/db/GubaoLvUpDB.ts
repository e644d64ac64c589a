import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { LEVELS } from '../treasures/rows.ts'

/** What a treasure pays to leave this level; the ids are the levels. */
export interface GubaoLvUpRow {
  id: number
  consumeItemsID: Pair[]
}

export const links: Links<GubaoLvUpRow> = { consumeItemsID: 'pairs' }

/** The grade of skyfire that each level takes, and how much of it. */
const skyfire: readonly Pair[] = [[16, 4], [16, 8], [16, 12], [17, 5], [17, 8], [17, 12], [18, 5], [18, 8], [19, 4], [19, 6]]

export const rows: Rows<GubaoLvUpRow> = byId(
  LEVELS.map(id => ({ id, consumeItemsID: skyfire[id] ? [skyfire[id], [ItemEnums.COIN, 1000 * (id + 1)]] : [] })),
)
