/*
 * Shows the battle log without records and after one series.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { openAfterSeries } from '#src/dev/competition.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty', player: { checkpoint: 501 } },
  {
    name: 'series',
    player: { grown: true },
    // Plays a series first, so the list has a row to read.
    open: wait => openAfterSeries(UIEnums.COMPETITIONHISTORY, wait),
    reads: { 'scrollView/view/content/sprite/score': '+37', 'scrollView/view/content/sprite/time': '0分钟前' },
  },
] satisfies Sample[]
