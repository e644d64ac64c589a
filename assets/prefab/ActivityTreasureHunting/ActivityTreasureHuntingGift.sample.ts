import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'open',
    player: { grown: true },
    reads: {
      'scrollView/view/content/0/limit/lab_1': '每日限购 0/1',
      'scrollView/view/content/1/reward/0/num': '3',
      'scrollView/view/content/1/limit/lab_1': '每日限购 0/3',
      'scrollView/view/content/1/btnBuy/price/lab_price': '120',
      'scrollView/view/content/2/btnBuy/price/lab_price': '6',
      'scrollView/view/content/3/reward/0/num': '45',
      'scrollView/view/content/3/limit/lab_1': '终身限购：0/3',
      'scrollView/view/content/3/btnBuy/price/lab_price': '30',
      'scrollView/view/content/0/btnBuy/price': '免费',
    },
  },
] satisfies Sample[]
