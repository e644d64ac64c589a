import type { Attr, Links, Pair, Rows } from '#model/db.ts'

/** A breakthrough of the shared creature level; the id is the level. */
export interface CreaturOrderupRow {
  id: number
  orderUpItem: Pair[]
  orderUpAttribute: Attr[]
}

export const links: Links<CreaturOrderupRow> = { orderUpItem: 'pairs' }

export const rows: Rows<CreaturOrderupRow> = {
  5: {
    id: 5, orderUpItem: [[5003, '5']],
    orderUpAttribute: [['hp', '110'], ['atk', '9'], ['physicsDef', '3'], ['magicDef', '3'], ['physicsDefPen', '1'], ['magicDefPen', '1']],
  },
  10: {
    id: 10, orderUpItem: [[5003, '10']],
    orderUpAttribute: [['hp', '220'], ['atk', '18'], ['physicsDef', '6'], ['magicDef', '6'], ['physicsDefPen', '2'], ['magicDefPen', '2']],
  },
  15: {
    id: 15, orderUpItem: [[5003, '15']],
    orderUpAttribute: [['hp', '330'], ['atk', '27'], ['physicsDef', '9'], ['magicDef', '9'], ['physicsDefPen', '3'], ['magicDefPen', '3']],
  },
  20: {
    id: 20, orderUpItem: [[5003, '20']],
    orderUpAttribute: [['hp', '440'], ['atk', '36'], ['physicsDef', '12'], ['magicDef', '12'], ['physicsDefPen', '4'], ['magicDefPen', '4']],
  },
}
