import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GuildLogRecord, LogParams } from '#modules/guild/messages.ts'
import { type GuildSkillStates, Office } from '#modules/guild/rules.ts'
import { ensure, infoOf, type Player, type PlayerRecord, Ret } from '#server/kit.ts'
import { int } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface World {
    guilds: {
      lastId: number
      /** The game day up to which the made-up members' work is counted; 0 before the first guilds are there. */
      day: number
      all: ById<Guild>
    }
  }
}

export interface Guild {
  id: number
  name: string
  flag: number
  lv: number
  exp: number
  /** The pool of activity, which officers spend. */
  contribute: number
  notice: string
  joinCheck: boolean
  joinLowestLv: number
  /** By their `uId`. */
  members: ById<Member>
  /** When each of them applied, by his `uId`. */
  applicants: ById<number>
  skills: GuildSkillStates
  logs: GuildLogRecord[]
  /** When a made-up player may next apply to it. */
  nextApplicant: number
}

export interface Member {
  position: number
  /** When he joined, in milliseconds. */
  joined: number
  /** His contributions of this game day, the day before and this week. */
  today: number
  yesterday: number
  week: number
}

/** What the server's changes of a guild need of a player or of a request. */
type Place = Pick<Player, 'turn' | 'sId'>

const MAX_KEPT_LOGS = 60

/** The guild of any player, real or made up, to be read only. */
export function guildOf({ turn, sId }: Place, uId: number): Readonly<Guild> | undefined {
  return Object.values(turn.world(sId).guilds.all).find(({ members }) => members[uId])
}

/** The player's own guild, to be read only. Refuses him without one, which closes his guild windows. */
export function ownGuild(player: Player): Readonly<Guild> {
  const guild = guildOf(player, player.uId)
  ensure(guild, '你已不在仙盟中', Ret.NO_GUILD)
  return guild
}

/** The same for whoever holds this office or a higher one. */
export function ownGuildAs(player: Player, office: number): Readonly<Guild> {
  const guild = ownGuild(player)
  ensure(memberOf(guild, player.uId).position <= office, '你的职位没有此权限')
  return guild
}

/** A guild to be changed; the others of the same request see the changes. */
export function editGuild({ turn, sId }: Place, { id }: Pick<Guild, 'id'>): Guild {
  const guild = turn.editWorld(sId, 'guilds').all[id]
  ensure(guild, '仙盟已解散')
  return guild
}

export function memberOf({ members }: Readonly<Guild>, uId: unknown): Readonly<Member> {
  const member = members[int(Number(uId))]
  ensure(member, '对方不是仙盟成员')
  return member
}

export const memberIds = ({ members }: Readonly<Guild>): number[] => Object.keys(members).map(Number)

/** The members' records, made-up ones included, to be read only. */
export function memberRoles({ turn }: Pick<Player, 'turn'>, guild: Readonly<Guild>): Readonly<PlayerRecord>[] {
  return memberIds(guild).flatMap(uId => turn.role(uId) ?? [])
}

export function leaderOf(guild: Readonly<Guild>): number {
  return memberIds(guild).find(uId => guild.members[uId]?.position === Office.LEADER) ?? 0
}

/** Writes into the guild's log. `type` is a row of `GuildjournalDB`, and the acting player is named by himself. */
export function writeLog(
  player: Place,
  guild: Pick<Guild, 'id'>,
  type: number,
  actor: number,
  more: LogParams = {},
): void {
  const role = player.turn.role(actor)
  const ext = JSON.stringify({ uName1: role && infoOf(role).baseInfo.name, ...more })
  const { logs } = editGuild(player, guild)
  logs.push({ type, logTime: player.turn.now, ext })
  if (logs.length > MAX_KEPT_LOGS) logs.shift()
}

/** What a member did for the guild: it raises his own record, the guild's experience and its pool. */
export function contribute(player: Place, { id }: Pick<Guild, 'id'>, uId: number, points: number): void {
  const guild = editGuild(player, { id })
  const member = guild.members[uId]
  if (!member) return
  member.today += points
  member.week += points
  guild.exp += points
  for (let row = DBMgr.row('GuildLvDB', guild.lv); row && guild.exp >= row.experience; ) {
    const next = DBMgr.data.GuildLvDB[guild.lv + 1]
    if (!next) break
    guild.exp -= row.experience
    guild.lv = next.id
    row = next
  }
  guild.contribute = Math.min(guild.contribute + points, DBMgr.row('GuildLvDB', guild.lv)?.activeLimitGuild ?? 0)
}

/** Takes activity out of the pool of the player's guild, or refuses the request. */
export function spendPool(player: Player, points: number): void {
  const guild = editGuild(player, ownGuild(player))
  ensure(guild.contribute >= points, '仙盟活跃不足')
  guild.contribute -= points
}
