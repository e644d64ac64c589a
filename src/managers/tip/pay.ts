import { Feature } from '#enums/Feature.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { isLeftOut } from '#model/scene/activities.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { num, sameId } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { showTip } from './notices.ts'

/** Runs once, when an order is finished. The record of another order says nothing about this one. */
export function whenPaid(orderId: string, run: (order: object) => void): void {
  const settled = (order: object) => {
    if ('orderId' in order && !sameId(String(order.orderId), orderId)) return
    MsgMgr.off('RECHARGECB', settled)
    run(order)
  }
  MsgMgr.on('RECHARGECB', settled)
}

/** Rows of `RechargeDB` that vouchers are paying for right now. */
const productsBeingPaid = new Set<number>()

function payWithVouchers(product: number, orderId: string): void {
  productsBeingPaid.add(product)
  Http.track(
    () => Http.send(12607, { gameOrderId: orderId }),
    () => productsBeingPaid.delete(product),
  )
}

/**
 * Pays an order that the server has made, with vouchers when they suffice. `cb` gets the order once it is finished.
 * Whoever taps again on a slow line has a second order by then, which is not paid.
 */
export function rechargeCheckTip(rechargeId: Num, orderId: string, cb?: (order: object) => void): void {
  const row = DBMgr.row('RechargeDB', rechargeId)
  if (!row) return
  const usesVouchers = UserModel.instance.isEnoughVoucher(row.price)
  if (usesVouchers && productsBeingPaid.has(row.id)) {
    showTip('上一笔支付尚未完成，请稍候')
    return
  }
  if (cb) whenPaid(orderId, cb)
  if (usesVouchers) payWithVouchers(row.id, orderId)
  else Global.platform?.pay(num(rechargeId), orderId)
}

/** The first page of the top-up window. */
export function showPayUI(cb?: () => void): void {
  const [page] = SceneModel.openPayUIList()
  if (page) UIMgr.show(page.moduleName, cb)
  // without a page the player hears when topping up opens
  else SceneModel.funOpen(Feature.RECHARGE, true)
}

/** The page of the first of these activities that runs and that the player has not paid for yet. */
export function jumpCanPayPage(activities: readonly Num[], cb?: () => void): void {
  const bought = UserModel.instance.rechargeMap
  const open = activities
    .flatMap(id => DBMgr.data.activityDB[id] ?? [])
    .find(row => ActivityModel.activityIsValid(row.id) && !(row.id in bought) && !isLeftOut(row))
  const window = open && SceneModel.activityUIMap[open.activityId]
  if (window) UIMgr.show(window, cb)
  else showPayUI(cb)
}
