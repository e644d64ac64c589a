import { type GuildSkillStates, isFull, Office } from '#modules/guild/rules.ts'
import { ensure, infoOf, isBot, type Player } from '#server/kit.ts'
import { editGuild, type Guild, guildOf, memberIds, writeLog } from './guilds.ts'
import { recordOf } from './records.ts'

declare module '#server/types.ts' {
  interface Replies {
    /** The guild's skills, brought along for each of its members. */
    12541: { guildSkillMap: GuildSkillStates }
  }
  interface Notes {
    /** When the player last left a guild by himself, in milliseconds; 0 if never. */
    leftGuild: number
  }
}

type Place = Pick<Player, 'turn' | 'sId'>

const Log = { JOINED: 2, REMOVED: 3, LEFT: 5 } as const

export const newMember = (position: number, joined: number) => ({ position, joined, today: 0, yesterday: 0, week: 0 })

/** Takes a player in, real or made up. His applications elsewhere end, and so does his place in another made-up guild. */
export function join(player: Place, { id }: Pick<Guild, 'id'>, uId: number): void {
  const { turn, sId } = player
  const guild = editGuild(player, { id })
  ensure(!isFull(recordOf(turn, guild)), '仙盟人数已满')
  const former = guildOf(player, uId)
  ensure(!former || isBot(uId), '对方已加入其他仙盟')
  if (former) delete editGuild(player, former).members[uId]
  for (const other of Object.values(turn.editWorld(sId, 'guilds').all)) delete other.applicants[uId]
  guild.members[uId] = newMember(Office.MEMBER, turn.now)
  writeLog(player, guild, Log.JOINED, uId)
  tellMember(player, uId)
}

/** Takes a member out, by himself or by an officer. A guild whose last member leaves is gone. */
export function removeMember(player: Place, { id }: Pick<Guild, 'id'>, uId: number, officer?: number): void {
  const guild = editGuild(player, { id })
  const role = player.turn.role(uId)
  delete guild.members[uId]
  if (officer) writeLog(player, guild, Log.REMOVED, officer, { uName2: role && infoOf(role).baseInfo.name })
  else if (memberIds(guild).length) writeLog(player, guild, Log.LEFT, uId)
  else delete player.turn.editWorld(player.sId, 'guilds').all[id]
  tellMember(player, uId)
}

/** Brings what a player's own record says of his guild up to date. */
export function syncMember(player: Player): void {
  const { info, uId, replies } = player
  const guild = guildOf(player, uId)
  const member = guild?.members[uId]
  info.slefMember =
    guild && member
      ? { guild: guild.id, uId, position: member.position, lv: guild.lv, contribute: guild.contribute }
      : null
  info.gLv = guild?.lv ?? 0
  replies[12541] = { guildSkillMap: structuredClone(guild?.skills ?? {}) }
}

/** The news that he has joined a guild, has another office there, or is in none any more. */
export function tellMember({ turn }: Place, uId: number): void {
  const member = turn.player(uId)
  if (!member) return
  syncMember(member)
  const { slefMember, gLv } = member.info
  if (slefMember) turn.push([uId], 100003, { slefMember, lv: gLv })
  else turn.push([uId], 100002, {})
}
