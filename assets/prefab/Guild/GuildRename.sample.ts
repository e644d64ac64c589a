/*
 * Opens the renaming popup as the founder and checks the price on its button.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { inGuild, GUILD_PLAYER as player, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'founder',
    player,
    open: inGuild(showWindow(UIEnums.GUILDRENAME), true),
    reads: { 'pulic_btn_yellow/num': '200' },
  },
] satisfies Sample[]
