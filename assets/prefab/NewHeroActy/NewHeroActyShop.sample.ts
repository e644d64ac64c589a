/*
 * Checks the event shop for a grown player: the first purse, limits, prices and amounts. Some
 * goods are addressed by title and others by index, so reordering the goods breaks the reads at 2
 * and 6. Large amounts are expected in short form, as in 1万.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'goods',
    player: { grown: true },
    reads: {
      'huobi/item0/label': '200',
      'scrollView/view/content/"蚩尤碎片"/wupin/ItemView/num': '5',
      'scrollView/view/content/"蚩尤碎片"/limitLbl': '限购 0/8',
      'scrollView/view/content/"蚩尤碎片"/btnBuy/price/valueLbl': '50',
      'scrollView/view/content/"虎魄刀"/btnBuy/price/valueLbl': '300',
      'scrollView/view/content/2/limitLbl': '限购 0/10',
      'scrollView/view/content/"精魄"/btnBuy/price/valueLbl': '20',
      'scrollView/view/content/"铜钱"/wupin/ItemView/num': '1万',
      'scrollView/view/content/6/btnBuy/price/valueLbl': '160',
    },
  },
] satisfies Sample[]
