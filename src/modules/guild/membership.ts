import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { GuildInfoRecord } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer } from '#types'
import { GuildDuelModel } from './guiildDuel/GuildDuelModel.ts'

declare module '#types' {
  interface Events {
    /** The player is not in his guild any more. */
    GUILDLEFT: []
  }
}

/**
 * Call it before the player's own record may change, and its answer afterwards: that tells who has to know if he has joined
 * a guild, left his, or got another office. Patches, pushes and replies all bring the same news, in any order.
 */
export function watchMembership(): () => void {
  const user = UserModel.instance
  const { guild: oldGuild = 0, position: oldOffice } = user.guildMember ?? {}
  return () => {
    const { guild = 0, position } = user.guildMember ?? {}
    if (guild === oldGuild) {
      if (position !== oldOffice) MsgMgr.emit('OUTDATED')
      return
    }
    if (oldGuild) {
      user.guildSkillMap = undefined
      ChatMgr.chats[2] = []
      GuildDuelModel.forget()
      MsgMgr.emit('GUILDLEFT')
    }
    if (guild) MsgMgr.emit('GUILDADD')
  }
}

/** Keeps what the server says of the player's guild. */
export function keepGuild(reply: GuildInfoRecord): void {
  const tellChange = watchMembership()
  SceneModel.guildInfo = reply
  SceneModel.synchronizationGuildMember(reply)
  tellChange()
}

/** Leads a player who has just joined into the hall of his guild. */
export function enterGuild(gId: number, entered: () => void): void {
  Http.send(12510, { gId }, () =>
    Http.send(12501, {}, reply => {
      keepGuild(reply)
      UIMgr.show(UIEnums.GUILDMAINUI)
      entered()
    }),
  )
}

/** What the members have studied lowers prices even before the player comes into the hall. `then` runs in any case. */
export function loadGuildSkills(then?: () => void): void {
  const keep = ({ guildSkillMap }: Answer<12541>) => {
    UserModel.instance.guildSkillMap = guildSkillMap
    then?.()
  }
  Http.send(12541, {}, keep, 0, then)
}

/** After leaving, and after the news that the player was removed. */
export function forgetGuild(): void {
  const tellChange = watchMembership()
  UserModel.instance.guildMember = null
  UserModel.instance.guildLv = 0
  tellChange()
}

onOtherPlayer(() => {
  ChatMgr.chats[2] = []
})
