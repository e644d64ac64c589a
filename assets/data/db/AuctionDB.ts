import { byId } from '../byId.ts'
import { auctionRows } from '../features/guild/auctions.ts'

/** Where lots of an auction come from. */
export interface AuctionRow {
  id: number
  /** 1 the guild's auction, 2 the world's. */
  type: number
  typeTitle: string
  /** The least and the most that a member can expect of the proceeds. */
  rewardExpect: string
  rewardPicture: string
  /** Seconds in which the lots are only shown, and in which they are sold. */
  timeShow: number
  timeAuction: number
}

export const rows = byId<AuctionRow>(auctionRows)
