/*
 * Lists what can be bought with gold and with the two currencies of the pvp modes. A line gives
 * the id, the item with its count, the price, the period of the limit and the limit itself.
 */
import type { ShopRow } from '#db/ShopDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DAILY, goods, MONTHLY, WEEKLY } from '../../goods.ts'

const {
  GOLD,
  CHOUKA,
  UPDAN,
  EXPDAN,
  ARENAMONEY,
  ZHANSHU,
  YUZHU,
  QUNXIANLING,
  JINGPO,
  SHENCUI,
  SOULSPAR,
  SHENQI_DEW,
  SHENQI_CORE,
} = ItemEnums
/**
 * Names are matched to ids by position, so keep both sides in step. `competition.ts` has its own
 * copy of the fragment chest's id.
 */
const [FRAGMENT_CHEST, TREASURE_CHEST, HERO_INVITATION, EPIC_SOUL_BAG] = [7030, 7040, 7024, 7262]

/**
 * Ids from 201 are priced in ARENAMONEY and those from 601 in YUZHU. The two tickets override
 * `shopId` with 0, and their ids are also used in `ItemsGetWayDB.ts`.
 */
export const rows: ShopRow[] = [
  // Bought from the tickets' sources
  goods(54001, [ZHANSHU, 1], [GOLD, 50], DAILY, 10, { shopId: 0 }),
  goods(54002, [QUNXIANLING, 1], [GOLD, 80], DAILY, 5, { shopId: 0 }),

  goods(201, [FRAGMENT_CHEST, 1], [ARENAMONEY, 60], DAILY, 10),
  goods(202, [UPDAN, 10], [ARENAMONEY, 40], DAILY, 5),
  goods(203, [EXPDAN, 3000], [ARENAMONEY, 30], DAILY, 5),
  goods(204, [CHOUKA, 1], [ARENAMONEY, 300], WEEKLY, 5),
  goods(205, [SHENQI_DEW, 50], [ARENAMONEY, 50], DAILY, 5),
  goods(206, [JINGPO, 100], [ARENAMONEY, 200], WEEKLY, 5),
  goods(207, [TREASURE_CHEST, 1], [ARENAMONEY, 240], WEEKLY, 10),
  goods(208, [HERO_INVITATION, 1], [ARENAMONEY, 6000], MONTHLY, 1),

  goods(601, [SHENQI_CORE, 2], [YUZHU, 60], DAILY, 5),
  goods(602, [SOULSPAR, 300], [YUZHU, 40], DAILY, 5),
  goods(603, [EPIC_SOUL_BAG, 1], [YUZHU, 100], DAILY, 3),
  goods(604, [SHENCUI, 100], [YUZHU, 200], WEEKLY, 6),
  goods(605, [ItemEnums.QIYUANLINGFU, 1], [YUZHU, 360], WEEKLY, 3),
  goods(606, [TREASURE_CHEST, 5], [YUZHU, 900], WEEKLY, 2),
  goods(607, [HERO_INVITATION, 1], [YUZHU, 5000], MONTHLY, 1),
]
