/*
 * Raises the reward list once with a rank and once without. Rank 4 falls into the band 4-5 at
 * index 3, so the own reward must repeat that row's 150 30.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'ranked',
    event: 'GUILDBOSSRANKREWARD',
    payload: { rankNum: 4 },
    reads: {
      'scrollView/view/content/0/rewards': '300 60',
      'scrollView/view/content/3/rankLbl': '4-5',
      'scrollView/view/content/3/rewards': '150 30',
      'scrollView/view/content/4/rankLbl': '6-10',
      'my/hasReward/rank': '4',
      'my/hasReward/rewards': '150 30',
    },
  },
  { name: 'unranked', event: 'GUILDBOSSRANKREWARD', payload: {}, reads: { 'my/hasReward': '' } },
] satisfies Sample[]
