/*
 * Checks the trial for a new and a grown player. The new one has dealt no harm yet, so harmLbl
 * reads 0, while the reward tiers already show their goals, from 2万 at index 0 to 50万 at index 4.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'new',
    player: { checkpoint: 307 },
    reads: {
      'left/attGroup/attLbl0': '·全队攻击提升12%',
      'left/attGroup/attLbl1': '·全队生命提升13%',
      'left/attGroup/attLbl2': '·首领攻击降低2%',
      'left/timeLbl': '06天16小时',
      harmLbl: '0',
      'rewardGroup/0/targetLbl': '2万',
      'rewardGroup/0/wupin/ItemView/num': '20',
      'rewardGroup/1/targetLbl': '6万',
      'rewardGroup/3/targetLbl': '25万',
      'rewardGroup/3/wupin/ItemView/num': '40',
      'rewardGroup/4/targetLbl': '50万',
    },
  },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
