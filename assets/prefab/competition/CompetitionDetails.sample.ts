/*
 * Ends a made-up series with given match results and opens its details window, then states the
 * score texts expected.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { endSampleSeries } from '#src/dev/competition.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Returns a callback, so the series ends when the sample opens and not when this list is built.
 */
const open = (results: number[]) => () => {
  endSampleSeries(results)
  UIMgr.dispatch(UIEnums.COMPETITIONDETAILS, 'COMPETITIONDETAILS')
}

export default [
  {
    name: 'won',
    player: { grown: true },
    open: open([1, 1]),
    reads: {
      'right/score/change': '(-0)',
      'left/score/lb': '1042',
      'left/score/change': '(+42)',
      'right/score/lb': '1316',
    },
  },
  { name: 'lost', player: { grown: true }, open: open([1, 0, 0]), reads: { 'left/score/change': '(-8)' } },
] satisfies Sample[]
