/*
 * Opens the rank rewards with a payload built here, once for a placed player and once for an
 * unplaced one.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * A rank of 0 stands for a player without a place.
 */
const ranking = (userRank: number) => ({ rankList: [], userRank, points: 0 })

/**
 * Rank 7 falls in the 4-10 band, the row at index 3.
 */
export default [
  {
    name: 'ranked',
    event: 'STOREACTIVITYRANKREWARD',
    payload: ranking(7),
    player: { checkpoint: 305 },
    reads: {
      'scrollView/view/content/0/content/0/num': '800',
      'scrollView/view/content/0/content/1/num': '30',
      'scrollView/view/content/1/content/1/num': '21',
      'scrollView/view/content/3/lab_rank': '4-10',
      'scrollView/view/content/4/lab_rank': '11-20',
      'scrollView/view/content/4/content/2/num': '240',
      'my/rank/lab_rank': '7',
      'my/rank/content/0/num': '270',
      'my/rank/content/1/num': '11',
    },
  },
  { name: 'unranked', event: 'STOREACTIVITYRANKREWARD', payload: ranking(0), player: { checkpoint: 305 } },
] satisfies Sample[]
