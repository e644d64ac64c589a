/*
 * One sample at checkpoint 110, where chest 1-10 should be the third row with its three reward
 * amounts.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'some',
    player: { checkpoint: 110 },
    reads: {
      'UIScrollView/view/content/0/lb': '通关宝箱 1-3',
      'UIScrollView/view/content/2/lb': '通关宝箱 1-10',
      'UIScrollView/view/content/2/content': '5 200 40',
    },
  },
] satisfies Sample[]
