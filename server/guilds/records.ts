/*
 * Builds the records that describe guilds to a player: a guild's summary, its member list, or the
 * choice for somebody without a guild. guildInfoFor decides between these by the player's
 * membership. All of it is computed afresh from the world and the members' roles, and no guild is
 * changed.
 */
import { MINUTE_MS } from '#koru/utils/time.ts'
import type { GuildInfoRecord, GuildMemberRecord, GuildRecord } from '#model/scene/records.ts'
import { extraPlaces } from '#modules/guild/rules.ts'
import { infoOf, isBot, type Player, profileOf, type Turn, toSeconds } from '#server/kit.ts'
import { type Guild, guildOf, leaderOf, memberIds, memberRoles } from './guilds.ts'

/** A client that is running is heard at least three times in this span. */
const ONLINE_MS = MINUTE_MS
/** Every third made-up member is there. */
const BOTS_ONLINE = 3

/**
 * Without a role for the leader, cdrName stays empty. join also hands this record to isFull before
 * it takes somebody in, so it has to describe the guild as it stands at that moment.
 */
export function recordOf(turn: Turn, guild: Readonly<Guild>): GuildRecord {
  const { id, name, flag, lv, exp, contribute, notice, joinCheck, joinLowestLv } = guild
  const leader = turn.role(leaderOf(guild))
  return {
    ...{ id, name, flag, lv, exp, contribute, notice, joinCheck, joinLowestLv },
    cdrName: leader ? infoOf(leader).baseInfo.name : '',
    memberNum: memberIds(guild).length,
    expandLimit: extraPlaces(guild.skills),
  }
}

/**
 * Keyed by uId. memberRoles leaves out members who have no role, so the map can hold fewer entries
 * than memberNum counts.
 */
export function memberMapOf(turn: Turn, guild: Readonly<Guild>): Record<string, GuildMemberRecord> {
  return Object.fromEntries(
    memberRoles({ turn }, guild).map(role => {
      const { uId, name, fightValue, userPic, userLv, userHeadsFrame, userHeadsFrameExt, tianDaoId } = profileOf(role)
      const { position = 0, week = 0 } = guild.members[uId] ?? {}
      // A made-up member's state depends on his uId alone: 9 is online, 10 is not.
      const isOnline = isBot(uId) ? uId % BOTS_ONLINE === 0 : turn.now - turn.lastSeen(role) < ONLINE_MS
      const looks = { userPic, userLv, userHeadsFrame, userHeadsFrameExt, tianDaoId }
      return [uId, { uId, name, position, fightValue, weekContribute: week, onlineState: Number(isOnline), ...looks }]
    }),
  )
}

/** What a player without a guild may choose from. */
export function offerFor({ uId, world, turn, notes }: Player) {
  const guilds = Object.values(world.guilds.all)
  return {
    guildList: guilds.map(guild => recordOf(turn, guild)),
    applyList: guilds.filter(({ applicants }) => applicants[uId]).map(({ id }) => id),
    exitTime: toSeconds(notes.leftGuild),
  }
}

/** The player's guild, or the guilds that he can join. */
export function guildInfoFor(player: Player): GuildInfoRecord {
  const guild = guildOf(player, player.uId)
  if (!guild) return offerFor(player)
  return { guild: recordOf(player.turn, guild), guildMemberMap: memberMapOf(player.turn, guild) }
}
