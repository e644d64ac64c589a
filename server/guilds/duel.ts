import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { MAX_STARS, STRONGHOLDS } from '#modules/guild/guiildDuel/rules.ts'
import { isBot, type Player, powerOf } from '#server/kit.ts'
import { type Guild, guildOf, memberIds, memberRoles } from './guilds.ts'

declare module '#server/types.ts' {
  interface World {
    /** The duel of the day, made when the first member of a guild asks for it. */
    guildDuel: Duel
  }
}

export interface Duel {
  /** When its guilds were paired; 0 before the first duel. */
  matchTime: number
  /** Up to when the made-up members have attacked. */
  livedUntil: number
  /** Whether the guilds have been told how it ended. */
  isSettled: boolean
  /** By the guilds' ids. */
  sides: ById<Side>
  attacks: Attack[]
}

export interface Side {
  /** Id of the other guild; 0 for a bye. */
  rival: number
  /** Active members at the match. */
  activeNum: number
  strongholds: Stronghold[]
}

export interface Stronghold {
  /** The member who holds it; below 0 a row of `GuildBattleRobotDB`. */
  uId: number
  power: number
  stars: number
  /** Attacks that it has beaten off. */
  defended: number
}

export interface Attack {
  time: number
  uId: number
  guild: number
  shId: number
  /** Stars that it took. */
  stars: number
  points: number
  isWon: boolean
  heroes: number[]
}

type Place = Pick<Player, 'turn' | 'sId'>

const strengthOf = (player: Player, guild: Readonly<Guild>) =>
  memberRoles(player, guild).reduce((sum, role) => sum + powerOf(role), 0)

/** Pairs guilds of like strength. If one is left over it has a bye, and rather a made-up one than a player's. */
export function pairGuilds(player: Player): ById<Side> {
  const sides: ById<Side> = {}
  const isPlayers = (guild: Readonly<Guild>) => memberIds(guild).some(uId => !isBot(uId))
  const able = Object.values(player.world.guilds.all)
    .filter(guild => memberIds(guild).length >= DBMgr.guildBattleActivenumber)
    .map(guild => ({ guild, strength: strengthOf(player, guild) }))
    .sort((one, other) => Number(isPlayers(other.guild)) - Number(isPlayers(one.guild)))
  for (let own = able.shift(); own; own = able.shift()) {
    const { guild, strength } = own
    const distance = (other: { strength: number }) => Math.abs(other.strength - strength)
    const rival = able.toSorted((one, other) => distance(one) - distance(other))[0]
    sides[guild.id] = sideOf(player, guild, rival?.guild.id ?? 0, 0)
    if (!rival) break
    able.splice(able.indexOf(rival), 1)
    sides[rival.guild.id] = sideOf(player, rival.guild, guild.id, 1)
  }
  return sides
}

/** The members hold strongholds, and guards of every strength the others; the strongest stands foremost. */
function sideOf(player: Player, guild: Readonly<Guild>, rival: number, parity: 0 | 1): Side {
  const members = memberRoles(player, guild).map(role => ({ uId: role.uId, power: powerOf(role) }))
  // no guard serves both guilds, so his id alone names a stronghold
  const guards = Object.values(DBMgr.data.GuildBattleRobotDB).filter(({ id }) => id % 2 === parity)
  const free = Math.max(0, STRONGHOLDS - members.length)
  const chosen = Array.from({ length: free }, (_, index) => guards[Math.floor((index * guards.length) / free)])
  const holders = [...members, ...chosen.flatMap(row => (row ? { uId: -row.id, power: row.twoStarsPower } : []))]
  const strongholds = holders
    .sort((one, other) => other.power - one.power)
    .slice(0, STRONGHOLDS)
    .map(holder => ({ ...holder, stars: MAX_STARS, defended: 0 }))
  return { rival, activeNum: members.length, strongholds }
}

/** The side of a player's guild in the day's duel, to be read only. */
export function ownSide(player: Place, uId: number): Readonly<Side> | undefined {
  return player.turn.world(player.sId).guildDuel.sides[guildOf(player, uId)?.id ?? 0]
}

export const starsOf = (side: Readonly<Side> | undefined): number =>
  (side?.strongholds ?? []).reduce((sum, { stars }) => sum + stars, 0)

/** The row of `GuildBattleRewardDB` for the place of a stronghold in its line. */
export function rankOfPlace(index: number): number {
  return index === 0 ? 1 : Math.min(4, 2 + Math.floor(index / 10))
}

/** Enters an attack. What others took meanwhile can't be taken once more. */
export function recordAttack(duel: Duel, attack: Omit<Attack, 'stars' | 'points'>, wanted: number): Attack {
  const line = duel.sides[duel.sides[attack.guild]?.rival ?? 0]?.strongholds ?? []
  const index = line.findIndex(({ uId }) => uId === attack.shId)
  const stronghold = line[index]
  const stars = stronghold && attack.isWon ? Math.min(wanted, stronghold.stars) : 0
  if (stronghold) stronghold.stars -= stars
  if (stronghold && !attack.isWon) stronghold.defended++
  const entry = { ...attack, stars, points: attack.isWon ? pointsOf(index, wanted) : 0 }
  duel.attacks.push(entry)
  return entry
}

/** Challenge points of a victory for so many stars; for none it was a plunder. */
function pointsOf(index: number, stars: number): number {
  const row = DBMgr.row('GuildBattleRewardDB', rankOfPlace(index))
  if (!row) return 0
  return [row.scavengePoints, row.oneStarPoint, row.tweStarPoint, row.threeStarPoint][stars] ?? 0
}
