import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { inGuild, GUILD_PLAYER as player, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'member',
    player,
    open: inGuild(showWindow(UIEnums.GUILDMAINUI)),
    async after(_, wait) {
      await wait(1)
      UIMgr.hide(UIEnums.GUILDYESTERDAYCONTRIBUTE)
    },
  },
  { name: 'founder', player, open: inGuild(showWindow(UIEnums.GUILDMAINUI), true) },
] satisfies Sample[]
