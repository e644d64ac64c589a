/*
 * Checks the summary of activities for a player midway, and opens it without checks for one after
 * its end. The rows read here use `state2`, which has two goals, each shown as gathered out of
 * total.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'under way',
    player: { checkpoint: 305 },
    main: true,
    reads: {
      'scrollView/view/content/1/state2/goal1/progressLbl': '0/42',
      'scrollView/view/content/1/state2/goal2/progressLbl': '0/2250',
      'scrollView/view/content/4/state2/goal1/progressLbl': '0/10',
      'scrollView/view/content/4/state2/goal2/progressLbl': '0/680',
      'scrollView/view/content/5/state2/goal2/progressLbl': '0/440',
      'scrollView/view/content/6/state2/goal1/progressLbl': '0/11',
      timeLbl: '剩余时间:13天16小时',
    },
  },
  { name: 'after its end', player: { grown: true }, main: true },
] satisfies Sample[]
