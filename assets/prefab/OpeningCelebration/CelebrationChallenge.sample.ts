/*
 * Two samples of the seven-day challenge page: day 3 checks task rows, found by their quoted
 * caption, with progress, rewards and remaining time, while day 9 lies past the seven days.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'third',
    player: { grown: true, day: 3 },
    reads: {
      'scrollView/view/content/"领取挂机收益2次"/lab_1': '领取挂机收益2次',
      'scrollView/view/content/"领取挂机收益2次"/lab_2': '0/2',
      'scrollView/view/content/"领取挂机收益2次"/itemContent/ItemView/num': '20',
      'scrollView/view/content/"英雄升级15次"/lab_1': '英雄升级15次',
      'scrollView/view/content/"英雄升级15次"/lab_2': '0/15',
      'scrollView/view/content/"英雄升级15次"/itemContent/ItemView/num': '8',
      'scrollView/view/content/"快速战斗2次"/itemContent/ItemView/num': '1.2万',
      lab_timer: '16小时59分钟',
    },
  },
  { name: 'over', player: { grown: true, day: 9 } },
] satisfies Sample[]
