/*
 * Opens the beast window for a grown player, a newcomer and the second term. The marker reads pair
 * a reward count with its percentage, and the same 25% mark gives 120 to the grown player but 80
 * to the newcomer.
 */
import type { Sample } from '#src/dev/sample.ts'

const NEWCOMER = { checkpoint: 507, level: 32, heroLevel: 40 }

export default [
  {
    name: 'grown',
    player: { grown: true },
    reads: {
      'right/rank2/hurtLbl': /^40%/,
      'right/rank2/shareLbl': '超越43%的玩家',
      'left/btn1/timeLbl': '6天16时',
      'right/rank2/rankLbl': '第22名',
      'right/btnReward/countLbl': '0/7',
      timesRt: '剩余挑战次数：2/3',
      'strip/markers/0': '50 10%',
      'strip/markers/1': '120 25%',
      'strip/markers/3': '70 70%',
    },
  },
  {
    name: 'new',
    player: NEWCOMER,
    reads: { timesRt: '剩余挑战次数：3/3', 'strip/markers/1': '80 25%', 'strip/markers/2': '30 45%' },
  },
  // the second term, in which the players stand around the beast
  { name: 'shared', player: { grown: true, day: 8 } },
] satisfies Sample[]
