/*
 * Sample of the odds window, checking amounts and chances in all three rings.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * Chances are expected with two decimals even when whole, as in 30.00%.
 */
export default [
  {
    name: 'open',
    player: { grown: true },
    reads: {
      'content/item1/scrollView/view/content/0/icon/ItemView/num': '5',
      'content/item1/scrollView/view/content/0/lab_1': '30.00%',
      'content/item1/scrollView/view/content/3/lab_1': '12.00%',
      'content/item1/scrollView/view/content/5/lab_1': '3.00%',
      'content/item2/scrollView/view/content/2/icon/ItemView/num': '15',
      'content/item2/scrollView/view/content/2/lab_1': '18.00%',
      'content/item3/scrollView/view/content/0/lab_1': '35.00%',
    },
  },
] satisfies Sample[]
