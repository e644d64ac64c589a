/*
 * Gathers items into one table from three kinds of source: rows derived from heroes, treasures,
 * active treasures, vessel pieces, souls and cores; rows written out here; and rows that the
 * feature folders keep themselves. `table` merges them once, when the module loads, and other
 * tables then name an item by its id. `type` decides how the rest of a row is read, above all
 * `param`: a drop id for one item, weights for another. A chest with a drop therefore leads from
 * its row to `dropDB`, and the drop found there leads back to item ids.
 */
import type { Links, Pair, Rows } from '#model/db.ts'
import { activeTreasureItems, activeTreasures, fragmentOf } from '../activeTreasures.ts'
import { coreItems } from '../creatures.ts'
import { heroes } from '../heroes/index.ts'
import { fragmentItem, itemRows, ofHeroes } from '../heroes/rows.ts'
import { soulItems } from '../souls.ts'
import { type RowList, table } from '../table.ts'
import { treasureItemRows } from '../treasures/rows.ts'
import { vesselPieceItem, vesselPieces } from '../vesselPieces.ts'

/** Everything that can be owned by count or as a card. */
export interface ItemsRow {
  /**
   * All the lists merged below share one range of numbers, so a new id has to be free among the
   * generated rows and the features' rows too. Pairs and drops hold it as their first number: `[3,
   * 5000]` in drop 701 is 5000 of item 3. In the rows written out here, equipment and ornaments
   * build it from the number in `param`: 11104 is 11000 + 104, and 12301 is 12000 + 301. Whoever
   * changes an id has to change the drops, rewards and chest choices that quote it as a bare
   * number.
   */
  id: number
  /**
   * The text itself, not a language id like `describe` in `activityCallDB`. Other rows may quote a
   * name in their descriptions: 7017 speaks of 寻宝图, which is item 32, and 166 and 167 each name
   * the next item, 167 and 168. These copies don't follow a renaming, so search the descriptions
   * for the old name as well.
   */
  name: string
  /**
   * Repeats by hand figures that are set elsewhere, so text and data have to change together. 7001
   * promises 5000 copper, and drop 701 holds `[3, 5000]`; 7261 promises three souls, and drop 2601
   * has `droptype` 2, which gives 2 + 1 = 3 entries. 7017 asks for five pieces, the 5 in its
   * `param` `[5, 32]`. 7023 speaks of two hours, and its `param` has 7200, that is 2 × 3600
   * seconds. Pills name 8, 16 or 24 points of attack, or ten times as much life, but their `param`
   * is empty: a new text alone doesn't change the bonus.
   */
  desc: string
  /**
   * The rows written out here use `Item_` and the id, except for equipment, which has `Equip_`,
   * its place and its quality: 11304 has `param` 304 and the icon `Equip_3_4`, for place 3 and
   * quality 4. The places in use are 1 to 4, 7 and 8. The last digit of such an id therefore has
   * to agree with `quality`. Ornaments keep to `Item_`, and with them it is the hundreds digit
   * that agrees: 12401 is of quality 4.
   */
  icon: string
  /**
   * 1 money, 2 material, 3 hero fragment, 6 vessel piece, 7 chest, 8 equipment, 9 hero card, 10 treasure card, 11 treasure fragment,
   * 12 ornament, 13 universal treasure fragment, 14 artifact, 15 chest to choose from, 17 pieces, 20 egg, 21 herb,
   * 23 idle time, 24 heroes to choose from, 26 soul, 27 pill, 30 and 31 fragment and card of an active treasure.
   */
  type: number
  /** The kind as the player reads it. */
  type2text: string
  /** 1 white to 6 red. */
  quality: number
  /** Page of the bag: 1 items, 6 equipment, 8 artifacts, 9 creatures, 10 pills, 11 souls; 0 for none. */
  bagType: number
  /** What stands behind the item: first the hero, treasure, equipment or drop id. Of an egg, the weight of each quality. */
  param: number[]
  /** Choices of a chest. */
  param2?: Pair[]
  /** Elements of a herb. */
  param3?: Pair[]
  /**
   * Required, like `quickUse` and `ItemGetWay`, so the compiler asks for it in each row written
   * out below; only the fields with a question mark may be left out.
   */
  effectPlay: string
  /** From this count on the client offers to use it; 0 never. */
  quickUse: number
  /** When it may be used: 1 level, 2 checkpoint, 3 stronghold, 4 feature. */
  condition?: number
  /**
   * The value that belongs to `condition`, which decides whether it is a level, a checkpoint, a
   * stronghold or a feature. 7002 has condition 2 and the value 102: checkpoint 2 of chapter 1,
   * numbered 100 × chapter + place as in `activityClearanceDB`. 5100 and 7020 have condition 4 and
   * 70, so both eggs wait for the same feature, while 7023 waits for feature 16. The number says
   * nothing without its condition, so set both or neither.
   */
  parameter?: number
  /**
   * Says in words what `condition` and `parameter` ask for; in `own` the three come together or
   * not at all. It is written by hand and doesn't follow the numbers: 7002 has 通关1-2后可打开 for
   * checkpoint 102, so another checkpoint needs another text. The two eggs carry the same sentence
   * for feature 70, and a new wording has to go into both.
   */
  clew?: string
  /** Rows of `ItemsGetWayDB`. */
  ItemGetWay: number[]
  /**
   * Not among the fields in `links`, so its number isn't declared there as the id of a row. In
   * `own` it is set for 231 and 232, which share 50, for 237 with 56005, and for the six pills
   * from 27011 to 27032, which share 120. The other rows leave it out instead of holding a 0, so
   * whoever reads it has to reckon with undefined.
   */
  jump?: number
  /** What may be offered for money beside its sources, by `OfferKind`; the first one that is on sale. */
  goodieBagType?: number[]
}

