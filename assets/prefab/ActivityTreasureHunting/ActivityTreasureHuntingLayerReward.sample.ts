/*
 * Sample of the layer reward preview, checking both lists.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * Passed as the event's payload in place of a played game. On layer 4, the second entry of the
 * upper list is layer 6, while the lower list still begins at layer 2.
 */
const board = { layerId: 4, circleId: 1, openIdList: [], totalRunNum: 40 }

export default [
  {
    name: 'fourth layer',
    event: 'ACTICITYTREASUREHUNTINGLAYERREWARD',
    payload: board,
    player: { grown: true },
    reads: {
      'scrollview1/view/content/1/lab_1': '第6层',
      'scrollview1/view/content/1/item/ItemView/num': '3',
      'scrollview1/view/content/3/item/ItemView/num': '20',
      'scrollView2/view/content/0/lb_1': '第2层',
      'scrollView2/view/content/0/content/0/num': '70',
      'scrollView2/view/content/0/content/1/num': '3',
      'scrollView2/view/content/2/content/0/num': '90',
      'scrollView2/view/content/2/content/1/num': '4',
    },
  },
] satisfies Sample[]
