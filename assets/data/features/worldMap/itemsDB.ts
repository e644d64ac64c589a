import type { ItemsRow } from '#db/itemsDB.ts'

/** What a mission may bring back, shown until it is known who goes. It can't be owned. */
const preview = (id: number, name: string, desc: string, quality = 4): ItemsRow => ({
  id,
  name,
  desc,
  quality,
  type: 2,
  type2text: '奖励预览',
  bagType: 0,
  icon: `Item_${id}`,
  param: [],
  effectPlay: '',
  quickUse: 0,
  ItemGetWay: [],
})

export const rows = [
  preview(41, '英雄碎片', '派出哪位英雄，就带回哪位英雄的碎片。'),
  preview(42, '灵兽晶核', '派出的灵兽会带回同族的晶核。'),
  preview(43, '古宝碎片', '派出哪件古宝，就带回哪件古宝的碎片。'),
  preview(45, '神秘谢礼', '谢礼因派出的英雄而异。', 5),
]
