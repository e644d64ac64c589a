/*
 * Checks the sign-in page: day 1 is at index 0, and day 7 lies outside the list. In the paths the
 * first content is the list's, the second the cell's own inner node.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'first',
    player: { grown: true },
    reads: {
      'scrollView/view/content/0/content/day/dayLbl': '1',
      'scrollView/view/content/0/content/wupin/1/num': '2万',
      'scrollView/view/content/1/content/wupin/0/num': '40',
      'scrollView/view/content/3/content/wupin/1/num': '100',
      'sevenGroup/day/dayLbl': '7',
      'sevenGroup/wupin/0/num': '5',
      'sevenGroup/wupin/1/num': '20',
      'sevenGroup/wupin/2/num': '200',
    },
  },
] satisfies Sample[]
