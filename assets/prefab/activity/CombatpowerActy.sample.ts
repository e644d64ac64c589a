/*
 * Checks the combat power event for a grown and a new player: the tiers of the strip and, for the
 * new one, the targets too. Amounts from ten thousand up read in units of 万, so 11000 shows as
 * 1.1万 while 8000 stays as it is.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'grown',
    player: { grown: true },
    reads: {
      'LevelsReward/reward/0/lb_1': '3万',
      'LevelsReward/reward/3/lb_1': '6万',
      'LevelsReward/reward/4/lb_1': '8万',
      'LevelsReward/reward/4/content/ItemView/num': '8',
    },
  },
  {
    name: 'new',
    player: { checkpoint: 210, level: 12 },
    reads: {
      'LevelsReward/reward/1/lb_1': '1.5万',
      'LevelsReward/reward/2/content/ItemView/num': '3',
      'scrollView/view/content/0/lb_1': '战力达到8000',
      'scrollView/view/content/1/lb_1': '战力达到1.1万',
      'scrollView/view/content/0/itemContent/0/num': '20',
      'scrollView/view/content/2/itemContent/1/num': '1万',
      timeLbl: '剩余时间:13天16小时',
    },
  },
] satisfies Sample[]
