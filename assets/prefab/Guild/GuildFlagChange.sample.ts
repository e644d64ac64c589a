/*
 * Opens the flag choice as the guild's founder and checks the level that unlocks three flags, such
 * as level 2 for the flag at index 4.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { inGuild, GUILD_PLAYER as player, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'founder',
    player,
    open: inGuild(showWindow(UIEnums.GUILDFLAGCHANGE), true),
    reads: {
      'scrollView/view/content/4': '仙盟2级解锁',
      'scrollView/view/content/7': '仙盟5级解锁',
      'scrollView/view/content/11': '仙盟10级解锁',
    },
  },
] satisfies Sample[]
