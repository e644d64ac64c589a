/*
 * Opens the task list for a grown player and checks the point milestones and one unfinished task.
 * Milestones are addressed by id, tasks by their quoted text.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'grown',
    player: { grown: true },
    reads: {
      'reward/content/56300/lb_1': '100',
      'reward/content/56300/reward/ItemView/num': '40',
      'reward/content/56301/lb_1': '200',
      'reward/content/56302/reward/ItemView/num': '120',
      'reward/content/56304/lb_1': '500',
      'scrollView/view/content/"领取挂机收益3次"/lb_1': '领取挂机收益3次',
      'scrollView/view/content/"领取挂机收益3次"/lb_2': '0/3',
      'scrollView/view/content/"领取挂机收益3次"/content/0/num': '10',
      'scrollView/view/content/"领取挂机收益3次"/content/1/num': '5000',
    },
  },
] satisfies Sample[]
