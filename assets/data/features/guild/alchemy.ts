/*
 * Builds the guild's alchemy from two lists, herbs and recipes. A recipe becomes a row for
 * refining, a book item that teaches it and an offer of that book in the guild's shop, tied
 * together by the id from `bookOf`. Herbs become items and daily offers. Both herbs and recipes
 * state the five elements in the same fixed order, which `elementPairs` turns into numbered pairs.
 */
import type { CompoundRow } from '#db/CompoundDB.ts'
import type { ItemsGetWayRow } from '#db/ItemsGetWayDB.ts'
import type { ItemsRow } from '#db/itemsDB.ts'
import type { ShopRow } from '#db/ShopDB.ts'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { DAILY, goods, ONCE } from '../../goods.ts'
import { place } from '../../itemWays.ts'

/** The guild's page of the shop: `shopId` and `type` of its goods, and its tab. */
const GUILD_SHOP = { shopId: 5, type: 2 }
const SHOP_TAB = 4
/**
 * Ids of the two ways, used by the items below. The first herbs have the same numbers, but as
 * items in another table.
 */
export const [FROM_GUILD_SHOP, FROM_ALCHEMY] = [55601, 55602]

export const alchemyWays: ItemsGetWayRow[] = [
  place(FROM_GUILD_SHOP, '坊市·仙盟', Feature.GUILD_SHOP, UIEnums.SHOP, SHOP_TAB),
  place(FROM_ALCHEMY, '仙盟炼丹', Feature.ALCHEMY, UIEnums.ALCHEMYSELECT),
]

/** Metal, wood, water, fire and earth. */
type Elements = readonly [metal: number, wood: number, water: number, fire: number, earth: number]

/**
 * Numbers the elements from 1 and writes the amounts as strings. Zeros are kept, so the result has
 * five pairs: [0, 1, 0, 3, 0] becomes 1 "0", 2 "1", 3 "0", 4 "3", 5 "0". The order of `Elements`
 * must not change, since the position is the element's number.
 */
const elementPairs = (amounts: Elements) => amounts.map((amount, index): [number, string] => [index + 1, `${amount}`])

/**
 * Spread first into item rows, so later fields can replace these, as the books do with `bagType`.
 * The `param` array is shared by the rows made from it, so it must not be changed in place.
 */
const usual = { bagType: 10, param: [], effectPlay: '', quickUse: 0 }

/**
 * Makes a herb's item row. The icon follows from the id, and the herb leads to the alchemy for use
 * and to the guild's shop for supply.
 */
function herb(id: number, name: string, quality: number, desc: string, elements: Elements): ItemsRow {
  const row = { id, name, quality, desc, icon: `Item_${id}`, type: ItemTypeEnums.HERB, type2text: '药材' }
  return { ...usual, ...row, jump: FROM_ALCHEMY, ItemGetWay: [FROM_GUILD_SHOP], param3: elementPairs(elements) }
}

const [ZHUGUO, XUELIAN] = [25001, 25002]
const [JINXIANCAO, QINGMUTENG, HANTANYE, HUANGTUSHEN] = [55601, 55602, 55603, 55604]
const [GENGJINLAN, JIANMUZHI, CHIYANHUA, XIRANGHUA] = [55605, 55606, 55607, 55608]

/**
 * The order decides the ids of the shop offers, 55630 plus the position. A new herb goes at the
 * end to keep the others' ids.
 */
const herbs = [
  herb(ZHUGUO, '朱果', 3, '性热，可入火行之药。', [0, 1, 0, 3, 0]),
  herb(JINXIANCAO, '金线草', 3, '叶脉如金线，折之有声。', [3, 0, 0, 0, 1]),
  herb(QINGMUTENG, '青木藤', 3, '断而复生，可入木行之药。', [0, 3, 1, 0, 0]),
  herb(HANTANYE, '寒潭叶', 3, '浮于寒潭，经冬不枯。', [1, 0, 3, 0, 0]),
  herb(HUANGTUSHEN, '黄土参', 3, '深埋黄土，温补之药。', [0, 0, 0, 1, 3]),
  herb(GENGJINLAN, '庚金兰', 4, '生于矿脉之上，花瓣锋利如刃。', [5, 0, 1, 0, 0]),
  herb(JIANMUZHI, '建木枝', 4, '天梯建木落下的一截枝条。', [0, 5, 0, 1, 0]),
  herb(XUELIAN, '雪莲', 4, '生于绝顶，性寒。', [1, 0, 5, 0, 0]),
  herb(CHIYANHUA, '赤焰花', 4, '开在火山口，入夜自明。', [0, 0, 0, 5, 1]),
  herb(XIRANGHUA, '息壤花', 4, '息壤所生，一夜成丛。', [0, 1, 0, 0, 5]),
]

/**
 * Source for the refining row, the book and its offer.
 */
interface Recipe {
  id: number
  pill: number
  /** Of the pill, and how many one success yields. */
  name: string
  /**
   * Changes the count in the result and not the material: the third recipe turns one set of herbs
   * into ten pills.
   */
  yields: number
  /**
   * Goes to the book item. The refining row does not carry it.
   */
  quality: number
  /**
   * Fixed herbs of one refining, as herb id and count.
   */
  material: [herb: number, count: number][]
  /**
   * Set above what the fixed herbs bring. The first recipe asks for 5 metal, 8 fire and 2 earth,
   * while two 朱果 and one 金线草 give 3, 6 and 1, with 2 wood besides.
   */
  needs: Elements
  /** In coins, for one refining. */
  price: number
  /** Of the book in the guild's shop, and the guild's level from which it is there. */
  book: { price: number; guildLevel: number }
}

