import { RichText } from '#engine'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { type BanquetTable, GUESTS } from '#modules/guildBanquet/rules.ts'
import { dayStart, infoOf, isBot, type Player, sendMail } from '#server/kit.ts'
import { type Guild, memberIds, ownGuild } from './guilds.ts'

declare module '#server/types.ts' {
  interface World {
    /** The tables of the day, by the guild's id. */
    banquets: ById<Banquets>
  }
}

export interface Banquets {
  /** The game day, by its begin. */
  day: number
  lastId: number
  tables: Table[]
}

export interface Table {
  id: number
  dish: number
  host: number
  opened: number
  guests: number[]
}

/** One of so many made-up members hosts a table: enough others are left for a player's. */
const MEMBERS_PER_HOST = 6
const GUEST_INTERVAL_MS = 3 * MINUTE_MS
/** A made-up host's last seat stays free for players. */
const GUESTS_OF_BOTS = GUESTS - 1

/** The tables of the player's guild, to be changed. What made-up members have done meanwhile has happened. */
export function openBanquets(player: Player): Banquets {
  const guild = ownGuild(player)
  const all = player.editWorld('banquets')
  const today = dayStart(player.now)
  if (all[guild.id]?.day !== today) all[guild.id] = firstTables(guild, today)
  const banquets = all[guild.id] ?? firstTables(guild, today)
  // who has left the guild gives his seat to others
  for (const table of banquets.tables) table.guests = table.guests.filter(uId => guild.members[uId])
  // a host who has left leaves his table to those who sit at it
  banquets.tables = banquets.tables.filter(({ host, guests }) => guild.members[host] || guests.length)
  seatBots(player, guild, banquets)
  return banquets
}

const isSeated = ({ tables }: Banquets, uId: number): boolean =>
  tables.some(({ host, guests }) => host === uId || guests.includes(uId))

export function addTable(banquets: Banquets, host: number, dish: number, opened: number): void {
  banquets.tables.push({ id: ++banquets.lastId, dish, host, opened, guests: [] })
}

/** Seats a guest, for whom the host may get something. */
export function addGuest(player: Player, table: Table, guest: number): void {
  table.guests.push(guest)
  const host = isBot(table.host) ? undefined : player.turn.player(table.host)
  const [reward] = dishOf(table).masterReward
  if (!host || reward?.length !== 2) return
  const text = `${RichText.escape(nameOf(player, guest))}前来赴宴，送上一份谢礼。`
  sendMail(host, { title: '宴席回礼', text, reward: [reward] })
}

export const dishOf = ({ dish }: Pick<Table, 'dish'>): Row<'GuildBanquetDB'> => DBMgr.data.GuildBanquetDB[dish]!

export function recordsOf(player: Player, { tables }: Banquets): BanquetTable[] {
  return tables.map(({ id, dish, host, guests }) => ({
    guildHoldBanquet: { id, dish, openUid: host, ...personOf(player, host) },
    guildApplyBanquetList: guests.map(applyUid => ({ applyUid, ...personOf(player, applyUid) })),
  }))
}

function firstTables(guild: Readonly<Guild>, day: number): Banquets {
  const bots = memberIds(guild).filter(isBot)
  const banquets: Banquets = { day, lastId: 0, tables: [] }
  const dishes = Object.keys(DBMgr.data.GuildBanquetDB).map(Number)
  for (const [index, host] of bots.entries()) {
    if (index % MEMBERS_PER_HOST === 0)
      addTable(banquets, host, dishes[(index / MEMBERS_PER_HOST) % dishes.length]!, day)
  }
  return banquets
}

/** Made-up members sit down one after the other, a few minutes apart. */
function seatBots(player: Player, guild: Readonly<Guild>, banquets: Banquets): void {
  const free = memberIds(guild).filter(uId => isBot(uId) && !isSeated(banquets, uId))
  for (const table of banquets.tables) {
    const due = Math.floor((player.now - table.opened) / GUEST_INTERVAL_MS)
    const most = Math.min(due, isBot(table.host) ? GUESTS_OF_BOTS : GUESTS)
    while (table.guests.length < most && free.length) addGuest(player, table, free.shift() ?? 0)
  }
}

const nameOf = ({ turn }: Player, uId: number): string => {
  const role = turn.role(uId)
  return role ? infoOf(role).baseInfo.name : ''
}

function personOf({ turn }: Player, uId: number) {
  const role = turn.role(uId)
  const { name = '', userPic = 0, userLv = 1, userHeadsFrame = 0 } = role ? infoOf(role).baseInfo : {}
  return { userName: name, userPic, userLv, userHeadsFrame }
}
