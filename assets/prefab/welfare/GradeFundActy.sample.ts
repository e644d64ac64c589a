/*
 * Checks the level fund at two stages of progress. With no vouchers the buy button shows 68 yuan;
 * with 100 it shows the voucher price of 68, while the currency bar shows the 100 owned.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'new',
    player: { checkpoint: 110, level: 8, items: { 212: 0 } },
    reads: {
      'right/rows/view/content/0/badge/lb': '6级',
      'right/rows/view/content/0/free/ItemView/num': '20',
      'right/rows/view/content/0/paid/0/num': '180',
      'right/rows/view/content/1/badge/lb': '8级',
      'right/rows/view/content/2/paid/1/num': '20',
      'right/btnBuy/0': '68元',
    },
  },
  {
    name: 'several stages',
    player: { checkpoint: 510, level: 41, items: { 212: 100 } },
    reads: { 'right/btnBuy/voucher/voucherLbl': '68', 'huobi/item3/label': '100' },
  },
] satisfies Sample[]
