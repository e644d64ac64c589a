/*
 * Defines the secret area's key and the stamina box. The box's `param` names the drop row it
 * opens, which shares its id, so the two must change together.
 */
import type { ItemsRow } from '#db/itemsDB.ts'

export const rows: ItemsRow[] = [
  {
    id: 53001,
    name: '秘境钥',
    type: 2,
    quality: 4,
    bagType: 1,
    icon: 'Item_53001',
    type2text: '材料',
    desc: '免费次数用完后，凭它再入混沌秘境。',
    param: [],
    effectPlay: '',
    quickUse: 0,
    ItemGetWay: [53005],
    jump: 53001,
  },
  {
    id: 53002,
    name: '神玉匣',
    type: 7,
    quality: 4,
    bagType: 1,
    icon: 'Item_53002',
    type2text: '礼包',
    desc: '打开可得一枚神玉，不受恢复上限的限制。',
    param: [53002],
    effectPlay: '',
    quickUse: 0,
    ItemGetWay: [2, 20027],
  },
]
