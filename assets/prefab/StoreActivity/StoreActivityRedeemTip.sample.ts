import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { StoreActivityModel } from '#modules/StoreActivity/StoreActivityModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const openTier = (tier: number) => () => {
  const model = StoreActivityModel.instance
  model.redeemData = { activityShopBuyMap: { 56203: { buyNum: 4 } } }
  model.redeemConfigpGradeMap = DBMgr.activityShopMap[model.curActivityId ?? 0] ?? []
  UIMgr.dispatch(UIEnums.STOREACTIVITYREDEEMTIP, 'STOREACTIVITYREDEEMTIP', tier)
}

export default [
  { name: 'rich', player: { checkpoint: 305, items: { 226: 5000 } }, open: openTier(2) },
  { name: 'poor', player: { checkpoint: 305 }, open: openTier(5) },
] satisfies Sample[]