/**
 * Each number in `ItemGetWay` has to be the id of a row in `ItemsGetWayDB`: add a source there
 * before an item lists it, and take it out of the items before it goes. For item 3 these are 1,
 * 57001, 13, 7 and 33. An empty list refers to nothing, as with item 1. `param` couldn't be tied
 * to one table in this way, since its numbers change their meaning with `type`: a drop for 7001, a
 * piece of equipment for 11102, weights for 5100.
 */
export const links: Links<ItemsRow> = { ItemGetWay: 'ItemsGetWayDB' }

/**
 * Each key has to be the same number as the `id` in its row. The order of writing doesn't matter,
 * since JavaScript walks whole-number keys in rising order: 7 and 101 stand after 213 but come
 * before it. An egg's `param` starts at quality 1, so `[0, 0, 0, 60, 35, 5]` of 7020 gives purple
 * 60, orange 35 and red 5 out of 100, and nothing lower. Chests of type 15 leave `param` empty and
 * list their choices in `param2`; those of 7030 and 7040 are built from the heroes and active
 * treasures, so a new one joins by itself.
 */
const own: Rows<ItemsRow> = {
  1: {
    id: 1, name: '经验', type: 1, quality: 2, bagType: 0, icon: 'Item_1', type2text: '货币', desc: '积累经验，提升等级。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [],
  },
  2: {
    id: 2, name: '修为', type: 1, quality: 2, bagType: 0, icon: 'Item_2', type2text: '货币', desc: '英雄升级所需。', param: [], effectPlay: '', quickUse: 0,
    ItemGetWay: [],
  },
  3: {
    id: 3, name: '铜钱', type: 1, quality: 2, bagType: 0, icon: 'Item_3', type2text: '货币', desc: '四海通用的钱币。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [1, 57001, 13, 7, 33],
  },
  4: {
    id: 4, name: '仙玉', type: 1, quality: 5, bagType: 0, icon: 'Item_4', type2text: '货币', desc: '温润生光的美玉，能换许多稀罕之物。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 2, 7, 10], goodieBagType: [3, 2],
  },
  5: {
    id: 5, name: '求仙令', type: 2, quality: 5, bagType: 1, icon: 'Item_5', type2text: '材料', desc: '持令入仙阁，可请一位英雄相助。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [16, 2, 7, 12, 4], goodieBagType: [1, 2],
  },
  6: {
    id: 6, name: '万族令', type: 2, quality: 5, bagType: 1, icon: 'Item_6', type2text: '材料', desc: '持令入仙阁，可请指定种族的英雄相助。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [],
  },
  10: {
    id: 10, name: '线索', type: 1, quality: 3, bagType: 0, icon: 'Item_10', type2text: '货币', desc: '派遣英雄打探来的消息，攒够了可以领奖。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 13, 21],
  },
  11: {
    id: 11, name: '派遣符', type: 2, quality: 3, bagType: 1, icon: 'Item_11', type2text: '材料', desc: '可立即刷新派遣任务。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [7, 12, 36],
  },
  12: {
    id: 12, name: '斗法币', type: 1, quality: 3, bagType: 0, icon: 'Item_12', type2text: '货币', desc: '斗法台上赢来的筹码。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [8],
  },
  13: {
    id: 13, name: '战书', type: 2, quality: 3, bagType: 1, icon: 'Item_13', type2text: '材料', desc: '递上战书，可多斗法一场。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [54001],
  },
  16: {
    id: 16, name: '天火余烬', type: 2, quality: 2, bagType: 1, icon: 'Item_16', type2text: '材料', desc: '天火落地后的余烬，尚有微温。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [40, 21, 12],
  },
  17: {
    id: 17, name: '天火火种', type: 2, quality: 3, bagType: 1, icon: 'Item_17', type2text: '材料', desc: '封在玉匣里的火种，遇风即燃。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [41, 12],
  },
  18: {
    id: 18, name: '天火灵焰', type: 2, quality: 4, bagType: 1, icon: 'Item_18', type2text: '材料', desc: '火中似有灵性，会绕着古宝打转。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [42],
  },
  19: {
    id: 19, name: '天火真焰', type: 2, quality: 5, bagType: 1, icon: 'Item_19', type2text: '材料', desc: '九天之上的火种，古宝经它淬炼，脱胎换骨。',
    param: [], effectPlay: '', quickUse: 0, ItemGetWay: [43],
  },
  20: {
    id: 20, name: '玉精', type: 2, quality: 4, bagType: 1, icon: 'Item_20', type2text: '材料', desc: '美玉吐纳千年所凝，炼化古宝所需。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [40, 21, 12, 44], goodieBagType: [2],
  },
  21: {
    id: 21, name: '仙露', type: 1, quality: 3, bagType: 0, icon: 'Item_21', type2text: '货币', desc: '探访蓬莱仙境所需的体力。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [52701],
  },
  27: {
    id: 27, name: '成就点', type: 1, quality: 4, bagType: 0, icon: 'Item_27', type2text: '成就', desc: '达成成就所得。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [],
  },
  28: {
    id: 28, name: '玉币', type: 1, quality: 3, bagType: 0, icon: 'Item_28', type2text: '货币', desc: '蓬莱仙人所用的玉钱，可在坊市换取奇珍。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [52701],
  },
  29: {
    id: 29, name: '活跃度', type: 1, quality: 3, bagType: 0, icon: 'Item_29', type2text: '日常', desc: '完成日常任务所得。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [],
  },
  30: {
    id: 30, name: '桃花', type: 2, quality: 3, bagType: 1, icon: 'Item_30', type2text: '材料', desc: '好友相赠的桃花，一日一枝，可在坊市换取精魄。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [25],
  },
  31: {
    id: 31, name: '仙盟币', type: 1, quality: 3, bagType: 0, icon: 'Item_31', type2text: '货币', desc: '为仙盟出力所得。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [55002, 55301],
  },
  32: {
    id: 32, name: '寻宝图', type: 2, quality: 4, bagType: 1, icon: 'Item_32', type2text: '材料', desc: '图上标着古宝沉睡的地方。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 21, 12], goodieBagType: [2],
  },
  37: {
    id: 37, name: '冥石', type: 1, quality: 3, bagType: 0, icon: 'Item_37', type2text: '货币', desc: '归墟深处的黑石。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [5, 52001],
  },
  38: {
    id: 38, name: '归墟令', type: 2, quality: 4, bagType: 1, icon: 'Item_38', type2text: '材料', desc: '持令方可入归墟，每小时恢复一枚。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [52002],
  },
  39: {
    id: 39, name: '秘卷残页', type: 1, quality: 3, bagType: 0, icon: 'Item_39', type2text: '货币', desc: '研习天赋与仙盟技艺所需。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 55002, 55601],
  },
  74: {
    id: 74, name: '玉竹', type: 2, quality: 3, bagType: 1, icon: 'Item_74', type2text: '材料', desc: '节节生光的竹枝，群仙斗法的彩头。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [54003],
  },
  75: {
    id: 75, name: '群仙令', type: 2, quality: 4, bagType: 1, icon: 'Item_75', type2text: '材料', desc: '参加群仙斗法的令牌。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [54002],
  },
  78: {
    id: 78, name: '精魄', type: 2, quality: 4, bagType: 1, icon: 'Item_78', type2text: '材料', desc: '妖兽留下的一缕精魄，可助英雄脱胎换骨。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [17, 53001, 57004, 21, 12], goodieBagType: [1, 2],
  },
  79: {
    id: 79, name: '神髓', type: 2, quality: 5, bagType: 1, icon: 'Item_79', type2text: '材料', desc: '淬炼佩饰的灵液。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [18, 53001, 21, 12],
  },
  121: {
    id: 121, name: '福缘', type: 1, quality: 4, bagType: 0, icon: 'Item_121', type2text: '货币', desc: '充值所积的福缘。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [10],
  },
  123: {
    id: 123, name: '荒晶', type: 2, quality: 3, bagType: 1, icon: 'Item_123', type2text: '材料', desc: '遗迹深处凝成的晶石，可在遗迹商店换取宝物。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [56502],
  },
  124: {
    id: 124, name: '金珏', type: 2, quality: 4, bagType: 1, icon: 'Item_124', type2text: '材料', desc: '双玉相合，可在遗迹商店换取珍宝。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [56502],
  },
  163: {
    id: 163, name: '魂晶', type: 2, quality: 4, bagType: 1, icon: 'Item_163', type2text: '材料', desc: '强化神魂所需。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [20027, 62, 12, 63], goodieBagType: [2],
  },
  164: {
    id: 164, name: '洗魂露', type: 2, quality: 4, bagType: 1, icon: 'Item_164', type2text: '材料', desc: '洗练神魂的副属性所需。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [20027, 12, 64],
  },
  165: {
    id: 165, name: '回魂灯', type: 2, quality: 5, bagType: 1, icon: 'Item_165', type2text: '材料', desc: '灯影里，神魂会回到初生的模样。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [20027, 65],
  },
  166: {
    id: 166, name: '史诗残魂', type: 2, quality: 4, bagType: 1, icon: 'Item_166', type2text: '材料', desc: '铸造史诗神魂所需，也可合成传说残魂。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [20027, 62, 12],
  },
  167: {
    id: 167, name: '传说残魂', type: 2, quality: 5, bagType: 1, icon: 'Item_167', type2text: '材料', desc: '铸造传说神魂所需，也可合成神话残魂。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [20027, 61, 62],
  },
  168: {
    id: 168, name: '神话残魂', type: 2, quality: 6, bagType: 1, icon: 'Item_168', type2text: '材料', desc: '铸造神话神魂所需。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [20027, 61, 62],
  },
  173: {
    id: 173, name: '神玉', type: 1, quality: 5, bagType: 0, icon: 'Item_173', type2text: '货币', desc: '闯荡混沌迷宫所需，会慢慢恢复。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [53002, 37],
  },
  212: {
    id: 212, name: '代金符', type: 1, quality: 5, bagType: 0, icon: 'Item_212', type2text: '货币', desc: '可抵充值金额，一符当一钱。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [],
  },
  213: {
    id: 213, name: '长生玉', type: 2, quality: 5, bagType: 1, icon: 'Item_213', type2text: '材料', desc: '昆仑山上通行的玉钱，仙人也拿它买酒。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [52400],
  },
  7: {
    id: 7, name: '图腾玉', type: 2, quality: 5, bagType: 1, icon: 'Item_7', type2text: '材料', desc: '能点亮英雄图腾上的主星。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [],
  },
  101: {
    id: 101, name: '星尘', type: 2, quality: 3, bagType: 1, icon: 'Item_101', type2text: '材料', desc: '能点亮英雄图腾上的星位。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [],
  },
  214: {
    id: 214, name: '天命石', type: 2, quality: 4, bagType: 1, icon: 'Item_214', type2text: '材料', desc: '刻着种族图腾的石头。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [52003, 1, 12],
  },
  215: {
    id: 215, name: '气运道果', type: 2, quality: 5, bagType: 1, icon: 'Item_215', type2text: '材料', desc: '图腾进阶时不可缺少。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [52003, 1, 12],
  },
  216: {
    id: 216, name: '月卡折扣券', type: 2, quality: 4, bagType: 1, icon: 'Item_216', type2text: '优惠券', desc: '购买月卡可享八折。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [58102],
  },
  221: {
    id: 221, name: '化道石', type: 2, quality: 5, bagType: 1, icon: 'Item_221', type2text: '材料', desc: '大道化成的奇石，可换稀罕之物。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [53003],
  },
  222: {
    id: 222, name: '祈愿灵符', type: 2, quality: 5, bagType: 1, icon: 'Item_222', type2text: '材料', desc: '写上心愿，投入天门。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [21, 122],
  },
  223: {
    id: 223, name: '道韵晶石', type: 2, quality: 5, bagType: 1, icon: 'Item_223', type2text: '材料', desc: '蕴着一丝道韵，可求神兵。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [21, 123],
  },
  225: {
    id: 225, name: '飞升币', type: 1, quality: 3, bagType: 0, icon: 'Item_225', type2text: '货币', desc: '奇珍阁盛会中的信物，可在阁中换购珍品。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [56200],
  },
  226: {
    id: 226, name: '英灵币', type: 1, quality: 3, bagType: 0, icon: 'Item_226', type2text: '货币', desc: '求仙盛会中所得，可在奇珍阁兑换奖励。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [56200],
  },
  227: {
    id: 227, name: '炼宝砂', type: 1, quality: 3, bagType: 0, icon: 'Item_227', type2text: '货币', desc: '寻宝盛会中所得，可在奇珍阁兑换奖励。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [56200],
  },
  228: {
    id: 228, name: '锻造币', type: 1, quality: 3, bagType: 0, icon: 'Item_228', type2text: '货币', desc: '铸剑炉前的信物。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [57005, 1, 12],
  },
  231: {
    id: 231, name: '神器灵液', type: 2, quality: 3, bagType: 1, icon: 'Item_231', type2text: '材料', desc: '温养神器的灵液，可提升全部神器的等级。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [53001, 1, 12], jump: 50,
  },
  232: {
    id: 232, name: '鸿蒙晶', type: 2, quality: 5, bagType: 1, icon: 'Item_232', type2text: '材料', desc: '天地初开时凝成的晶石，神器突破时不可缺少。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 21, 12], jump: 50,
  },
  237: {
    id: 237, name: '限时求仙令', type: 2, quality: 5, bagType: 1, icon: 'Item_237', type2text: '材料', desc: '新仙降世时，凭它登搜神台求仙。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [56001, 56002, 56003], jump: 56005,
  },
  239: {
    id: 239, name: '熔炼心得', type: 1, quality: 4, bagType: 0, icon: 'Item_239', type2text: '货币', desc: '合成饰品时积累，满额可领取橙色饰品。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [19],
  },
  5001: {
    id: 5001, name: '灵果', type: 2, quality: 3, bagType: 9, icon: 'Item_5001', type2text: '材料', desc: '灵兽最爱的果子，在祀兽台喂食可提升灵兽等级。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [70, 71, 73],
  },
  5003: {
    id: 5003, name: '灵泉', type: 2, quality: 4, bagType: 9, icon: 'Item_5003', type2text: '材料', desc: '灵兽突破时饮用。', param: [], effectPlay: '',
    quickUse: 0, ItemGetWay: [70, 71, 74],
  },
  5100: {
    id: 5100, name: '灵兽蛋', type: 20, quality: 3, bagType: 9, icon: 'Item_5100', type2text: '灵兽', desc: '可孵出一只白色至橙色品质的灵兽。',
    param: [15, 30, 30, 20, 5], effectPlay: '', quickUse: 0, ItemGetWay: [70, 12, 72], condition: 4, parameter: 70, clew: '灵兽仙山开启后可孵化',
  },
  7001: {
    id: 7001, name: '铜钱袋', type: 7, quality: 2, bagType: 1, icon: 'Item_7001', type2text: '礼包', desc: '打开可得五千铜钱。', param: [701],
    effectPlay: '', quickUse: 1, ItemGetWay: [21],
  },
  7002: {
    id: 7002, name: '新手行囊', type: 7, quality: 4, bagType: 1, icon: 'Item_7002', type2text: '礼包', desc: '初入四海的旅人都会收到一份。', param: [702],
    effectPlay: '', quickUse: 1, ItemGetWay: [], condition: 2, parameter: 102, clew: '通关1-2后可打开',
  },
  7015: {
    id: 7015, name: '兵刃匣', type: 15, quality: 4, bagType: 1, icon: 'Item_7015', type2text: '自选宝箱', desc: '匣中有剑、冠、袍、履，任选一件。', param: [],
    effectPlay: '', quickUse: 1, ItemGetWay: [21, 12], param2: [[11104, '1'], [11204, '1'], [11304, '1'], [11404, '1']],
  },
  7017: {
    id: 7017, name: '残破藏宝图', type: 17, quality: 3, bagType: 1, icon: 'Item_7017', type2text: '碎片', desc: '集齐五片，可拼成一张寻宝图。',
    param: [5, 32], effectPlay: '', quickUse: 0, ItemGetWay: [21, 12],
  },
  7040: {
    id: 7040, name: '神器碎片匣', type: 15, quality: 5, bagType: 1, icon: 'Item_7040', type2text: '自选宝箱', desc: '任选一件神器的十枚碎片。', param: [],
    effectPlay: '', quickUse: 1, ItemGetWay: [21, 12], param2: activeTreasures.map(treasure => [fragmentOf(treasure), '10']),
  },
  7020: {
    id: 7020, name: '祥云灵兽蛋', type: 20, quality: 5, bagType: 9, icon: 'Item_7020', type2text: '灵兽', desc: '蛋壳上有云纹，可孵出一只紫色至红色品质的灵兽。',
    param: [0, 0, 0, 60, 35, 5], effectPlay: '', quickUse: 0, ItemGetWay: [21, 12], goodieBagType: [1, 2], condition: 4, parameter: 70, clew: '灵兽仙山开启后可孵化',
  },
  7023: {
    id: 7023, name: '两小时沙漏', type: 23, quality: 4, bagType: 1, icon: 'Item_7023', type2text: '挂机道具', desc: '翻转沙漏，立得两小时挂机收益。',
    param: [0, 7200], effectPlay: '', quickUse: 1, ItemGetWay: [21, 12], goodieBagType: [1, 2], condition: 4, parameter: 16, clew: '挂机功能尚未开启',
  },
  7024: {
    id: 7024, name: '群英帖', type: 24, quality: 5, bagType: 1, icon: 'Item_7024', type2text: '自选英雄', desc: '帖上列着几位英雄，写下名字便会赴约。',
    param: [703], effectPlay: '', quickUse: 1, ItemGetWay: [21],
  },
  7030: {
    id: 7030, name: '英雄碎片匣', type: 15, quality: 5, bagType: 1, icon: 'Item_7030', type2text: '自选宝箱', param: [],
    desc: '任选一位英雄的碎片十片。英雄升星之后，等级才能继续提高。', effectPlay: '', quickUse: 0, ItemGetWay: [1, 21],
    param2: heroes.map(hero => [fragmentItem(hero), '10']),
  },
  7261: {
    id: 7261, name: '聚魂囊', type: 7, quality: 3, bagType: 1, icon: 'Item_7261', type2text: '礼包', desc: '打开可得三个普通至史诗品质的神魂。', param: [2601],
    effectPlay: '', quickUse: 1, ItemGetWay: [12],
  },
  7262: {
    id: 7262, name: '史诗聚魂囊', type: 7, quality: 4, bagType: 1, icon: 'Item_7262', type2text: '礼包', desc: '打开可得一个史诗或传说品质的神魂。', param: [2602],
    effectPlay: '', quickUse: 1, ItemGetWay: [53001, 12],
  },
  7263: {
    id: 7263, name: '传说聚魂囊', type: 7, quality: 5, bagType: 1, icon: 'Item_7263', type2text: '礼包', desc: '打开可得一个传说或神话品质的神魂。', param: [2603],
    effectPlay: '', quickUse: 1, ItemGetWay: [55601],
  },
  11102: {
    id: 11102, name: '青铜剑', type: 8, quality: 2, bagType: 6, icon: 'Equip_1_2', type2text: '装备·兵刃', desc: '寻常匠人所铸。', param: [102],
    effectPlay: '', quickUse: 0, ItemGetWay: [1],
  },
  11103: {
    id: 11103, name: '玄铁剑', type: 8, quality: 3, bagType: 6, icon: 'Equip_1_3', type2text: '装备·兵刃', desc: '选上等玄铁，百炼而成。', param: [103],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11104: {
    id: 11104, name: '昆吾剑', type: 8, quality: 4, bagType: 6, icon: 'Equip_1_4', type2text: '装备·兵刃', desc: '昆吾之石所炼，切玉如泥。', param: [104],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11105: {
    id: 11105, name: '玄天剑', type: 8, quality: 5, bagType: 6, icon: 'Equip_1_5', type2text: '装备·兵刃', desc: '传自玄天，夜里隐有星光。', param: [105],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11202: {
    id: 11202, name: '青铜冠', type: 8, quality: 2, bagType: 6, icon: 'Equip_2_2', type2text: '装备·冠冕', desc: '青铜铸成，略有些沉。', param: [202],
    effectPlay: '', quickUse: 0, ItemGetWay: [1],
  },
  11203: {
    id: 11203, name: '玄铁冠', type: 8, quality: 3, bagType: 6, icon: 'Equip_2_3', type2text: '装备·冠冕', desc: '玄铁为骨，可挡飞矢。', param: [203],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11204: {
    id: 11204, name: '昆吾冠', type: 8, quality: 4, bagType: 6, icon: 'Equip_2_4', type2text: '装备·冠冕', desc: '昆吾赤铜所铸，日光下如火。', param: [204],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11205: {
    id: 11205, name: '玄天冠', type: 8, quality: 5, bagType: 6, icon: 'Equip_2_5', type2text: '装备·冠冕', desc: '传自玄天，夜里隐有星光。', param: [205],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11302: {
    id: 11302, name: '粗麻袍', type: 8, quality: 2, bagType: 6, icon: 'Equip_3_2', type2text: '装备·衣袍', desc: '粗麻缝就，耐磨挡风。', param: [302],
    effectPlay: '', quickUse: 0, ItemGetWay: [1],
  },
  11303: {
    id: 11303, name: '织锦袍', type: 8, quality: 3, bagType: 6, icon: 'Equip_3_3', type2text: '装备·衣袍', desc: '锦缎所裁，针脚细密。', param: [303],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11304: {
    id: 11304, name: '昆吾袍', type: 8, quality: 4, bagType: 6, icon: 'Equip_3_4', type2text: '装备·衣袍', desc: '昆吾山火蚕丝所织，刀剑难伤。',
    param: [304], effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11305: {
    id: 11305, name: '玄天袍', type: 8, quality: 5, bagType: 6, icon: 'Equip_3_5', type2text: '装备·衣袍', desc: '传自玄天，夜里隐有星光。', param: [305],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11402: {
    id: 11402, name: '草编履', type: 8, quality: 2, bagType: 6, icon: 'Equip_4_2', type2text: '装备·靴履', desc: '蒲草编成，走山路不打滑。', param: [402],
    effectPlay: '', quickUse: 0, ItemGetWay: [1],
  },
  11403: {
    id: 11403, name: '牛皮履', type: 8, quality: 3, bagType: 6, icon: 'Equip_4_3', type2text: '装备·靴履', desc: '厚底牛皮，踏冰涉水都不怕。', param: [403],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11404: {
    id: 11404, name: '昆吾履', type: 8, quality: 4, bagType: 6, icon: 'Equip_4_4', type2text: '装备·靴履', desc: '昆吾赤铜为底，踏地有声。', param: [404],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11405: {
    id: 11405, name: '玄天履', type: 8, quality: 5, bagType: 6, icon: 'Equip_4_5', type2text: '装备·靴履', desc: '传自玄天，夜里隐有星光。', param: [405],
    effectPlay: '', quickUse: 0, ItemGetWay: [19],
  },
  11702: {
    id: 11702, name: '桃木符', type: 8, quality: 2, bagType: 6, icon: 'Equip_7_2', type2text: '装备·护符', desc: '门前桃枝削成，可避小邪。', param: [702],
    effectPlay: '', quickUse: 0, ItemGetWay: [1],
  },
  11703: {
    id: 11703, name: '朱砂符', type: 8, quality: 3, bagType: 6, icon: 'Equip_7_3', type2text: '装备·护符', desc: '朱砂画就，夜里微微发热。', param: [703],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11704: {
    id: 11704, name: '昆吾符', type: 8, quality: 4, bagType: 6, icon: 'Equip_7_4', type2text: '装备·护符', desc: '昆吾石上拓下的古篆，百邪不近。',
    param: [704], effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11705: {
    id: 11705, name: '玄天符', type: 8, quality: 5, bagType: 6, icon: 'Equip_7_5', type2text: '装备·护符', desc: '传自玄天，夜里隐有星光。', param: [705],
    effectPlay: '', quickUse: 0, ItemGetWay: [19],
  },
  11802: {
    id: 11802, name: '白玉佩', type: 8, quality: 2, bagType: 6, icon: 'Equip_8_2', type2text: '装备·玉佩', desc: '一块未雕的白玉，触手生温。', param: [802],
    effectPlay: '', quickUse: 0, ItemGetWay: [1],
  },
  11803: {
    id: 11803, name: '青玉佩', type: 8, quality: 3, bagType: 6, icon: 'Equip_8_3', type2text: '装备·玉佩', desc: '青玉雕成双鱼，随身平安。', param: [803],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11804: {
    id: 11804, name: '昆吾佩', type: 8, quality: 4, bagType: 6, icon: 'Equip_8_4', type2text: '装备·玉佩', desc: '昆吾剑裁出的玉佩，棱角如新。',
    param: [804], effectPlay: '', quickUse: 0, ItemGetWay: [1, 19],
  },
  11805: {
    id: 11805, name: '玄天佩', type: 8, quality: 5, bagType: 6, icon: 'Equip_8_5', type2text: '装备·玉佩', desc: '传自玄天，夜里隐有星光。', param: [805],
    effectPlay: '', quickUse: 0, ItemGetWay: [19],
  },
  12301: {
    id: 12301, name: '青玉玦', type: 12, quality: 3, bagType: 6, icon: 'Item_12301', type2text: '佩饰', desc: '环而有缺之玉，佩之可通灵。', param: [301],
    effectPlay: '', quickUse: 0, ItemGetWay: [21, 12],
  },
  12401: {
    id: 12401, name: '赤玉玦', type: 12, quality: 4, bagType: 6, icon: 'Item_12401', type2text: '佩饰', desc: '环而有缺之玉，佩之可通灵。', param: [401],
    effectPlay: '', quickUse: 0, ItemGetWay: [12],
  },
  12501: {
    id: 12501, name: '紫玉玦', type: 12, quality: 5, bagType: 6, icon: 'Item_12501', type2text: '佩饰', desc: '环而有缺之玉，佩之可通灵。', param: [501],
    effectPlay: '', quickUse: 0, ItemGetWay: [19],
  },
  20300: {
    id: 20300, name: '五色石', type: 2, quality: 5, bagType: 1, icon: 'Item_20300', type2text: '材料', desc: '补天所余，五色流转。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [],
  },
  20500: {
    id: 20500, name: '突破丹', type: 2, quality: 4, bagType: 1, icon: 'Item_20500', type2text: '材料', desc: '冲破境界瓶颈的丹药。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 57003, 21, 12, 32],
  },
  27011: {
    id: 27011, name: '凡品力丹', type: 27, quality: 3, bagType: 10, icon: 'Item_27011', type2text: '丹药', desc: '服下后攻击力提高8点。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [21], jump: 120,
  },
  27012: {
    id: 27012, name: '凡品体丹', type: 27, quality: 3, bagType: 10, icon: 'Item_27012', type2text: '丹药', desc: '服下后生命提高80点。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [21], jump: 120,
  },
  27021: {
    id: 27021, name: '灵品力丹', type: 27, quality: 4, bagType: 10, icon: 'Item_27021', type2text: '丹药', desc: '服下后攻击力提高16点。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [21], jump: 120,
  },
  27022: {
    id: 27022, name: '灵品体丹', type: 27, quality: 4, bagType: 10, icon: 'Item_27022', type2text: '丹药', desc: '服下后生命提高160点。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [21], jump: 120,
  },
  27031: {
    id: 27031, name: '仙品力丹', type: 27, quality: 5, bagType: 10, icon: 'Item_27031', type2text: '丹药', desc: '服下后攻击力提高24点。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [21], jump: 120,
  },
  27032: {
    id: 27032, name: '仙品体丹', type: 27, quality: 5, bagType: 10, icon: 'Item_27032', type2text: '丹药', desc: '服下后生命提高240点。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [21], jump: 120,
  },
  40001: {
    id: 40001, name: '经验丹', type: 2, quality: 3, bagType: 1, icon: 'Item_40001', type2text: '材料', desc: '英雄升级所需的丹药。', param: [],
    effectPlay: '', quickUse: 0, ItemGetWay: [1, 57002, 13, 21, 34],
  },
}

/**
 * Vite resolves this call when it transforms the module, so the pattern has to stay a literal
 * string. It finds an `itemsDB.ts` exactly one folder below `features`: a new feature joins
 * without a change here, but a file in a deeper folder isn't matched. `eager` loads the files
 * along with this module, so their rows are there for `table` without a promise to await, and
 * `import` takes just the export `rows` from each. The result maps paths to rows and is empty when
 * nothing matches. Its type argument isn't checked against the files, so each should type its own
 * `rows`.
 */
const ofFeatures = import.meta.glob<RowList<ItemsRow>>('../features/*/itemsDB.ts', { eager: true, import: 'rows' })

/**
 * Arrays and objects keyed by id both go in: `vesselPieces.map` gives an array, while `own` is an
 * object. `flatMap` lets one active treasure bring several rows, such as its fragment and its
 * card. Everything here runs while the module loads, so neither the functions that generate rows
 * nor the top level of a feature's `itemsDB.ts` may read this `rows`: it isn't set yet, and the
 * access would throw a ReferenceError. An `import type` of `ItemsRow` is no problem, as it is
 * erased. Both callbacks also receive the index as a second argument, which matters if one gets
 * another parameter.
 */
export const rows = table<ItemsRow>(
  'itemsDB',
  vesselPieces.map(vesselPieceItem),
  ofHeroes(itemRows),
  treasureItemRows,
  activeTreasures.flatMap(activeTreasureItems),
  soulItems,
  coreItems,
  own,
  ...Object.values(ofFeatures),
)
