import { treasury, type Ware, worldWares } from '#assets/data/features/guild/auctions.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { AuctionType, LotStatus } from '#modules/auction/rules.ts'
import { spoilsOf } from '#server/features/guildDuel.ts'
import { botIds, isBot, type Player, row, sendMail } from '#server/kit.ts'
import { duelDay } from './duelDay.ts'
import { guildOf, memberIds } from './guilds.ts'
import { bidForBots, type Lot, newLot, sell } from './lots.ts'

declare module '#server/types.ts' {
  interface World {
    auctions: Auctions
  }
}

/** The auctions that follow a day's duel: first the guilds', then the world's. */
export interface Auctions {
  /** When the duel had ended; 0 before the first. */
  duelEnd: number
  lastId: number
  /** Up to when the made-up players have bid. */
  livedUntil: number
  guilds: ById<GuildAuction>
  world: Lot[]
}

export interface GuildAuction {
  lots: Lot[]
  /** Who shares in the proceeds: the members when the lots were put up. */
  members: number[]
  /** By row of `AuctionDB`, who has had his share. */
  claimed: ById<number[]>
}

const [DUEL, TREASURY, WORLD] = [101, 102, 201]

function timesAfter(end: number, source: number): Pick<Lot, 'startTime' | 'endTime'> {
  const { timeShow, timeAuction } = row('AuctionDB', source)
  const startTime = end + timeShow * SECOND_MS
  return { startTime, endTime: startTime + timeAuction * SECOND_MS }
}

/** Brings the auctions up to the present, and answers them to be changed. */
export function liveAuctions(player: Player): Auctions {
  const { now } = player
  const auctions = player.editWorld('auctions')
  bidAndSettle(player, auctions, now)
  const { endTime } = duelDay(now)
  if (now >= endTime && auctions.duelEnd !== endTime) {
    payForgottenShares(player, auctions)
    Object.assign(auctions, { duelEnd: endTime, livedUntil: endTime, guilds: {}, world: [] })
    const times = timesAfter(timesAfter(endTime, DUEL).endTime, WORLD)
    auctions.world = worldWares.map(ware => lotOf(auctions, WORLD, ware, times))
  }
  if (now >= endTime) putUpGuildLots(player, auctions, endTime)
  bidAndSettle(player, auctions, now)
  return auctions
}

/** Whether a lot's time is over, so that somebody waits for his item or his gold. */
export const isSettlingDue = ({ world: { auctions }, now }: Player): boolean =>
  allLots(auctions).some(({ status, endTime }) => status === LotStatus.OPEN && endTime <= now)

const allLots = ({ guilds, world }: Readonly<Auctions>): Lot[] => [
  ...Object.values(guilds).flatMap(({ lots }) => lots),
  ...world,
]

/** A guild's lots are there as soon as one of its members looks. */
function putUpGuildLots(player: Player, auctions: Auctions, duelEnd: number): void {
  const guild = guildOf(player, player.uId)
  if (!guild || auctions.guilds[guild.id]) return
  const times = timesAfter(duelEnd, DUEL)
  const spoils = spoilsOf(player).flatMap(({ reward: [item], ...prices }) => (item ? { item, ...prices } : []))
  auctions.guilds[guild.id] = {
    lots: [
      ...spoils.map(ware => lotOf(auctions, DUEL, ware, times)),
      ...treasury.map(ware => lotOf(auctions, TREASURY, ware, times)),
    ],
    members: memberIds(guild),
    claimed: {},
  }
  const lots = auctions.guilds[guild.id]?.lots ?? []
  for (const lot of lots) bidForBots(player, lot, memberIds(guild).filter(isBot), duelEnd, auctions.livedUntil)
}

const lotOf = (auctions: Auctions, source: number, ware: Ware, times: Pick<Lot, 'startTime' | 'endTime'>): Lot =>
  newLot(++auctions.lastId, source, ware.item, ware, times)

function bidAndSettle(player: Player, auctions: Auctions, now: number): void {
  const from = auctions.livedUntil
  auctions.livedUntil = Math.max(from, now)
  const groups = [
    ...Object.values(auctions.guilds).map(({ lots, members }) => ({ lots, bots: members.filter(isBot) })),
    { lots: auctions.world, bots: botIds(player.sId) },
  ]
  for (const { lots, bots } of groups) {
    for (const lot of lots) {
      if (lot.status !== LotStatus.OPEN) continue
      bidForBots(player, lot, bots, from, now)
      if (lot.status === LotStatus.OPEN && lot.endTime <= now) sell(player, lot, LotStatus.WON, lot.endTime)
    }
  }
}

/** A member's part of what the others have paid for the lots of one source. */
export function shareOf({ lots, members }: Readonly<GuildAuction>, source: number, uId: number): number {
  const sold = lots.filter(lot => lot.source === source && lot.leader && lot.leader !== uId)
  const income = sold.reduce((sum, { paid }) => sum + paid, 0)
  return Math.floor(income / Math.max(1, members.length))
}

export const isOver = ({ lots }: Readonly<GuildAuction>, now: number): boolean => lots.every(lot => lot.endTime <= now)

export const guildSources = () =>
  [DUEL, TREASURY].map(id => row('AuctionDB', id)).filter(({ type }) => type === AuctionType.GUILD)

/** What nobody has claimed before the next auction comes by mail. */
function payForgottenShares(player: Player, { guilds }: Auctions): void {
  for (const auction of Object.values(guilds)) {
    for (const uId of auction.members.filter(one => !isBot(one))) {
      const open = guildSources().filter(({ id }) => !auction.claimed[id]?.includes(uId))
      const gold = open.reduce((sum, { id }) => sum + shareOf(auction, id, uId), 0)
      const member = gold ? player.turn.player(uId) : undefined
      const text = '上一场仙盟拍卖的分红尚未领取，现随信送上。'
      if (member) sendMail(member, { title: '拍卖分红', text, reward: [[ItemEnums.GOLD, gold]] })
    }
  }
}
