/*
 * Checks the task popup for a grown player on day 1. Rows are found by their task text; a count is
 * expected in full, as 0/50000, while a reward is shortened, as 2万.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'new',
    player: { grown: true, day: 1 },
    reads: {
      'scrollView/view/content/"今日挑战世界首领1次"/name': '今日挑战世界首领1次',
      'scrollView/view/content/"今日挑战世界首领1次"/count': '0/1',
      'scrollView/view/content/"今日挑战世界首领1次"/rewards': '20',
      'scrollView/view/content/"今日挑战世界首领3次"/count': '0/3',
      'scrollView/view/content/"今日单次伤害达到5万"/count': '0/50000',
      'scrollView/view/content/"今日单次伤害达到5万"/rewards': '2万',
    },
  },
] satisfies Sample[]
