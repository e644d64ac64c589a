/*
 * Opens the exchange shop from the realm for two players and checks limits and prices for the
 * grown one.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { openFromRealm } from '#src/dev/realm.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Rows are addressed by position, as with `0`, or by a quoted ware name, which ties a check to its
 * ware even if the order changes.
 */
export default [
  {
    name: 'grown',
    player: { grown: true },
    open: openFromRealm(UIEnums.DAOYUNSHOP),
    reads: {
      'scrollView/view/content/"神话残魂"/item': '10',
      'huobi/huobiItem/lb': '200',
      'scrollView/view/content/0/limitLbl': '每日限购 0/1',
      'scrollView/view/content/"传说聚魂囊"/limitLbl': '本期限购 0/2',
      'scrollView/view/content/"传说聚魂囊"/price/num': '320',
      'scrollView/view/content/"神话残魂"/price/num': '240',
      'scrollView/view/content/"神话残魂"/discount/num': '8',
      'scrollView/view/content/"神髓"/limitLbl': '每日限购 0/2',
      'scrollView/view/content/"神髓"/price/num': '80',
    },
  },
  { name: 'new', player: { checkpoint: 507 }, open: openFromRealm(UIEnums.DAOYUNSHOP) },
] satisfies Sample[]
