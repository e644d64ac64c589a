/*
 * Shows the enhancement page for a grown player, and its locks for a new one.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'open', player: { grown: true } },
  {
    name: 'locked',
    reads: {
      'scrollView/view/content/item1/lock/lab': '通关2-9后开启',
      'scrollView/view/content/item2/lock/lab': '通关3-9后开启',
    },
  },
] satisfies Sample[]
