/*
 * Checks the ranking page in both stages, and in the second also taps an entry's arrow to unfold
 * its teams. A path to a rewards row reads its counts together, so '400 20 3' stands for three
 * rewards.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

/**
 * The second stage pays the leader double the first: 800 40 6 against 400 20 3.
 */
export default [
  {
    name: 'first stage',
    player: { grown: true, day: 2 },
    reads: {
      'rank/scrollView/view/content/0/main/hasBody/rewards': '400 20 3',
      'rank/scrollView/view/content/2/main/hasBody/rewards': '230 11 2',
      'rank/scrollView/view/content/3/main/lab_rank': '4',
      'rank/myRank/hasRank/damageLbl': '15万',
      'rank/myRank/hasRank/rankLbl': '14',
      'rank/myRank/hasRank/rewards': '130 6',
    },
  },
  {
    name: 'teams',
    player: { grown: true, day: 5 },
    after: tapping('rank/scrollView/view/content/item/main/hasBody/dk_paihangbang_xiala2'),
    reads: {
      'rank/scrollView/view/content/0/main/hasBody/rewards': '800 40 6',
      'rank/scrollView/view/content/1/main/hasBody/rewards': '600 30 5',
    },
  },
] satisfies Sample[]
