/*
 * Lists two sample states for the recharge page that differ only in the count of item 212. With
 * none, the fourth card reads 128元; with 128 its voucher label shows, while the 328 card still
 * asks money.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'money',
    player: { checkpoint: 210, items: { 212: 0 } },
    reads: {
      'content/item1/btnBuy/money': '6元',
      'content/item2/btnBuy/money': '30元',
      'content/item3/btnBuy/money': '68元',
      'content/item4/btnBuy/money': '128元',
      'content/item5/btnBuy/money': '328元',
      'content/item6/btnBuy/money': '648元',
      'content/item6/gold/num': '6480',
      'content/item6/num1': '6480',
    },
  },
  {
    name: 'vouchers',
    player: { checkpoint: 210, items: { 212: 128 } },
    reads: { 'content/item4/btnBuy/voucher/voucherLbl': '128', 'content/item5/btnBuy/money': '328元' },
  },
] satisfies Sample[]
