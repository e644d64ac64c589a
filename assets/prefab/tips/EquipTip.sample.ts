/*
 * Four cases for EQUIPTIP: a plain piece, one of a suit, a worn one and one with overlong words.
 * The last two are getters, since they change the user's data or the tables just before the
 * payload is handed over.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const story = '山海之间有异兽，其状如牛，苍身而无角，一足，出入水则必风雨，其光如日月，其声如雷，其名曰夔。'
/**
 * Serves both as the first entry of the hero's equipment and as the payload's data, so the two
 * agree.
 */
const worn = { heroId: 1004, type: 1, itemId: 11104 }

export default [
  {
    name: 'short',
    event: 'EQUIPTIP',
    payload: { id: 11102, type: 0 },
    reads: { 'tip/quality/score': '201', 'tip/attributes': '攻击：14' },
  },
  {
    name: 'of a suit',
    event: 'EQUIPTIP',
    payload: { id: 11105, type: 0 },
    reads: {
      'tip/attributes': '攻击：77',
      'tip/suit/count2': '生命加成：6%(橙色1星2件)',
      'tip/suit/count4': '防御加成：8%(橙色1星4件)',
      'tip/suit/count6': '伤害增强：8%(橙色1星6件)',
    },
  },
  {
    name: 'worn',
    event: 'EQUIPTIP',
    get payload() {
      const piece = (type: number, itemId: number) => ({ ...worn, type, itemId })
      // Replaces the whole entry of hero 1004, so exactly the types 1 to 4 are filled, whatever
      // was there before.
      UserModel.instance.heroEquipMap[1004] = { 1: worn, 2: piece(2, 11205), 3: piece(3, 11304), 4: piece(4, 11402) }
      return { id: 11104, data: worn, type: 2 }
    },
  },
  {
    name: 'long',
    event: 'EQUIPTIP',
    get payload() {
      const { EquipDB, itemsDB } = DBMgr.data
      Object.assign(itemsDB[11105] ?? {}, { desc: story.repeat(4) })
      // Four pairs such as ['atk', '123456'], long enough to strain the attribute lines.
      const baseAttribute = ['atk', 'critValuePer', 'damagePer_Racial1', 'physicsDefPen'].map(key => [key, '123456'])
      Object.assign(EquipDB[105] ?? {}, { name: '九天玄女亲赐的上古玄天长剑', baseAttribute })
      return { id: 11105, data: worn, type: 2 }
    },
  },
] satisfies Sample[]
