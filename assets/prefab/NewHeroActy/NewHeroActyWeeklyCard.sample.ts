/*
 * One sample checks the weekly card page for a grown player. Numbers in the paths pick list rows
 * by position, counted from 0, so row 3 carries day 4.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'card',
    player: { grown: true },
    reads: {
      'time/timeLbl': '06天16小时',
      'scrollView/view/content/0/lvBgImg/dayLbl': '1天',
      'scrollView/view/content/0/wupin1/ItemView/num': '1万',
      'scrollView/view/content/0/wupin2/0/num': '2',
      'scrollView/view/content/0/wupin2/1/num': '120',
      'scrollView/view/content/1/wupin2/0/num': '60',
      'scrollView/view/content/3/lvBgImg/dayLbl': '4天',
      'rightPanel/btnBuy/label': '30元',
      'rightPanel/btnGray': '',
    },
  },
] satisfies Sample[]
