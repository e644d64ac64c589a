/*
 * Checks the pack page for a grown player: limits, prices, reward counts and the rebate tag.
 * Quoted path steps carry a pack's title where other samples use an index. The same valueLbl shows
 * a bare number such as 450 for some packs and an amount with 元, such as 6元, for others.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'packs',
    player: { grown: true },
    reads: {
      'time/timeLbl': '06天16小时',
      'scrollView/view/content/"每日战鼓"/limitLbl': '每日限购 0/1',
      'scrollView/view/content/"求仙小匣"/limitLbl': '每日限购 0/2',
      'scrollView/view/content/"求仙小匣"/btnBuy/price/valueLbl': '450',
      'scrollView/view/content/"求仙小匣"/wupin/0/num': '3',
      'scrollView/view/content/"求仙大匣"/limitLbl': '永久限购 0/3',
      'scrollView/view/content/"求仙大匣"/btnBuy/price/valueLbl': '1400',
      'scrollView/view/content/"先锋礼包"/btnBuy/price/valueLbl': '6元',
      'scrollView/view/content/"先锋礼包"/rebateTag/label': '300%',
      'scrollView/view/content/"破阵礼包"/wupin/2/num': '120',
      'scrollView/view/content/"破阵礼包"/btnBuy/price/valueLbl': '30元',
    },
  },
] satisfies Sample[]
