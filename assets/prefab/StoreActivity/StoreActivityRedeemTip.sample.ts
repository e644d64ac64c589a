/*
 * Opens the redeem tip on a chosen tier after filling the model by hand, once with plenty of
 * currency and once with none given.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { StoreActivityModel } from '#modules/StoreActivity/StoreActivityModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Returns a function so that the model is touched when the sample opens, not while the module
 * loads.
 */
const openTier = (tier: number) => () => {
  const model = StoreActivityModel.instance
  // Four purchases of 56203 use up its limit, hence 0/4 left below, while the untouched 56204
  // still reads 4/4.
  model.redeemData = { activityShopBuyMap: { 56203: { buyNum: 4 } } }
  model.redeemConfigpGradeMap = DBMgr.activityShopMap[model.curActivityId ?? 0] ?? []
  UIMgr.dispatch(UIEnums.STOREACTIVITYREDEEMTIP, 'STOREACTIVITYREDEEMTIP', tier)
}

export default [
  {
    name: 'rich',
    player: { checkpoint: 305, items: { 226: 5000 } },
    open: openTier(2),
    reads: {
      'huobi/huobiItem/lb': '5000',
      'content/56203/item1/ItemView/num': '60',
      'content/56203/item2/ItemView/num': '2',
      'content/56203/lb_progress': '0/4',
      'content/56204/lb_progress': '4/4',
      'content/56205/lb_progress': '3/3',
    },
  },
  {
    name: 'poor',
    player: { checkpoint: 305 },
    open: openTier(5),
    reads: {
      'content/56212/item1/ItemView/num': '480',
      'content/56213/item2/ItemView/num': '20',
      'content/56213/lb_progress': '1/1',
    },
  },
] satisfies Sample[]
