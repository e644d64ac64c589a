/*
 * Raises the guild details for two guilds, told apart by the payload: one open to all and one that
 * asks first. The places grow with the level, 22 at level 2 and 26 at level 4.
 */
import { GUILD_PLAYER as player } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'open to all',
    player,
    event: 'GUILDDETAILS',
    payload: 1,
    reads: {
      'bg/btnFull': '',
      'bg/btnApply': '',
      'bg/btnCancel': '',
      'bg/group/lblGuildLv': '2',
      'bg/group/lblSum': '6/22',
    },
  },
  {
    name: 'asks first',
    player,
    event: 'GUILDDETAILS',
    payload: 2,
    reads: {
      'bg/btnJoin': '',
      'bg/btnFull': '',
      'bg/btnCancel': '',
      'bg/group/lblGuildLv': '4',
      'bg/group/lblSum': '7/26',
    },
  },
] satisfies Sample[]
