/*
 * Opens the member list with the joined guild's members, read when the opener runs; without guild
 * info the list is empty.
 */
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { inGuild, GUILD_PLAYER as player } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'members', player, open: inGuild(() => TipMgr.showGuildMember(SceneModel.guildInfo?.guildMemberMap ?? {})) },
] satisfies Sample[]
