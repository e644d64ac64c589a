import { IndulgeMgr } from '#managers/IndulgeMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { GubaoResult, HeroResult, OrnamentRecord } from '#model/LoginSnapshot.ts'
import type { FinishedOrder } from '#model/orders.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'

/** What some orders bring beside items. */
interface PaidOrder extends Partial<FinishedOrder> {
  shareResult?: { addHeroRetList?: readonly HeroResult[]; addGubaoRetList?: readonly GubaoResult[] }
  addOrnamentsList?: readonly OrnamentRecord[]
}

/** Takes in what was paid for and shows it. `shared` is what the reply says of all its orders. */
export function takeIn(order: PaidOrder, shared?: object): void {
  const user = UserModel.instance
  const { rewardMap = {}, itemNumMap = {}, shareResult, addOrnamentsList, payTotalNum, monthAmt } = order
  if (Object.keys(rewardMap).length) TipMgr.modifyRewardDataTip(rewardMap, shareResult ?? shared)
  user.updateItem(itemNumMap)
  user.updateHero(shareResult?.addHeroRetList)
  user.updateGubaoMap(shareResult?.addGubaoRetList)
  if (addOrnamentsList) user.updateOrnament(addOrnamentsList)
  if (monthAmt) IndulgeMgr.monthAmt = monthAmt
  if (!payTotalNum) return
  user.payTotalNum = payTotalNum
  IndulgeMgr.payTotalNum = payTotalNum
  SceneModel.chargeCmpEvt()
}
