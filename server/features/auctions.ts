/*
 * Answers the auction pages of guild and world: listings, bids, buyouts, followed lots, past
 * trades and the members' shares. Requests reach the lots through lotsOf, which calls liveAuctions
 * first, and bids and purchases also pass openLot, which insists that the lot is open. The lots
 * live in the world's auctions, shared by all players, while followed lots and trades are in each
 * player's notes. Shares are judged by canClaim, which the badge, the overview of shares and the
 * claim itself have in common.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { type AuctionListing, AuctionType, type GuildTrade, LotStatus } from '#modules/auction/rules.ts'
import { guildSources, isOver, isSettlingDue, liveAuctions, shareOf } from '#server/guilds/auctions.ts'
import { guildOf, ownGuild } from '#server/guilds/guilds.ts'
import { BIDS_TO_THE_TOP, buyOut, isOpen, type Lot, nextPrice, placeBid } from '#server/guilds/lots.ts'
import { defineFeature, ensure, grant, infoOf, type Player, pay, Ret, row, whole } from '#server/kit.ts'

const BADGE = 144
const MAX_FOLLOWED = 50

type Ask = { readonly id?: unknown; readonly actionPrice?: unknown }

/**
 * Takes the auction type first, so one function serves both the guild and the world message.
 */
const bidFor = (type: number) => (player: Player, ask: Ask) => {
  const lot = openLot(player, type, ask.id)
  ensure(lot.leader !== player.uId, '你的出价已经领先')
  const price = nextPrice(lot)
  // The client must name exactly the price that is due now, so a bid based on an outdated listing
  // is refused. A price of 10.5 has to be sent as 10.5 and costs 11 gold.
  ensure(ask.actionPrice === price, '价格已变动', Ret.PRICE_CHANGED)
  pay(player, [[ItemEnums.GOLD, Math.ceil(price)]])
  placeBid(player, lot, player.uId, player.now)
}

const buy = (type: number) => (player: Player, ask: Ask) => {
  const lot = openLot(player, type, ask.id)
  pay(player, [[ItemEnums.GOLD, lot.priceTotal]])
  buyOut(player, lot, player.uId, player.now)
}

/** The auctions after each day's duel. Whoever bids pays at once, and gets it back as soon as another bids more. */
export default defineFeature({
  world: { auctions: { duelEnd: 0, lastId: 0, livedUntil: 0, guilds: {}, world: [] } },
  notes: { trades: {}, followedLots: [] },
  messages: {
    14601: player => ({ auctionGuildMap: recordsOf(player, lotsOf(player, AuctionType.GUILD)) }),
    14611: player => ({ auctionWorldMap: recordsOf(player, lotsOf(player, AuctionType.WORLD)) }),
    14602: bidFor(AuctionType.GUILD),
    14612: bidFor(AuctionType.WORLD),
    14603: buy(AuctionType.GUILD),
    14613: buy(AuctionType.WORLD),

    14607(player, ask) {
      // Looking the lot up first means that only an existing lot can be followed.
      const { id } = lotNamed(lotsOf(player, whole(ask.auctionType)), ask.id)
      const { notes } = player
      // Following a lot again moves it to the end instead of listing it twice. The 51st lot pushes
      // out the one at the front.
      notes.followedLots = [...notes.followedLots.filter(one => one !== id), id].slice(-MAX_FOLLOWED)
    },

    14608({ notes }, ask) {
      // The lot isn't looked up here, so one that is no longer listed can still be unfollowed.
      const id = whole(ask.id)
      notes.followedLots = notes.followedLots.filter(one => one !== id)
    },

    14606(player) {
      const types = [AuctionType.GUILD, AuctionType.WORLD]
      const lots = types.flatMap(type =>
        lotsOf(player, type)
          .filter(({ id }) => player.notes.followedLots.includes(id))
          .map(lot => [lot.id, { ...recordOf(player, lot), auctionType: type }] as const),
      )
      return { attentionMap: Object.fromEntries(lots) }
    },

    14604: ({ notes }) => ({ recordMap: notes.trades }),

    14605(player) {
      // Every status but OPEN counts, so lots that ended without a buyer are listed too, with an
      // empty name.
      const sold = lotsOf(player, AuctionType.GUILD).filter(({ status }) => status !== LotStatus.OPEN)
      return { garMap: Object.fromEntries(sold.map(lot => [lot.id, tradeOf(player, lot)])) }
    },

    14620(player) {
      // The result is not used. The call comes first so that ownAuction reads the auctions after
      // liveAuctions has dealt with them.
      liveAuctions(player)
      const auction = ownAuction(player)
      if (!auction || !isOver(auction, player.now)) return { auctionDividendMap: {}, stateMap: {} }
      const shares = guildSources().map(({ id }) => {
        // Only lots that somebody leads bring income.
        const income = auction.lots.filter(({ source, leader }) => source === id && leader)
        const total = income.reduce((sum, { paid }) => sum + paid, 0)
        // The client gets a plain list, so the order matters: source, number of lots with a buyer,
        // gold paid, members, own share.
        return { id, dividend: [id, income.length, total, auction.members.length, shareOf(auction, id, player.uId)] }
      })
      // 0 marks a share that can be claimed now. 1 stands for all other cases, whether it was
      // claimed before or is worth nothing.
      const states = shares.map(({ id }) => [id, canClaim(player, id) ? 0 : 1])
      return {
        auctionDividendMap: Object.fromEntries(shares.map(({ id, dividend }) => [id, { dividend }])),
        stateMap: Object.fromEntries(states),
      }
    },

    14621(player, ask) {
      const { id } = row('AuctionDB', ask.auctionId)
      const auctions = liveAuctions(player)
      const auction = auctions.guilds[ownGuild(player).id]
      ensure(auction && canClaim(player, id), '没有可以领取的分红')
      // canClaim reads this list, so a second claim on the same source is refused. Each source has
      // its own list.
      auction.claimed[id] = [...(auction.claimed[id] ?? []), player.uId]
      return { rewardMap: grant(player, [[ItemEnums.GOLD, shareOf(auction, id, player.uId)]]).rewardMap }
    },
  },

  beforeRequest(player) {
    // Settling doesn't wait for somebody to open an auction page: any player's request sets it off
    // once it is due.
    if (isSettlingDue(player)) liveAuctions(player)
  },

  badges: player => ({ [BADGE]: guildSources().some(({ id }) => canClaim(player, id)) }),
})

