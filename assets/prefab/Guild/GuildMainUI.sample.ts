/*
 * Opens the guild's main screen as a member and as the founder and checks the duel countdown and
 * the furnace's lock text. The patterns fix hours and minutes only, as the seconds run on.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { inGuild, GUILD_PLAYER as player, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'member',
    player,
    open: inGuild(showWindow(UIEnums.GUILDMAINUI)),
    // The member case also brings up the window of yesterday's contributions, which is hidden
    // after a wait so that the main screen is left in view.
    async after(_, wait) {
      await wait(1)
      UIMgr.hide(UIEnums.GUILDYESTERDAYCONTRIBUTE)
    },
    reads: { 'bg/guildduelState/time': /^08:59:/, 'bg/name/alchemy/lab_1': '' },
  },
  {
    name: 'founder',
    player,
    open: inGuild(showWindow(UIEnums.GUILDMAINUI), true),
    reads: { 'bg/guildduelState/time': /^16:59:/, 'bg/name/alchemy/lab_1': '仙盟2级开启' },
  },
] satisfies Sample[]
