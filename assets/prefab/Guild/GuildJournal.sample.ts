/*
 * Opens the guild journal as the founder and checks a date heading and the time that starts an
 * entry.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { inGuild, GUILD_PLAYER as player, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'founder',
    player,
    open: inGuild(showWindow(UIEnums.GUILDJOURNAL), true),
    reads: { 'scrollView/view/content/datetitle/date': '1-13', 'scrollView/view/content/rizhi/richLbl': /^【12:0】/ },
  },
] satisfies Sample[]