/**
 * A player without a guild looks under id 0.
 */
const ownAuction = (player: Player) => player.world.auctions.guilds[guildOf(player, player.uId)?.id ?? 0]

/** A share can be claimed once, by who was a member when the lots were put up. */
function canClaim(player: Player, source: number): boolean {
  // Found by the player's present guild, so he must be in that guild now and also on the auction's
  // list of members.
  const auction = ownAuction(player)
  if (!auction || !isOver(auction, player.now) || !auction.members.includes(player.uId)) return false
  return !auction.claimed[source]?.includes(player.uId) && shareOf(auction, source, player.uId) > 0
}

function lotsOf(player: Player, type: number): Lot[] {
  const auctions = liveAuctions(player)
  // Any type other than WORLD is treated as the guild's, including one sent by a client.
  if (type === AuctionType.WORLD) return auctions.world
  return auctions.guilds[guildOf(player, player.uId)?.id ?? 0]?.lots ?? []
}

function lotNamed(lots: Lot[], id: unknown): Lot {
  const wanted = whole(id)
  const lot = lots.find(one => one.id === wanted)
  ensure(lot, '没有这件拍品')
  return lot
}

function openLot(player: Player, type: number, id: unknown): Lot {
  const lot = lotNamed(lotsOf(player, type), id)
  ensure(isOpen(lot, player.now), '这件拍品不在竞拍中', Ret.PRICE_CHANGED)
  return lot
}

const recordsOf = (player: Player, lots: readonly Lot[]): ById<AuctionListing> =>
  Object.fromEntries(lots.map(lot => [lot.id, recordOf(player, lot)]))

function recordOf({ uId, notes }: Player, lot: Lot): AuctionListing {
  const { id, source, item, priceInit, priceTotal, startTime, endTime, status, bids, leader, bidders } = lot
  // The item is a pair of id and amount, which the client expects as a map: [7, 2] becomes { 7: 2
  // }. Without a leader, auctionUId is left out altogether.
  return {
    ...{ id, auctionId: source, reward: { [item[0]]: item[1] }, auctionNum: bids, priceInit, priceTotal },
    ...{ priceParam: BIDS_TO_THE_TOP, startTime, endTime, status, ...(leader && { auctionUId: leader }) },
    ...{ auction: bidders.includes(uId), attention: notes.followedLots.includes(id) },
  }
}

function tradeOf({ turn }: Player, { source, item, status, leader, paid, soldAt }: Lot): GuildTrade {
  const buyer = turn.role(leader)
  return {
    ...{ reward: { [item[0]]: item[1] }, auctionTime: soldAt, auctionPrice: paid, auctionId: source, status },
    ...{ auctionUName: buyer ? infoOf(buyer).baseInfo.name : '', auctionUId: leader },
  }
}
