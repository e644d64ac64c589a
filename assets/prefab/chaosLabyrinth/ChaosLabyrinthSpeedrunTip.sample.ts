/*
 * Opens the speedrun popup with three double drops left and six of item 173 held.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'some',
    event: 'CHAOSLABYRINTHSPEEDRUNTIP',
    payload: { doubleCount: 3 },
    player: { items: { 173: 6 } },
    reads: { countLbl: '1', doubleLbl: '今日剩余双倍掉落：3次', 'btnSpeedrun/countLbl': '1', 'huobi/lb_2': '6/10' },
  },
] satisfies Sample[]
