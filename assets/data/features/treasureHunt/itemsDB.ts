/*
 * Describes the shovel as a bag item whose `ItemGetWay` and `jump` numbers refer to the rows in
 * this folder's ItemsGetWayDB.ts.
 */
import type { ItemsRow } from '#db/itemsDB.ts'
import { SHOVEL } from './offers.ts'

export const rows: ItemsRow[] = [
  {
    id: SHOVEL,
    name: '荒铲',
    type: 2,
    quality: 4,
    bagType: 1,
    icon: `Item_${SHOVEL}`,
    type2text: '材料',
    desc: '在遗迹探宝中挖开一块石板。',
    param: [],
    effectPlay: '',
    quickUse: 0,
    ItemGetWay: [56500, 56501],
    jump: 56502,
  },
]
