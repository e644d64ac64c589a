/*
 * Checks the Gui Xu fund for a new player, with badges that count floors from 4 to 20 over the
 * first five rows, and shows a later mountain.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'new',
    player: { checkpoint: 210, storey: 1003 },
    reads: {
      'right/rows/view/content/0/badge/lb': '4层',
      'right/rows/view/content/0/free/ItemView/num': '100',
      'right/rows/view/content/0/paid/0/num': '120',
      'right/rows/view/content/4/badge/lb': '20层',
      'right/btnBuy/voucher/voucherLbl': '30',
    },
  },
  { name: 'third mountain', player: { checkpoint: 510, storey: 3009 } },
] satisfies Sample[]
