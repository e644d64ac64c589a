import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'packs',
    player: { grown: true },
    reads: {
      'time/timeLbl': '06天16小时',
      'scrollView/view/content/0/limitLbl': '每日限购 0/1',
      'scrollView/view/content/1/limitLbl': '每日限购 0/2',
      'scrollView/view/content/1/btnBuy/price/valueLbl': '450',
      'scrollView/view/content/1/wupin/0/num': '3',
      'scrollView/view/content/2/limitLbl': '永久限购 0/3',
      'scrollView/view/content/2/btnBuy/price/valueLbl': '1400',
      'scrollView/view/content/3/btnBuy/price/valueLbl': '6元',
      'scrollView/view/content/3/rebateTag/label': '300%',
      'scrollView/view/content/4/wupin/2/num': '120',
      'scrollView/view/content/4/btnBuy/price/valueLbl': '30元',
    },
  },
] satisfies Sample[]
