import type { Rows } from '#model/db.ts'
import type { Num } from '#types'

/** A kind of lot at the auctions. */
export interface AuctionRow {
  id: number
  /** 1 the guild's auction, 2 the world's. */
  type: number
  typeTitle: string
  /** Expected dividend: two numbers, split at "|". */
  rewardExpect: string
  rewardPicture: string
  /** Seconds in which its lots are only shown, and in which they are sold. */
  timeShow: Num
  timeAuction: Num
}

/** Both auctions of a duel, one after the other, last until the next guilds are paired. */
export const rows: Rows<AuctionRow> = {
  101: {
    id: 101, type: 1, typeTitle: '仙盟对决', rewardExpect: '50|300', rewardPicture: 'img_paimai_duijue', timeShow: 600, timeAuction: 13_800,
  },
  201: { id: 201, type: 2, typeTitle: '世界拍卖', rewardExpect: '', rewardPicture: 'img_paimai_shijie', timeShow: 600, timeAuction: 13_800 },
}
