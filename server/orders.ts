import { DBMgr } from '#managers/DBMgr.ts'
import type { FinishedOrder, Order } from '#model/orders.ts'
import { monthStart } from './clock.ts'
import { entryOf } from './handlers.ts'
import { grant, type Items } from './items.ts'
import type { Player } from './Player.ts'
import { Goal, progress } from './progress.ts'
import { ensure } from './refusal.ts'
import type { Sales } from './types.ts'

/** What is sold: its kind, under which a feature lists it in `goods`, and what that needs to know. */
type Sale<K extends keyof Sales = keyof Sales> = { [Kind in K]: { kind: Kind; details: Sales[Kind] } }[K]

export interface OrderRecord {
  rechargeId: number
  sale: Sale
  /** In milliseconds. */
  paid?: number
  result?: FinishedOrder
}

declare module './types.ts' {
  interface Notes {
    /** By the order's id. */
    orders: Record<string, OrderRecord>
  }
}

/** What a paid order grants, and what else its confirmation says. */
export interface Delivery {
  items?: Items
  extra?: object
}

/** For every message that sells something for money: a row of `RechargeDB`, and what is delivered once it is paid. */
export function placeOrder({ uId, notes }: Player, rechargeId: number, sale: Sale): Order {
  if (!DBMgr.data.RechargeDB[rechargeId]) throw new Error(`RechargeDB has no row ${rechargeId}`)
  const orderId = `${uId}-${Object.keys(notes.orders).length + 1}`
  notes.orders[orderId] = { rechargeId, sale }
  return { rechargeId, orderId }
}

export function orderOf({ notes: { orders } }: Player, orderId: string): OrderRecord {
  const order = Object.hasOwn(orders, orderId) ? orders[orderId] : undefined
  ensure(order, '订单不存在')
  return order
}

/** In yuan. */
export function priceOf({ rechargeId }: OrderRecord): number {
  return DBMgr.data.RechargeDB[rechargeId]?.price ?? 0
}

/** An order is paid: the player gets what he bought, once, and hears of it. */
export function finishOrder(player: Player, orderId: string): FinishedOrder {
  const order = orderOf(player, orderId)
  ensure(!order.paid, '订单已支付')
  const { items = [], extra } = deliver(player, order.sale)
  const reward = grant(player, items)
  order.paid = player.now
  player.info.payTotalNum += priceOf(order)
  progress(player, Goal.RECHARGE, priceOf(order))
  const totals = { payTotalNum: player.info.payTotalNum, monthAmt: paidSince(player, monthStart(player.now)) }
  order.result = { ...extra, orderId, ...reward, ...totals }
  player.turn.push([player.uId], 100001, order.result)
  return order.result
}

/** Yuan that the player has paid since a time. */
export function paidSince({ notes }: Player, time: number): number {
  return Object.values(notes.orders)
    .filter(({ paid }) => paid && paid >= time)
    .reduce((sum, order) => sum + priceOf(order), 0)
}

function deliver<K extends keyof Sales>(player: Player, sale: Sale<K> | undefined): Delivery {
  const goods = sale && entryOf(player.turn, feature => feature.goods?.[sale.kind])
  ensure(goods, '商品暂未上架')
  return goods(player, sale.details)
}
