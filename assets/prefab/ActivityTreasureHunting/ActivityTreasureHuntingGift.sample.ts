/*
 * Sample of the gift window, checking limits, amounts and prices.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * Packs are addressed by their quoted name, so their order may change. The free pack is read at
 * `price` as a whole, since it shows a word instead of a number.
 */
export default [
  {
    name: 'open',
    player: { grown: true },
    reads: {
      'scrollView/view/content/"每日小铲"/limit/lab_1': '每日限购 0/1',
      'scrollView/view/content/"探宝行囊"/reward/0/num': '3',
      'scrollView/view/content/"探宝行囊"/limit/lab_1': '每日限购 0/3',
      'scrollView/view/content/"探宝行囊"/btnBuy/price/lab_price': '120',
      'scrollView/view/content/"寻古礼包"/btnBuy/price/lab_price': '6',
      'scrollView/view/content/"掘地礼包"/reward/0/num': '45',
      'scrollView/view/content/"掘地礼包"/limit/lab_1': '终身限购：0/3',
      'scrollView/view/content/"掘地礼包"/btnBuy/price/lab_price': '30',
      'scrollView/view/content/"每日小铲"/btnBuy/price': '免费',
    },
  },
] satisfies Sample[]
