/*
 * Describes the pass's experience as an item, with an empty list of ways to get it.
 */
import type { ItemsRow } from '#db/itemsDB.ts'
import { PASS_EXPERIENCE } from '#modules/heroWarOrderAct/kinds.ts'

export const rows: ItemsRow[] = [
  {
    id: PASS_EXPERIENCE,
    name: '战令经验',
    type: 2,
    quality: 4,
    bagType: 0,
    icon: `Item_${PASS_EXPERIENCE}`,
    type2text: '战令',
    desc: '提升本期英雄战令的等级。',
    param: [],
    effectPlay: '',
    quickUse: 0,
    ItemGetWay: [],
    jump: 0,
  },
]
