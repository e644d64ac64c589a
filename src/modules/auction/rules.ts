import { GameEnum } from '#enums/GameEnum.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'

// What the auction's windows and the server share.

/** `status` of a lot. Those above `OPEN` have found a buyer. */
export const LotStatus = { UNSOLD: -1, OPEN: 0, WON: 1, BOUGHT: 2, BID_TO_THE_TOP: 3 } as const
export const AuctionType = { GUILD: 1, WORLD: 2 } as const

/** One lot. */
export interface AuctionListing {
  id: number
  /** Row of `AuctionDB`. */
  auctionId: number
  /** The item and its count. */
  reward: ById<number>
  /** How many bids there were. */
  auctionNum: number
  priceInit: number
  /** For which it can be bought outright. */
  priceTotal: number
  /** So many bids raise the price from the one to the other. */
  priceParam: number
  /** Of the bidding, in milliseconds. */
  startTime: number
  endTime: number
  status: number
  /** Who bid the most, or bought it. */
  auctionUId?: Num
  /** Whether the player has bid, and whether he follows it. */
  auction: boolean
  attention: boolean
  auctionType?: number

  // Added by the client
  /** The list that shows it. */
  from?: 'guild' | 'world' | 'mine'
  /** Its source. */
  name?: string
  itenTb?: Row<'itemsDB'>
}

export type Listings = ById<AuctionListing> | null

export interface Dividends {
  /** By row of `AuctionDB`; the fifth value is the player's share. */
  auctionDividendMap?: ById<{ dividend: number[] }> | null
  /** 0 can be claimed, 1 is claimed. */
  stateMap?: ById<number> | null
}

interface RecordBase {
  reward: ById<number>
  auctionTime: number
  status: number
}

export interface OwnTrade extends RecordBase {
  price: number
}

export interface GuildTrade extends RecordBase {
  auctionPrice: number
  auctionId: number
  auctionUName: string
  auctionUId: number
}

interface OfLot {
  id: number
}
type Bid = OfLot & { actionPrice: number }

declare module '#types' {
  interface Messages {
    14601: { ask: object; answer: { auctionGuildMap?: Listings } }
    14611: { ask: object; answer: { auctionWorldMap?: Listings } }
    /** Bids for a lot of the guild's auction, and of the world's. */
    14602: { ask: Bid; answer: object }
    14612: { ask: Bid; answer: object }
    /** Buys a lot outright. */
    14603: { ask: OfLot; answer: object }
    14613: { ask: OfLot; answer: object }
    /** Follows a lot, and stops it. */
    14607: { ask: OfLot & { auctionType: number }; answer: object }
    14608: { ask: OfLot; answer: object }
    14606: { ask: object; answer: { attentionMap?: Listings } }
    /** What the player has bid for, and what the guild has sold. */
    14604: { ask: object; answer: { recordMap?: ById<OwnTrade> | null } }
    14605: { ask: object; answer: { garMap?: ById<GuildTrade> | null } }
    14620: { ask: object; answer: Dividends }
    14621: { ask: { auctionId: number }; answer: { rewardMap: ById<number> } }
  }
}

type Priced = Pick<AuctionListing, 'auctionNum' | 'priceInit' | 'priceTotal' | 'priceParam'>

/** What the next bid costs, a fraction included: it is charged rounded up. */
export function bidPrice({ auctionNum, priceInit, priceTotal, priceParam }: Priced): number {
  return Math.min(priceTotal, (auctionNum * (priceTotal - priceInit)) / priceParam + priceInit)
}

const { NotStarted, InProgress, Ended } = GameEnum.AuctionStatusEnum

export function stateAt(now: number, { startTime, endTime }: Pick<AuctionListing, 'startTime' | 'endTime'>): number {
  if (now < startTime) return NotStarted
  return now < endTime ? InProgress : Ended
}

export const itemOf = ({ reward }: Pick<AuctionListing, 'reward'>): [item: number, count: number] => {
  const [item = 0, count = 0] = Object.entries(reward)[0] ?? []
  return [Number(item), count]
}
