/*
 * Checks the grown player's task window, finding rows by their quoted caption rather than by
 * position and reading their progress, reward counts and refresh note.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'open',
    player: { grown: true },
    reads: {
      'scrollView/view/content/"领取挂机收益1次"/lb_2': '0/1',
      'scrollView/view/content/"领取挂机收益1次"/content/0/num': '2',
      'scrollView/view/content/"领取挂机收益1次"/content/1/num': '5',
      'scrollView/view/content/"探宝3次"/lb_1': '探宝3次',
      'scrollView/view/content/"探宝3次"/lb_2': '0/3',
      label: '每日05:00:00刷新任务',
    },
  },
] satisfies Sample[]
