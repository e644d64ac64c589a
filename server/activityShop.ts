/*
 * Buys goods from an activity's shop and drops purchase counts that no longer apply. A purchase
 * passes the tier, level and quantity checks before it is paid for, counted and granted. The
 * counts in `activityShopBuyMap` feed the tier and quantity checks of later purchases.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { isTierOpen } from '#modules/StoreActivity/rules.ts'
import { isLimited, priceOf } from '#modules/shop/rules.ts'
import { ensure, grant, openActivity, type Player, pay } from './kit.ts'

type Goods = Row<'activityShopDB'>

/** What `limitLevel` asks for, by the `type` of the goods. Goods of any other type stay locked. */
const levels: Partial<Record<number, (player: Player) => number>> = {
  1: ({ info }) => info.baseInfo.userLv,
  3: ({ notes }) => notes.treasureHunt.board.layerId,
}

export function buyActivityGoods(player: Player, goods: Goods, times: number) {
  openActivity(player, goods.getActivityId)
  player.info.activityShopBuyMap ??= {}
  const purchases = player.info.activityShopBuyMap
  // The total after this purchase: 2 already bought and `times` 3 give 5, which a `limitQuantity`
  // of 4 refuses for limited goods.
  const activityShopBuy = { id: goods.id, buyNum: (purchases[goods.id]?.buyNum ?? 0) + times }
  const price = priceOf(goods, undefined)
  const isOpen = isTierOpen(goods.grade, DBMgr.activityShopMap[goods.getActivityId] ?? [], purchases)
  ensure(isOpen, DBMgr.getLang(2197 /* 兑换上一档的奖励后即… */))
  // A `limitLevel` of 0 passes for every type; otherwise a type without an entry in `levels`
  // counts as level 0 and fails.
  ensure(!goods.limitLevel || (levels[goods.type]?.(player) ?? 0) >= goods.limitLevel, '等级不足')
  ensure(!isLimited(goods) || activityShopBuy.buyNum <= goods.limitQuantity, '超过了可购买的次数')
  pay(player, price ? [price] : [], times)
  purchases[goods.id] = activityShopBuy
  return { ...grant(player, goods.commodity, times), activityShopBuy }
}

export function forgetActivityPurchases({ info }: Player, which: (goods: Goods) => boolean): void {
  const purchases = info.activityShopBuyMap ?? {}
  for (const id of Object.keys(purchases)) {
    const goods = DBMgr.data.activityShopDB[id]
    // Purchases whose goods have left the table are dropped without asking `which`.
    if (!goods || which(goods)) delete purchases[id]
  }
}
