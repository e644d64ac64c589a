/*
 * Sets the dishes that a guild's banquet can serve, with their cost and what guests and host get,
 * and the gifts that a guest can bring. Cost and rewards rise together from dish to dish.
 */
import type { GuildBanquetRow } from '#db/GuildBanquetDB.ts'
import type { GuildGiftRow } from '#db/GuildGiftDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'

const { COIN, GOLD, GONGHUIBI, EXPDAN } = ItemEnums
const [LINGZHI_FIRE, LINGZHI_WATER] = [25001, 25002]

/**
 * The first dish has one empty pair in `masterReward`, not an empty list: whoever reads these rows
 * meets an entry without item or count.
 */
export const dishes: GuildBanquetRow[] = [
  {
    id: 1,
    name: '山野素宴',
    icon: 'banquet_suyan',
    quality: 3,
    consume: [[COIN, 40000]],
    guestReward: [
      [GONGHUIBI, 20],
      [EXPDAN, 400],
      [LINGZHI_FIRE, 2],
    ],
    masterReward: [[]],
  },
  {
    id: 2,
    name: '沧海鲜宴',
    icon: 'banquet_xianyan',
    quality: 4,
    consume: [[GOLD, 100]],
    guestReward: [
      [GONGHUIBI, 40],
      [EXPDAN, 1000],
      [LINGZHI_FIRE, 5],
    ],
    masterReward: [[GONGHUIBI, 20]],
  },
  {
    id: 3,
    name: '瑶池仙宴',
    icon: 'banquet_yaochi',
    quality: 5,
    consume: [[GOLD, 300]],
    guestReward: [
      [GONGHUIBI, 80],
      [EXPDAN, 2400],
      [LINGZHI_WATER, 5],
    ],
    masterReward: [[GONGHUIBI, 50]],
  },
]

export const gifts: GuildGiftRow[] = [
  { id: 1, name: '清茶一盏', describe: '得一份宴席收益', consume: [[COIN, 10000]], servings: 1 },
  { id: 2, name: '佳酿一坛', describe: '得双份宴席收益', consume: [[GOLD, 40]], servings: 2 },
]
