/*
 * Shows the founding popup and expects a price of 300 on its button.
 */
import { GUILD_PLAYER as player } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'new', player, reads: { 'pulic_btn_yellow/num': '300' } }] satisfies Sample[]
