/*
 * Three cases for ITEMTIPSHOW. Two hand over a plain item id, while the long one opens the tip
 * itself after adding a row to the table.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const LONG = 99_005
const story = '山海之间有异兽，其状如牛，苍身而无角，一足，出入水则必风雨，其光如日月，其声如雷，其名曰夔。'

export default [
  { name: 'short', event: 'ITEMTIPSHOW', payload: 3 },
  { name: 'a pack', event: 'ITEMTIPSHOW', payload: 7015 },
  {
    name: 'long',
    open() {
      // a row of its own: later cases show the real one
      const { itemsDB } = DBMgr.data
      // Picks the row with key 5. Without it no copy is made, yet the tip is still dispatched with
      // the id 99005.
      const { 5: order } = itemsDB
      if (order) itemsDB[LONG] = { ...order, id: LONG, name: '九天玄女亲赐的上古求仙令牌', desc: story.repeat(8) }
      UIMgr.dispatch(UIEnums.ITEMTIP, 'ITEMTIPSHOW', LONG)
    },
  },
] satisfies Sample[]
