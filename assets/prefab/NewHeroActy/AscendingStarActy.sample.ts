/*
 * Checks the star rewards for a new and a grown player. List rows are addressed by index, and the
 * row at index 0 asks for 4 stars while index 3 asks for 7. The time is an exact text, so it holds
 * only while the clock and the event's end stay equally far apart.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'new',
    player: { checkpoint: 307 },
    reads: {
      timeLbl: '06天16小时',
      'scrollView/view/content/0/descLbl': '蚩尤达到4星',
      'scrollView/view/content/0/proLbl': '(0/4)',
      'scrollView/view/content/0/wupin/1/num': '30',
      'scrollView/view/content/2/wupin/2/num': '200',
      'great/proLbl': '(0/6)',
    },
  },
  {
    name: 'grown',
    player: { grown: true },
    reads: {
      'scrollView/view/content/3/descLbl': '蚩尤达到7星',
      'scrollView/view/content/3/wupin/0/num': '100',
      'scrollView/view/content/4/wupin/0/num': '8',
    },
  },
] satisfies Sample[]
