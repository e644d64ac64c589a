import type { AuctionRow } from '#db/AuctionDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'

const { CHOUKA, GONGHUIBI, SHENQI_CORE } = ItemEnums
/** Ten minutes to look, then the rest of four hours: both auctions end before the next duel begins. */
const times = { timeShow: 600, timeAuction: 4 * 3600 - 600 }

/** Sources of what the guild sells, and the one row of the world's auction. */
export const auctionRows: AuctionRow[] = [
  { id: 101, type: 1, typeTitle: '仙盟对决', rewardExpect: '50|300', rewardPicture: 'img_pmh_duijue', ...times },
  { id: 102, type: 1, typeTitle: '盟库珍藏', rewardExpect: '20|120', rewardPicture: 'img_pmh_mengku', ...times },
  { id: 201, type: 2, typeTitle: '世界拍卖', rewardExpect: '0|0', rewardPicture: '', ...times },
]

export interface Ware {
  item: Pair
  /** Gold of the first bid, and of buying it outright. */
  priceInit: number
  priceTotal: number
}

const ware = (item: Pair, priceInit: number, priceTotal = 3 * priceInit): Ware => ({ item, priceInit, priceTotal })

/** What a guild's treasury brings each day, whatever the duel has brought. */
export const treasury: Ware[] = [
  ware([GONGHUIBI, 200], 40),
  ware([CHOUKA, 1], 50),
  ware([55605, 10], 40),
  ware([55607, 10], 40),
]

const [FRAGMENT_CHEST, TREASURE_CHEST, HERO_INVITATION] = [7030, 7040, 7024]

/** What the world's auction sells each day; at least one for every kind that it lists. */
export const worldWares: Ware[] = [
  ware([31001, 20], 120),
  ware([15001, 1], 600),
  ware([33001, 20], 200),
  ware([27021, 5], 50),
  ware([27022, 5], 50),
  ware([27031, 3], 100),
  ware([TREASURE_CHEST, 3], 100),
  ware([FRAGMENT_CHEST, 5], 200),
  ware([HERO_INVITATION, 1], 800, 2400),
  ware([SHENQI_CORE, 20], 150),
]
