/*
 * Sells the goods of open activities and clears purchase counts when their limits run out. Daily,
 * weekly and monthly limits follow the calendar, while a new run clears all counts of its own
 * activity.
 */
import { Limit } from '#modules/shop/rules.ts'
import { buyActivityGoods, forgetActivityPurchases } from '#server/activityShop.ts'
import { count, defineFeature, ensure, openActivity, periodStart, row } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** When the month began in which the monthly limits were last reset. */
    activityShop: { month: number }
  }
}

export default defineFeature({
  info: { activityShopBuyMap: {} },
  notes: { activityShop: { month: 0 } },
  messages: {
    14315(player, ask) {
      openActivity(player, ask.activityId)
      return { activityShopBuyMap: player.info.activityShopBuyMap ?? {} }
    },

    14316(player, ask) {
      const goods = row('activityShopDB', ask.id)
      // The goods must belong to the activity that was asked for, or an open activity would give
      // access to another one's goods.
      ensure(goods.getActivityId === openActivity(player, ask.activityId).id, '商品已下架')
      return buyActivityGoods(player, goods, count(ask.num))
    },
  },

  newDay(player) {
    const month = periodStart(player, 'month')
    // Comparing month starts resets monthly limits even if the player's first day in the month is
    // the 5th.
    const isNewMonth = player.notes.activityShop.month !== month
    player.notes.activityShop.month = month
    forgetActivityPurchases(
      player,
      ({ limitType }) => limitType === Limit.DAILY || (isNewMonth && limitType === Limit.MONTHLY),
    )
  },
  newWeek: player => forgetActivityPurchases(player, ({ limitType }) => limitType === Limit.WEEKLY),
  newRun: (player, { id }) => forgetActivityPurchases(player, ({ getActivityId }) => getActivityId === id),
})
