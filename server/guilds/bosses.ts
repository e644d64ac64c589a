import type { ShownTeam } from '#common/ranking/shownTeam.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { HOUR_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { GuildCopyType } from '#modules/guild/guildBoss/rules.ts'
import { shownTeam } from '#server/bosses/standings.ts'
import { dayStart, daysBetween, isBot, type Player, powerOf, seeded, strengthOf } from '#server/kit.ts'
import { type Guild, leaderOf, memberIds } from './guilds.ts'

// Who has done how much to the bosses of a guild. Made-up members fight too: their damage follows from the day and the hour.

declare module '#server/types.ts' {
  interface World {
    guildBoss: { day: number; today: ById<Board>; yesterday: ById<Board> }
  }
}

export type Boss = Row<'GuildCopyDB'>

/** The real members' fights of a guild on one day. */
export interface Board {
  /** Bosses that an officer has opened, by their id. */
  opened: ById<true>
  /** The best fight of each member, by boss and `uId`. */
  fights: ById<ById<BossFight>>
}

export interface BossFight {
  damage: number
  power: number
  team: ShownTeam
}

export type BoardDay = 'today' | 'yesterday'

const DAMAGE_PER_POINT = 1000
/** Made-up members have all fought when so much of the day has passed. */
const BUSY_MS = 10 * HOUR_MS
/** The strongest of them does so much of what the last tier asks. */
const TOP_SHARE = 0.6

/** The boards of the day; yesterday's are kept for their rewards. */
export function turnBoards(player: Player): void {
  const day = dayStart(player.now)
  const { guildBoss } = player.world
  if (guildBoss.day === day) return
  const boards = player.editWorld('guildBoss')
  boards.yesterday = daysBetween(boards.day, day) === 1 ? boards.today : {}
  boards.today = {}
  boards.day = day
}

export function editBoard(player: Player, { id }: Pick<Guild, 'id'>): Board {
  const { today } = player.editWorld('guildBoss')
  today[id] ??= { opened: {}, fights: {} }
  return today[id]
}

const placeOf = (boss: Boss) => DBMgr.guildBossDataArr.indexOf(boss)

/** Made-up leaders open as many bosses as their guild has levels to spare. */
export function isOpen(player: Player, guild: Readonly<Guild>, boss: Boss, on: BoardDay = 'today'): boolean {
  if (boss.type === GuildCopyType.ALWAYS || player.world.guildBoss[on][guild.id]?.opened[boss.id]) return true
  return isBot(leaderOf(guild)) && placeOf(boss) < guild.lv / 2
}

function madeUpDamage(player: Player, uId: number, boss: Boss, on: BoardDay): number {
  const { day } = player.world.guildBoss
  const random = seeded(uId * 10 + placeOf(boss) + daysBetween(0, day) * 7 + (on === 'today' ? 7 : 0))
  const isDone = on === 'yesterday' || player.now >= day + random() * BUSY_MS
  const last = DBMgr.guildcopyrewards[boss.id]?.at(-1)?.condition ?? 0
  return isDone ? Math.floor(last * TOP_SHARE * strengthOf(uId) * (0.8 + 0.2 * random())) : 0
}

export interface Fighter {
  uId: number
  damage: number
}

/** The members who have fought against a boss, the best first. */
export function fightersOf(player: Player, guild: Readonly<Guild>, boss: Boss, on: BoardDay = 'today'): Fighter[] {
  if (!isOpen(player, guild, boss, on)) return []
  const fights = player.world.guildBoss[on][guild.id]?.fights[boss.id] ?? {}
  const damageOf = (uId: number) => (isBot(uId) ? madeUpDamage(player, uId, boss, on) : (fights[uId]?.damage ?? 0))
  return memberIds(guild)
    .map(uId => ({ uId, damage: damageOf(uId) }))
    .filter(({ damage }) => damage > 0)
    .sort((one, other) => other.damage - one.damage)
}

/** The points that a guild has won with all of its bosses, or one of its members. */
export function bossPoints(player: Player, guild: Readonly<Guild>, on: BoardDay = 'today', member?: number): number {
  return DBMgr.guildBossDataArr
    .flatMap(boss => fightersOf(player, guild, boss, on))
    .filter(({ uId }) => member === undefined || uId === member)
    .reduce((sum, { damage }) => sum + Math.floor(damage / DAMAGE_PER_POINT), 0)
}

/** The guilds that have any points, the best first. */
export function rankedGuilds(player: Player, on: BoardDay = 'today') {
  return Object.values(player.world.guilds.all)
    .map(guild => ({ guild, points: bossPoints(player, guild, on) }))
    .filter(({ points }) => points > 0)
    .sort((one, other) => other.points - one.points)
}

export function rankOfGuild(player: Player, { id }: Readonly<Guild>, on: BoardDay = 'today'): number {
  return rankedGuilds(player, on).findIndex(({ guild }) => guild.id === id) + 1
}

/** How a member fought: as it was kept, or for a made-up one with his usual team. */
export function fightOf(player: Player, guild: Readonly<Guild>, boss: Boss, uId: number): Omit<BossFight, 'damage'> {
  const kept = player.world.guildBoss.today[guild.id]?.fights[boss.id]?.[uId]
  const role = player.turn.role(uId) ?? player.record
  return kept ?? { power: powerOf(role), team: shownTeam(role, TeamEnums.GUILDBOSS) }
}
