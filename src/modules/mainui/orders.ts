import { platform } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { IndulgeMgr } from '#managers/IndulgeMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { GubaoResult, HeroResult, OrnamentRecord } from '#model/LoginSnapshot.ts'
import type { FinishedOrder } from '#model/orders.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import type { MainUI } from '#src/MainUI.ts'
import { num } from '#utils/num.ts'

declare module '#types' {
  interface Messages {
    /** The player was shown the offer for those who have paid much. */
    12608: { ask: object; answer: object }
  }
}

/** On a server of this age, in days, less counts as much. */
const YOUNG_SERVER_DAYS = 7

/** What some orders bring beside items. */
interface PaidOrder extends Partial<FinishedOrder> {
  shareResult?: { addHeroRetList?: readonly HeroResult[]; addGubaoRetList?: readonly GubaoResult[] }
  addOrnamentsList?: readonly OrnamentRecord[]
}

/** The news of an order may come by several ways. `shared` is what a reply says of all its orders. */
export function rechargeCb(screen: MainUI, order: PaidOrder, shared?: object): void {
  const { orderId } = order
  if (orderId && screen._orders.has(orderId)) return
  if (orderId) screen._orders.add(orderId)
  applyOrder(order, shared)
  if (order.payTotalNum) screen.updateFirstRechargeEffect()
  screen.checkHighValueUserShow(true)
}

function applyOrder(order: PaidOrder, shared?: object): void {
  const user = UserModel.instance
  const { rewardMap, itemNumMap, shareResult, addOrnamentsList, payTotalNum, monthAmt } = order
  if (rewardMap && Object.keys(rewardMap).length) TipMgr.modifyRewardDataTip(rewardMap, shareResult ?? shared)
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

const highValueKey = () => `highValue${UserModel.instance.uId}`
const hasHighValueOffer = () => Global.platform?.isOfficial && !Global.audit

function setHighValueBadge(on: boolean): void {
  platform.storage.set(highValueKey(), on ? '1' : '0')
  RedMgr.updateRed(RedMgr.FRIEND)
}

/** Whoever has paid much gets a badge, and with `show` the window of the offer, once. */
export function checkHighValueUserShow(show = false): void {
  const user = UserModel.instance
  if (!hasHighValueOffer() || user.highValueUserCreateTime) return
  const [onYoungServer, later] = DBMgr.setting('HIGH_VALUE_USER_RECHARGE').split('|')
  if (user.payTotalNum < num(SceneModel.getOpenSeverDay() <= YOUNG_SERVER_DAYS ? onYoungServer : later)) return
  setHighValueBadge(true)
  if (!show) return
  UIMgr.show(UIEnums.HEIGHVALUEUSERTIP)
  Http.send(12608, {}, () => {
    user.highValueUserCreateTime = Math.floor(user.servertime / SECOND_MS)
  })
}

/** The badge goes when the offer has run out. */
export function checkHighValueRed(): void {
  if (hasHighValueOffer() && platform.storage.get(highValueKey()) === '1')
    setHighValueBadge(SceneModel.isShowHeighValueBtn())
}
