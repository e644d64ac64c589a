/*
 * Opens the table window by dispatching its event with a table as payload, once with a seat free
 * and once full.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { inGuild, GUILD_PLAYER as player } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * A table seen by a guest who has not sat down and does not host it; openFor adds isFull.
 */
const table = { isJion: false, isToastmaster: false, dish: 2, banquetId: 1 }

/**
 * Returns an opener and dispatches nothing yet, so the event goes out when the sample is opened.
 */
const openFor = (isFull: boolean) =>
  inGuild(() => UIMgr.dispatch(UIEnums.GUILDBANQUETTABLETIP, 'GUILDBANQUETTABLETIP', { ...table, isFull }), true)

export default [
  {
    name: 'free seat',
    player,
    open: openFor(false),
    reads: {
      'dish/shouyi3_value': '+5',
      'can/item2/item': '40',
      'dish/shouyi1_value': '+40',
      'dish/shouyi2_value': '+1000',
      'can/item1/btn/cost/num': '10000',
      'can/item2/btn/cost/num': '40',
    },
  },
  { name: 'full', player, open: openFor(true), reads: { can: '' } },
] satisfies Sample[]
