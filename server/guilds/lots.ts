import { ItemEnums } from '#enums/ItemEnums.ts'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import { bidPrice, LotStatus, type OwnTrade } from '#modules/auction/rules.ts'
import { grant, isBot, type Player, seeded, sendMail } from '#server/kit.ts'
import { int } from '#utils/num.ts'

// One lot of an auction: bids, refunds and its end.

declare module '#server/types.ts' {
  interface Notes {
    /** What became of the player's bids, by the lot's id. */
    trades: Record<number, OwnTrade>
    followedLots: number[]
  }
}

export interface Lot {
  id: number
  /** Row of `AuctionDB`. */
  source: number
  item: [item: number, count: number]
  priceInit: number
  priceTotal: number
  startTime: number
  endTime: number
  status: number
  /** Everybody who has bid, and how many bids there were. */
  bidders: number[]
  bids: number
  /** Who has bid the most or bought it, and the gold that he has paid. */
  leader: number
  paid: number
  soldAt: number
}

/** So many bids raise the price from the first to that of buying outright. */
export const BIDS_TO_THE_TOP = 10
const MAX_TRADES = 60
/** Made-up players look at each lot in such intervals, and bid at some of these looks. */
const BOT_INTERVAL_MS = 2 * MINUTE_MS
const BOT_BID_CHANCE = 0.12
/** None of them pays more than this share of the price for buying outright. */
const BOT_LIMITS = { least: 0.4, range: 0.5 }

export function newLot(
  id: number,
  source: number,
  [item, count]: Pair,
  prices: Pick<Lot, 'priceInit' | 'priceTotal'>,
  times: Pick<Lot, 'startTime' | 'endTime'>,
): Lot {
  return {
    ...{ id, source, item: [int(item), int(count)], priceInit: prices.priceInit, priceTotal: prices.priceTotal },
    ...{ ...times, status: LotStatus.OPEN, bidders: [], bids: 0, leader: 0, paid: 0, soldAt: 0 },
  }
}

/** What the next bid costs: shown as it is, and charged rounded up. */
export const nextPrice = ({ bids, priceInit, priceTotal }: Readonly<Lot>): number =>
  bidPrice({ auctionNum: bids, priceInit, priceTotal, priceParam: BIDS_TO_THE_TOP })

export const isOpen = (lot: Readonly<Lot>, now: number): boolean =>
  lot.status === LotStatus.OPEN && now >= lot.startTime && now < lot.endTime

/** Enters a bid that is paid for. A bid at the price for buying outright ends the auction of the lot. */
export function placeBid(player: Player, lot: Lot, bidder: number, now: number): void {
  const price = nextPrice(lot)
  replaceLeader(player, lot, bidder, Math.ceil(price), now)
  lot.bids++
  if (price >= lot.priceTotal) sell(player, lot, LotStatus.BID_TO_THE_TOP, now)
}

export function buyOut(player: Player, lot: Lot, buyer: number, now: number): void {
  replaceLeader(player, lot, buyer, lot.priceTotal, now)
  sell(player, lot, LotStatus.BOUGHT, now)
}

/** The former leader gets back all that he has paid, once: from here on he is none. */
function replaceLeader(player: Player, lot: Lot, leader: number, paid: number, now: number): void {
  const former = realPlayer(player, lot.leader)
  if (former && lot.leader === leader) grant(former, [[ItemEnums.GOLD, lot.paid]])
  else if (former) {
    const text = `你竞拍的“${nameOf(lot)}”被他人超越，出价的仙玉已全数退回。`
    sendMail(former, { title: '竞拍退款', text, reward: [[ItemEnums.GOLD, lot.paid]] })
    noteTrade(former, lot, lot.paid, LotStatus.UNSOLD, now)
  }
  Object.assign(lot, { leader, paid })
  if (!lot.bidders.includes(leader)) lot.bidders.push(leader)
  const next = realPlayer(player, leader)
  if (next) noteTrade(next, lot, paid, LotStatus.OPEN, now)
}

/** The item goes to the leader; without one nobody wanted it. */
export function sell(player: Player, lot: Lot, status: number, now: number): void {
  lot.status = lot.leader ? status : LotStatus.UNSOLD
  lot.soldAt = now
  const buyer = realPlayer(player, lot.leader)
  if (!buyer) return
  noteTrade(buyer, lot, lot.paid, status, now)
  const text = `你以${lot.paid}仙玉拍得“${nameOf(lot)}”，请查收。`
  sendMail(buyer, { title: '竞拍成功', text, reward: [lot.item] })
}

/** What made-up players have bid between two moments. The same lot always meets the same bidders. */
export function bidForBots(player: Player, lot: Lot, bots: readonly number[], from: number, until: number): void {
  const first = Math.ceil(Math.max(from - lot.startTime, 1) / BOT_INTERVAL_MS)
  for (let look = first; lot.startTime + look * BOT_INTERVAL_MS < Math.min(until, lot.endTime); look++) {
    if (lot.status !== LotStatus.OPEN) return
    const random = seeded(lot.id * 1000 + look)
    const bot = bots[Math.floor(random() * bots.length)]
    const limit = lot.priceTotal * (BOT_LIMITS.least + BOT_LIMITS.range * random())
    if (bot && bot !== lot.leader && random() < BOT_BID_CHANCE && nextPrice(lot) <= limit) {
      placeBid(player, lot, bot, lot.startTime + look * BOT_INTERVAL_MS)
    }
  }
}

const realPlayer = ({ turn }: Player, uId: number): Player | undefined =>
  uId && !isBot(uId) ? turn.player(uId) : undefined

function noteTrade({ notes }: Player, lot: Lot, price: number, status: number, auctionTime: number): void {
  const { [lot.id]: _, ...others } = notes.trades
  const kept = Object.entries(others).slice(1 - MAX_TRADES)
  const trade = { reward: { [lot.item[0]]: lot.item[1] }, auctionTime, price, status }
  notes.trades = { ...Object.fromEntries(kept), [lot.id]: trade }
}

const nameOf = ({ item: [item] }: Lot): string => DBMgr.row('itemsDB', item)?.name ?? ''
