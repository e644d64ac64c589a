import { CommonParamDB, MoneytopupDB, RechargeDB } from '#db/index.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair, Row } from '#model/db.ts'
import type { FinishedOrder, Order } from '#model/orders.ts'
import { handlers } from './handlers.ts'
import type { Player } from './Player.ts'
import { Refusal, text, whole } from './refusal.ts'
import type { Turn } from './Turn.ts'

declare module './Player.ts' {
  interface Notes {
    /** By the order's id. */
    orders?: Record<string, { rechargeId: number /** In milliseconds. */; paid?: number; result?: FinishedOrder }>
  }
}

/** What was bought, by `type` of `RechargeDB`. */
const goods: Readonly<Record<number, (row: Row<'RechargeDB'>, player: Player) => readonly Pair[]>> = {
  4: ({ id, parameter }, { notes }) => {
    const { item = [], firstReward = [] } = MoneytopupDB[parameter] ?? {}
    const isFirst = !Object.values(notes.orders ?? {}).some(order => order.paid && order.rechargeId === id)
    return isFirst ? [...item, ...firstReward] : item
  },
}

export const orders = handlers({
  12602: (player, { id }) => {
    const row = MoneytopupDB[whole(id)]
    if (!row) throw new Refusal('没有这件商品')
    return placeOrder(player, row.money1)
  },

  12606: ({ notes }, { orderId }) => {
    const result = notes.orders?.[text(orderId)]?.result
    if (!result) throw new Refusal('订单尚未支付')
    return result
  },

  12607: (player, { gameOrderId }, turn) => {
    const orderId = text(gameOrderId)
    const { price = 0 } = RechargeDB[player.notes.orders?.[orderId]?.rechargeId ?? 0] ?? {}
    const { itemNumMap } = player.info
    const left =
      (itemNumMap[ItemEnums.VOUCHER] ?? 0) - Math.floor(price * Number(CommonParamDB.VOUCHER_PROPORTION?.value))
    if (left < 0) throw new Refusal('代金券不足')
    itemNumMap[ItemEnums.VOUCHER] = left
    return { shareResult: { finishOrderResultList: [finishOrder(player, orderId, turn)] } }
  },
})

/** For every message that sells something for money. */
export function placeOrder({ uId, notes }: Player, rechargeId: number): Order {
  notes.orders ??= {}
  const orderId = `${uId}-${Object.keys(notes.orders).length + 1}`
  notes.orders[orderId] = { rechargeId }
  return { rechargeId, orderId }
}

/** An order is paid: the player gets what he bought, once, and hears of it. */
export function finishOrder(player: Player, orderId: string, turn: Turn): FinishedOrder {
  const { info, notes } = player
  const all = notes.orders ?? {}
  const order = Object.hasOwn(all, orderId) ? all[orderId] : undefined
  const row = RechargeDB[order?.rechargeId ?? 0]
  if (!order || !row) throw new Refusal('订单不存在')
  if (order.paid) throw new Refusal('订单已支付')
  const sell = goods[row.type]
  if (!sell) throw new Refusal('商品暂未上架')
  const rewardMap: Record<string, number> = {}
  const itemNumMap: Record<string, number> = {}
  for (const [item, count] of sell(row, player)) {
    rewardMap[item] = (rewardMap[item] ?? 0) + Number(count)
    info.itemNumMap[item] = (info.itemNumMap[item] ?? 0) + Number(count)
    itemNumMap[item] = info.itemNumMap[item]
  }
  order.paid = turn.now
  info.payTotalNum += row.price
  order.result = {
    orderId,
    rewardMap,
    itemNumMap,
    payTotalNum: info.payTotalNum,
    monthAmt: paidInMonth(player, turn.now),
  }
  turn.push([player.uId], 100001, order.result)
  return order.result
}

function paidInMonth({ notes }: Player, now: number): number {
  const month = (time: number) => new Date(time).toISOString().slice(0, 7)
  return Object.values(notes.orders ?? {})
    .filter(({ paid }) => paid && month(paid) === month(now))
    .reduce((sum, { rechargeId }) => sum + (RechargeDB[rechargeId]?.price ?? 0), 0)
}
