import { ItemEnums } from '#enums/ItemEnums.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { FinishedOrder, Order } from '#model/orders.ts'
import { num } from '#utils/num.ts'
import { monthStart } from './clock.ts'
import { entryOf } from './handlers.ts'
import { countOf, grant, type Items } from './items.ts'
import type { Player } from './Player.ts'
import { Goal, progress } from './progress.ts'
import { ensure } from './refusal.ts'
import type { Sales } from './types.ts'

/** What is sold: its kind, under which a feature lists it in `goods`, and what that needs to know. */
type Sale<K extends keyof Sales = keyof Sales> = { [Kind in K]: { kind: Kind; details: Sales[Kind] } }[K]

export interface OrderRecord {
  rechargeId: number
  sale: Sale
  /** When it was placed and when it was paid, in milliseconds. */
  placed: number
  paid?: number
  /** Its money came when the goods were gone, and went back as vouchers. */
  refunded?: boolean
  result?: FinishedOrder
}

declare module './types.ts' {
  interface Notes {
    /** By the order's id. */
    orders: Record<string, OrderRecord>
    /** Rows of `RechargeDB` that the player has ever bought. */
    productsBought: number[]
  }
}

/** What a paid order grants, and what else its confirmation says. */
export interface Delivery {
  items?: Items
  extra?: object
}

/** One kind of goods for money. */
export interface Goods<Details> {
  /** Asked when it is ordered and again when it is paid: other orders may have been paid in between. */
  isOnSale(player: Player, details: Details): boolean
  /** Marks it as bought. Nothing is to be marked before. */
  deliver(player: Player, details: Details): Delivery
}

/** Longer than the month whose sum is asked for. */
const ORDER_KEPT_MS = 40 * DAY_MS

/** For every message that sells something for money: a row of `RechargeDB`, and what is delivered once it is paid. */
export function placeOrder(player: Player, rechargeId: number, sale: Sale): Order {
  if (!DBMgr.data.RechargeDB[rechargeId]) throw new Error(`RechargeDB has no row ${rechargeId}`)
  ensureOnSale(player, sale)
  const { orders } = player.notes
  for (const [id, { placed, paid = placed }] of Object.entries(orders)) {
    if (paid < player.now - ORDER_KEPT_MS) delete orders[id]
  }
  const orderId = `${player.uId}-${player.nextId()}`
  orders[orderId] = { rechargeId, sale, placed: player.now }
  return { rechargeId, orderId }
}

/** The same at the price that an activity names. */
export function placeActivityOrder(player: Player, { id, pricingId }: Row<'activityDB'>, sale: Sale): Order {
  const pricing = DBMgr.data.PricingDB[pricingId]
  if (!pricing) throw new Error(`The activity ${id} has no price`)
  return placeOrder(player, pricing.rechargeId, sale)
}

export function orderOf({ notes: { orders } }: Player, orderId: string): OrderRecord {
  const order = Object.hasOwn(orders, orderId) ? orders[orderId] : undefined
  ensure(order, '订单不存在')
  return order
}

/** In yuan. */
function priceOf({ rechargeId }: OrderRecord): number {
  return DBMgr.data.RechargeDB[rechargeId]?.price ?? 0
}

export function vouchersFor(order: OrderRecord): Items {
  return [[ItemEnums.VOUCHER, Math.floor(priceOf(order) * num(DBMgr.setting('VOUCHER_PROPORTION')))]]
}

/** An order is paid: the player gets what he bought, once, and hears of it. If it is gone by now, he gets vouchers. */
export function finishOrder(player: Player, orderId: string): FinishedOrder {
  const order = orderOf(player, orderId)
  ensure(!order.paid, '订单已支付')
  order.refunded = !isOnSale(player, order.sale)
  const { items = [], extra } = order.refunded ? { items: vouchersFor(order) } : deliver(player, order.sale)
  const reward = grant(player, items)
  order.paid = player.now
  // refunded vouchers count when they are spent
  if (!order.refunded) countPayment(player, order)
  order.result = { ...extra, orderId, ...reward, ...paymentTotals(player) }
  player.turn.push([player.uId], 100001, order.result)
  return order.result
}

/** What a paid order brought. What the player has of it is counted anew, since he may have spent some by now. */
export function findPaidOrder(player: Player, orderId: string): FinishedOrder {
  const { result } = orderOf(player, orderId)
  ensure(result, '订单尚未支付')
  const counts = Object.keys(result.itemNumMap).map(item => [item, countOf(player, item)])
  return { ...result, itemNumMap: Object.fromEntries(counts), ...paymentTotals(player) }
}

function paymentTotals(player: Player): Pick<FinishedOrder, 'payTotalNum' | 'monthAmt'> {
  return { payTotalNum: player.info.payTotalNum, monthAmt: paidSince(player, monthStart(player.now)) }
}

function countPayment(player: Player, order: OrderRecord): void {
  const { productsBought } = player.notes
  if (!productsBought.includes(order.rechargeId)) productsBought.push(order.rechargeId)
  player.info.payTotalNum += priceOf(order)
  grant(player, [[ItemEnums.RECHARGE_POINT, priceOf(order)]])
  progress(player, Goal.RECHARGE, priceOf(order))
}

/** Yuan that the player has paid since a time, at most 40 days ago. */
export function paidSince({ notes }: Player, time: number): number {
  return Object.values(notes.orders)
    .filter(({ paid, refunded }) => paid && paid >= time && !refunded)
    .reduce((sum, order) => sum + priceOf(order), 0)
}

export function ensureOnSale(player: Player, sale: Sale): void {
  ensure(isOnSale(player, sale), '商品已售罄')
}

function goodsOf<K extends keyof Sales>(player: Player, kind: K): Goods<Sales[K]> {
  const goods = entryOf(player.turn, feature => feature.goods?.[kind])
  ensure(goods, '商品暂未上架')
  return goods
}

export function isOnSale<K extends keyof Sales>(player: Player, { kind, details }: Sale<K>): boolean {
  return goodsOf(player, kind).isOnSale(player, details)
}

function deliver<K extends keyof Sales>(player: Player, { kind, details }: Sale<K>): Delivery {
  return goodsOf(player, kind).deliver(player, details)
}
