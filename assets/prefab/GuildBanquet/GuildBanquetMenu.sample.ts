/*
 * Opens the menu of dishes for a guild member and checks the gains and the price of the three
 * dishes.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { inGuild, GUILD_PLAYER as player, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The three shouyi values and the cost are read for each dish. The extra gain has a value for
 * dishes 2 and 3 alone, +20 and +50, while for dish 1 just the have node is read.
 */
export default [
  {
    name: 'plain',
    player,
    open: inGuild(showWindow(UIEnums.GUILDBANQUETMENU), true),
    reads: {
      'dish1/shouyi1_value': '+20',
      'dish1/shouyi2_value': '+400',
      'dish1/shouyi3_value': '+2',
      'dish1/pulic_btn_yellow/cost/num': '40000',
      'dish1/have': '',
      'dish2/shouyi1_value': '+40',
      'dish2/shouyi2_value': '+1000',
      'dish2/shouyi3_value': '+5',
      'dish2/pulic_btn_yellow/cost/num': '100',
      'dish2/have/value': '+20',
      'dish3/shouyi1_value': '+80',
      'dish3/shouyi2_value': '+2400',
      'dish3/shouyi3_value': '+5',
      'dish3/pulic_btn_yellow/cost/num': '300',
      'dish3/have/value': '+50',
    },
  },
] satisfies Sample[]
