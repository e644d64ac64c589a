/*
 * Shows the task screen at its first stage, on a locked stage reached by tapping the third tab,
 * and during the seal effect. Its reads cover the bonus texts, the reward counts and the progress
 * of the tasks.
 */
import { TianDaoTask } from '#modules/tianDaoTask/TianDaoTask.ts'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [
  {
    name: 'first',
    player: { checkpoint: 110, level: 8 },
    reads: {
      'middle/item1': '生命： +100',
      'middle/item2': '攻击： +10',
      'middle/item3': '物理防御： +4',
      'right/task/progress/need': '/4',
      'right/task/scrollView/view/content/0/content/ItemView/num': '50',
      'right/task/scrollView/view/content/0/progress': '10/10',
      'right/task/scrollView/view/content/2/progress': '0/3',
      'right/task/scrollView/view/content/2/content/ItemView/num': '2',
    },
  },
  {
    name: 'locked',
    player: { checkpoint: 110 },
    after: tapping('zhuanPan/tabItem3'),
    reads: { 'middle/item1': '生命： +400', 'middle/item3': '物理防御： +16' },
  },
  {
    name: 'seal',
    player: { checkpoint: 110 },
    after(root) {
      // The effect node starts inactive and hides everything below it, so it must be switched on
      // before the step runs.
      root.need('effect').active = true
      root.need('', TianDaoTask).showEffectStep1()
    },
  },
] satisfies Sample[]