const BREAKTHROUGH_PILL = 20500

/** The fixed herbs alone succeed about every second time; what the player adds makes it certain. */
const list: Recipe[] = [
  {
    id: 1,
    pill: 27011,
    name: '凡品力丹',
    yields: 2,
    quality: 3,
    material: [
      [ZHUGUO, 2],
      [JINXIANCAO, 1],
    ],
    needs: [5, 0, 0, 8, 2],
    price: 2000,
    book: { price: 60, guildLevel: 1 },
  },
  {
    id: 2,
    pill: 27012,
    name: '凡品体丹',
    yields: 2,
    quality: 3,
    material: [
      [QINGMUTENG, 2],
      [HUANGTUSHEN, 1],
    ],
    needs: [0, 8, 2, 0, 5],
    price: 2000,
    book: { price: 60, guildLevel: 1 },
  },
  {
    id: 3,
    pill: BREAKTHROUGH_PILL,
    name: '突破丹',
    yields: 10,
    quality: 4,
    material: [
      [HANTANYE, 2],
      [ZHUGUO, 1],
    ],
    needs: [4, 0, 8, 4, 0],
    price: 3000,
    book: { price: 120, guildLevel: 1 },
  },
  {
    id: 4,
    pill: 27021,
    name: '灵品力丹',
    yields: 1,
    quality: 4,
    material: [
      [ZHUGUO, 3],
      [JINXIANCAO, 2],
      [CHIYANHUA, 1],
    ],
    needs: [10, 0, 0, 18, 4],
    price: 8000,
    book: { price: 300, guildLevel: 2 },
  },
  {
    id: 5,
    pill: 27022,
    name: '灵品体丹',
    yields: 1,
    quality: 4,
    material: [
      [QINGMUTENG, 3],
      [HUANGTUSHEN, 2],
      [JIANMUZHI, 1],
    ],
    needs: [0, 18, 4, 0, 10],
    price: 8000,
    book: { price: 300, guildLevel: 2 },
  },
  {
    id: 6,
    pill: 27031,
    name: '仙品力丹',
    yields: 1,
    quality: 5,
    material: [
      [CHIYANHUA, 2],
      [GENGJINLAN, 2],
      [XUELIAN, 1],
    ],
    needs: [16, 0, 8, 16, 4],
    price: 20000,
    book: { price: 900, guildLevel: 3 },
  },
  {
    id: 7,
    pill: 27032,
    name: '仙品体丹',
    yields: 1,
    quality: 5,
    material: [
      [JIANMUZHI, 2],
      [XIRANGHUA, 2],
      [QINGMUTENG, 1],
    ],
    needs: [0, 20, 4, 0, 16],
    price: 20000,
    book: { price: 900, guildLevel: 3 },
  },
]

/**
 * Recipe 1 has book 55611 and recipe 7 has 55617. This id serves for the item, its icon and its
 * shop offer. Recipe ids must stay below 20, because 55630 begins the herbs' offers.
 */
const bookOf = ({ id }: Recipe): number => 55610 + id

/**
 * `parameter` holds the id of the book, which links the recipe to the item that teaches it. Pill
 * and yield make a single result pair.
 */
export const recipes: CompoundRow[] = list.map(recipe => ({
  id: recipe.id,
  name: recipe.name,
  itemsId: [[recipe.pill, recipe.yields]],
  material: recipe.material,
  element: elementPairs(recipe.needs),
  parameter: bookOf(recipe),
  consume: [[ItemEnums.COIN, recipe.price]],
}))

/**
 * Herbs come first, then one book for each recipe. A book's name and description are made from the
 * pill's name, so they follow when that is changed.
 */
export const alchemyItems: ItemsRow[] = [
  ...herbs,
  ...list.map(recipe => ({
    ...usual,
    bagType: 1,
    jump: FROM_ALCHEMY,
    id: bookOf(recipe),
    name: `${recipe.name}谱`,
    type: ItemTypeEnums.METERIALS,
    type2text: '丹方',
    quality: recipe.quality,
    icon: `Item_${bookOf(recipe)}`,
    desc: `在仙盟炼丹处研习，即可学会炼制${recipe.name}。`,
    ItemGetWay: [FROM_GUILD_SHOP],
  })),
]

/**
 * Price of a herb by its quality. The offers fall back to 0 for a quality without an entry, so a
 * herb of a new quality needs its price added here.
 */
const HERB_PRICES: Readonly<Record<number, number>> = { 3: 4, 4: 10 }

/** What the guild's shop sells for the alchemy. */
export const alchemyGoods: ShopRow[] = [
  ...list.map(recipe =>
    goods(bookOf(recipe), [bookOf(recipe), 1], [ItemEnums.GONGHUIBI, recipe.book.price], ONCE, 1, {
      ...GUILD_SHOP,
      limitLevel: recipe.book.guildLevel,
    }),
  ),
  ...herbs.map(({ id, quality }, index) =>
    goods(55630 + index, [id, 1], [ItemEnums.GONGHUIBI, HERB_PRICES[quality] ?? 0], DAILY, 20, {
      ...GUILD_SHOP,
      limitLevel: 1,
    }),
  ),
]
