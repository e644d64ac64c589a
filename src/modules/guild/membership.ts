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

declare module '#types' {
  interface Events {
    /** The player is in no guild any more. */
    GUILDLEFT: []
  }
}

/** Keeps what the server says of the player's guild. Whoever has just joined can chat there at once. */
export function keepGuild(reply: GuildInfoRecord): void {
  const wasIn = UserModel.instance.inGang
  SceneModel.guildInfo = reply
  SceneModel.synchronizationGuildMember(reply)
  if (reply.guild && !wasIn) MsgMgr.emit('GUILDADD', reply)
  if (!reply.guild && wasIn) forgetGuild()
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

/** After leaving, and after the news that the player was removed: nothing of the guild stays, its chat neither. */
export function forgetGuild(): void {
  UserModel.instance.guildMember = null
  UserModel.instance.guildLv = 0
  UserModel.instance.guildSkillMap = undefined
  ChatMgr.chats[2] = []
  MsgMgr.emit('GUILDLEFT')
}

onOtherPlayer(() => {
  ChatMgr.chats[2] = []
})
