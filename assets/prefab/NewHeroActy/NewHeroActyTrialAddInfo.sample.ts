/*
 * Checks the bonus table by row; the first row's attack bonus is the 12% that the trial page shows
 * a new player.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'new',
    player: { checkpoint: 307 },
    reads: {
      'scrollView/view/content/0/attLbl0': '全队攻击提升12%',
      'scrollView/view/content/3/attLbl1': '全队生命提升22%',
      'scrollView/view/content/5/attLbl2': '首领攻击降低12%',
    },
  },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
