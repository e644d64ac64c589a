/*
 * Opens the rival popup by event; the rival's power of 107370 is three times one team's 35790.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'made-up',
    event: 'COMPETITIONINFOS',
    payload: -77,
    reads: {
      'rival/fight/power': '107370',
      'teams/team0/fight/power': '35790',
      'teams/team2/fight/power': '35790',
      'rival/PlayerAvatar/lvNode/lv': '40',
    },
  },
] satisfies Sample[]
