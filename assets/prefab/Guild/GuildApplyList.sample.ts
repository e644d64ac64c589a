/*
 * Opens the application list as a founder and expects none of 50 places taken.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { inGuild, GUILD_PLAYER as player, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'founder',
    player,
    open: inGuild(showWindow(UIEnums.GUILDAPPLYLIST), true),
    reads: { pro: '申请人数： 0/50' },
  },
] satisfies Sample[]
