/*
 * Shows the sign-in popup for a new player and for a grown one.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * Cells count from 0, so 13 is the fourteenth day. An amount of 5000 is written out, while 20000
 * is shortened to 2万.
 */
export default [
  {
    name: 'new',
    player: { checkpoint: 107, level: 8 },
    reads: {
      count: '0',
      total: '/30天',
      'scrollView/view/content/0/item/ItemView/num': '5000',
      'scrollView/view/content/1/item/ItemView/num': '2',
      'scrollView/view/content/5/item/ItemView/num': '2万',
      'scrollView/view/content/6/item/ItemView/num': '5',
      'scrollView/view/content/13/item/ItemView/num': '10',
    },
  },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
