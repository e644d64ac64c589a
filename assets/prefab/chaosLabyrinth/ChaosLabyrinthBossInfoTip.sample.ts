/*
 * Checks the boss popup, which takes a whole row of the reward table as its payload, not an id.
 */
import { rows } from '#db/ChaosLabyrinthCopyRewardDB.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'stage',
    event: 'CHAOSLABYRINTHBOSSINFOTIP',
    payload: rows[105],
    reads: { fightLbl: '45600', 'roleHead/HeroView/lv': '45级' },
  },
] satisfies Sample[]
