import { DBMgr } from '#managers/DBMgr.ts'
import { isLimited, priceOf } from '#modules/shop/rules.ts'
import { defineFeature, runningActivity } from '#server/kit.ts'

const TEMPLATE = 38

/** The shop of the new-hero event sells like every activity's. Its badge tells of free goods. */
export default defineFeature({
  badges(player) {
    const activity = runningActivity(player, TEMPLATE)
    if (!activity) return {}
    const bought = player.info.activityShopBuyMap ?? {}
    const hasFreeGoods = DBMgr.activityShopMap[activity.id]?.some(
      goods => !priceOf(goods, undefined) && isLimited(goods) && (bought[goods.id]?.buyNum ?? 0) < goods.limitQuantity,
    )
    return { [activity.id]: hasFreeGoods ?? false }
  },
})
