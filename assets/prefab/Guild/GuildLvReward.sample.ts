/*
 * Opens the guild level rewards as a member and as the founder. Rows count from 0 and levels from
 * 1, so content/1 is level 2, whose first line raises the member limit to 22.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { inGuild, GUILD_PLAYER as player, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'member',
    player,
    open: inGuild(showWindow(UIEnums.GUILDLVREWARD)),
    reads: {
      'scrollView/view/content/0/lv': '1级',
      'scrollView/view/content/0/reward': '100',
      'scrollView/view/content/1/lines/0': '成员上限提升至22人',
      'scrollView/view/content/1/reward': '150',
      'scrollView/view/content/3/reward': '2',
      'scrollView/view/content/4/reward': '300',
    },
  },
  { name: 'founder', player, open: inGuild(showWindow(UIEnums.GUILDLVREWARD), true) },
] satisfies Sample[]
