/*
 * One sample checks the welfare page for a grown player: payment captions, reward counts, the day
 * 2 opening notice and the five-day target of the big reward.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'days',
    player: { grown: true },
    reads: {
      'scrollView/view/content/0/payLbl': '充值6元',
      'scrollView/view/content/0/wupin2/0/num': '30',
      'scrollView/view/content/1/stateLbl': '第2天开启',
      'scrollView/view/content/1/wupin1/ItemView/num': '40',
      'scrollView/view/content/2/payLbl': '充值12元',
      'scrollView/view/content/3/wupin1/ItemView/num': '60',
      'bigReward/days/targetLbl': '/5',
    },
  },
] satisfies Sample[]
