/*
 * Lists the packs on sale, daily ones first and weekly ones after. Packs start from a shared set
 * of defaults and add their price, limit and label; those with neither `yuan` nor `nonPay` are the
 * free ones.
 */
import { Feature } from '#enums/Feature.ts'
import * as Get from '../../mainLine/loot.ts'
import { pack } from '../../products.ts'

/**
 * Spread this first in a pack's options, since later fields win: 58005 replaces `unlockId` with
 * the treasures' feature that way. The weekly defaults differ only in `quotaType`.
 */
const daily = { type: 1, quotaType: 1, unlockId: Feature.GIFT_PACKS }
const weekly = { type: 1, quotaType: 2, unlockId: Feature.GIFT_PACKS }

/**
 * Pack 58004 names 58003 together with 2, the same as that pack's `number`, in `parameterDisplay`.
 * If the id or limit of 58003 changes, change it there too.
 */
export const rows = [
  pack(58001, '每日福袋', [Get.jade(10), Get.coins(5000)], daily),
  pack(58002, '精魄小包', [Get.essence(20), Get.coins(20000)], {
    ...daily,
    nonPay: [Get.jade(72)],
    number: 2,
    label: '六折',
  }),
  pack(58003, '求仙小礼', [Get.jade(60), Get.summons(2), Get.hourglasses(1)], {
    ...daily,
    yuan: 6,
    number: 2,
    label: '超值',
  }),
  pack(58004, '求仙厚礼', [Get.jade(300), Get.summons(6), Get.hourglasses(3)], {
    ...daily,
    yuan: 30,
    typeDisplay: [1],
    parameterDisplay: [[58003, 2]],
  }),
  pack(58005, '寻宝行囊', [Get.jade(180), Get.treasureMaps(4), Get.jadeEssence(10)], {
    ...daily,
    yuan: 18,
    unlockId: Feature.TREASURES,
  }),

  pack(58011, '每周福袋', [Get.jade(50), Get.dispatchCharms(2)], weekly),
  pack(58012, '修行礼包', [Get.hourglasses(3), Get.essence(40), Get.scrollPages(20)], {
    ...weekly,
    nonPay: [Get.jade(190)],
    label: '五折',
  }),
  pack(58013, '群仙礼包', [Get.jade(680), Get.summons(12), Get.fragmentChests(10), Get.coins(100000)], {
    ...weekly,
    yuan: 68,
    number: 3,
    label: '热卖',
  }),
  pack(58014, '灵兽礼包', [Get.jade(300), Get.fineEggs(1), Get.spiritFruit(50)], {
    ...weekly,
    yuan: 30,
    number: 2,
    unlockId: Feature.CREATURES,
  }),
  pack(58015, '神魂礼包', [Get.jade(1280), Get.soulCrystals(300), Get.coins(200000)], {
    ...weekly,
    yuan: 128,
    number: 2,
    unlockId: Feature.SOULS,
  }),
  pack(58016, '至尊礼包', [Get.jade(3280), Get.summons(50), Get.invitations(1), Get.essence(300)], {
    ...weekly,
    yuan: 328,
    label: '尊享',
    rechargeLimit: 198,
  }),
]
