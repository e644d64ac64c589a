/*
 * Opens the weekly activity ranking as a member, expecting 80 for the first row and rank 4 at
 * index 3, and as a founder without expected texts.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { inGuild, GUILD_PLAYER as player, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'member',
    player,
    open: inGuild(showWindow(UIEnums.GUILDCONTRIBUTERANK)),
    reads: { 'scrollView/view/content/0/num': '80', 'scrollView/view/content/3/lab_rank': '4' },
  },
  { name: 'founder', player, open: inGuild(showWindow(UIEnums.GUILDCONTRIBUTERANK), true) },
] satisfies Sample[]
