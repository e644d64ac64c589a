/*
 * Defines the hunt as an activity together with its shop goods and its packs. `HUNT_ID` binds
 * goods and packs to the activity, while `HUNT` from board.ts links the activity to its layers and
 * odds. `SHOVEL` is shared with the tasks and the item row. Its number also turns up as the id of
 * the first ware and of the first task, but those belong to other tables.
 */
import type { ActivityShopRow } from '#db/activityShopDB.ts'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'
import { activity, activityGoods } from '../../activities.ts'
import { DAILY, ONCE } from '../../goods.ts'
import * as Get from '../../mainLine/loot.ts'
import { pack } from '../../products.ts'
import { HUNT } from './board.ts'

const { HUANGJING, JINJUE, GOLD, CHOUKA, JINGPO } = ItemEnums
const [HERO_INVITATION, FRAGMENT_CHEST, TREASURE_CHEST, HOURGLASS] = [7024, 7030, 7040, 7023]

const HUNT_ID = 15_001
const HALL_GROUP = 2
/** `type` of goods that are sold from a layer of the board on. */
const FROM_LAYER = 3

/** What a call costs. */
export const SHOVEL = 56_500

export const huntActivity = activity(HUNT_ID, '遗迹探宝', {
  days: 7,
  parameter1: HALL_GROUP,
  activityType: HUNT,
  unlockId: Feature.ACTIVITY_HALL,
})

type Ware = readonly [commodity: Pair, price: Pair | undefined, columns?: Partial<ActivityShopRow>]

/**
 * The first ware has no price and is limited to one a day; further shovels cost 20 HUANGJING each.
 * For the two wares marked `FROM_LAYER`, `limitLevel` holds the layer, 3 and 6.
 */
const wares: Ware[] = [
  [[SHOVEL, 1], undefined, { limitType: DAILY, limitQuantity: 1 }],
  [[SHOVEL, 1], [HUANGJING, 20], { limitType: DAILY, limitQuantity: 3 }],
  [[JINGPO, 20], [HUANGJING, 30], { limitType: DAILY, limitQuantity: 5 }],
  [[HOURGLASS, 1], [HUANGJING, 40], { limitType: DAILY, limitQuantity: 3 }],
  [
    [FRAGMENT_CHEST, 1],
    [HUANGJING, 60],
  ],
  [[CHOUKA, 1], [HUANGJING, 150], { limitType: ONCE, limitQuantity: 10, discount: 8 }],
  [[TREASURE_CHEST, 1], [JINJUE, 6], { limitType: ONCE, limitQuantity: 5 }],
  [[CHOUKA, 5], [JINJUE, 15], { limitType: ONCE, limitQuantity: 4, type: FROM_LAYER, limitLevel: 3 }],
  [[HERO_INVITATION, 1], [JINJUE, 30], { limitType: ONCE, limitQuantity: 2, type: FROM_LAYER, limitLevel: 6 }],
]

/**
 * Ids follow the position in `wares`, from 56500 to 56508, so a ware put in the middle renumbers
 * those after it.
 */
export const huntGoods = wares.map(([commodity, price, columns], index) =>
  activityGoods(56_500 + index, HUNT_ID, commodity, price, columns),
)

/**
 * Spread first into each pack, so a column written after it in a pack would win.
 */
const sold = { type: 2, getActivityId: HUNT_ID }

/**
 * Packs differ in how they are paid for: the second names 120 GOLD in `nonPay`, the last two set
 * `yuan`, and the first sets neither.
 */
export const huntPacks = [
  pack(56_501, '每日小铲', [[SHOVEL, 1], Get.coins(5000)], { ...sold, icon: 'img_yijiwabao_libao1', quotaType: 1 }),
  pack(56_502, '探宝行囊', [[SHOVEL, 3], Get.coins(20_000)], {
    ...sold,
    icon: 'img_yijiwabao_libao2',
    nonPay: [[GOLD, 120]],
    quotaType: 1,
    number: 3,
  }),
  pack(56_503, '寻古礼包', [[SHOVEL, 10], Get.jade(60)], {
    ...sold,
    icon: 'img_yijiwabao_libao3',
    yuan: 6,
    quotaType: 1,
    number: 2,
  }),
  pack(56_504, '掘地礼包', [[SHOVEL, 45], Get.jade(300), [HUANGJING, 100]], {
    ...sold,
    icon: 'img_yijiwabao_libao4',
    yuan: 30,
    number: 3,
  }),
]
