import { UIEnums } from '#enums/UIEnums.ts'
import { inGuild, GUILD_PLAYER as player, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'member', player, open: inGuild(showWindow(UIEnums.GUILDLVREWARD)) },
  { name: 'founder', player, open: inGuild(showWindow(UIEnums.GUILDLVREWARD), true) },
] satisfies Sample[]
