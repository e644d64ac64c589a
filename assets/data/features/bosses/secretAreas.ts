import type { SecretareaRow } from '#db/SecretareaDB.ts'
import { Feature } from '#enums/Feature.ts'

// The secret areas, which the client's pictures are made from too: their stages would weigh on its start.

export const areas = [
  {
    name: '青冥秘境',
    unlockId: Feature.CHAOS_SECRET_AREA,
    level: 26,
    desc: '清气上浮之处，山海初分时的精怪仍守在这里。',
  },
  { name: '幽都秘境', unlockId: 32, level: 38, desc: '浊气下沉之处，日月照不到，只有磷火指路。' },
  { name: '归藏秘境', unlockId: 33, level: 50, desc: '清浊未分之处，天地重新合拢成一枚鸡子。' },
]

export const areaRows: SecretareaRow[] = areas.map(({ name, unlockId, desc }, index) => ({
  ID: index + 1,
  lock: 1,
  unlockId,
  desc,
  bg: `hdmk_mijing${index + 1}`,
  nameImg: `hdmk_mingzi_${name.slice(0, 2)}`,
}))
