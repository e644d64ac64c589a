/*
 * Two samples of the growth task page. Checkpoint 107 shows as 7/10 on the task for stage 1-10,
 * and going from day 1 to day 5 takes the countdown from nine days to five.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'first',
    player: { checkpoint: 107, day: 1 },
    reads: {
      lab_timer: '剩余时间:09天16小时',
      'scrollView/view/content/"登录游戏1天"/lab_2': '1/1',
      'scrollView/view/content/"通关主线1-10"/lab_1': '通关主线1-10',
      'scrollView/view/content/"通关主线1-10"/lab_2': '7/10',
      'scrollView/view/content/"英雄升级10次"/lab_2': '0/10',
      'scrollView/view/content/"英雄升级10次"/itemContent/0/num': '8000',
      'scrollView/view/content/"领取挂机收益2次"/itemContent/0/num': '30',
      'scrollView/view/content/"完成七日挑战2次"/lab_1': '完成七日挑战2次',
    },
  },
  { name: 'fifth', player: { grown: true, day: 5 }, reads: { lab_timer: '剩余时间:05天16小时' } },
] satisfies Sample[]
