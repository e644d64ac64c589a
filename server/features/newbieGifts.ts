/*
 * Sells gifts for real money and gives out a daily free box while the server is young. Purchase
 * counts and opened boxes live in the stored reply 13201, which the handlers change in place. An
 * order only names the gift; the sale's own `isOnSale` and `deliver` look up its row again, so
 * they work with the player's state at that moment and not with that of the request.
 */
import * as Get from '#assets/data/mainLine/loot.ts'
import { Feature } from '#enums/Feature.ts'
import { FREE_BOX_DAYS, isGiftOffered, isSoldOut, type NewbieGift } from '#modules/newbieGift/rules.ts'
import {
  claimOnce,
  defineFeature,
  ensure,
  ensureUnlocked,
  grant,
  isUnlocked,
  openActivity,
  type Player,
  placeOrder,
  row,
  runningActivity,
  serverDay,
} from '#server/kit.ts'
import '#modules/newbieGift/messages.ts'

declare module '#server/types.ts' {
  interface Sales {
    newbieGift: { id: number }
  }
}

const TEMPLATE = 1
const FREE_BOX = [Get.jade(20), Get.coins(10_000), Get.essence(5)]

/**
 * A gift that was never bought has no entry and counts as 0.
 */
const boughtOf = ({ replies }: Player, { id }: NewbieGift) => replies[13201].buyNumMap[id] ?? 0

function openGifts(player: Player, activityId: unknown) {
  ensureUnlocked(player, Feature.NEWBIE_GIFTS)
  return openActivity(player, activityId, TEMPLATE)
}

/**
 * The gift's own conditions depend on the player's total payments and unlocked features, so the
 * same gift can come on sale or go off as these change.
 */
function isOnSale(player: Player, gift: NewbieGift): boolean {
  const isOffered = isGiftOffered(gift, player.info.payTotalNum, feature => isUnlocked(player, feature))
  return isUnlocked(player, Feature.NEWBIE_GIFTS) && isOffered && !isSoldOut(gift, boughtOf(player, gift))
}

/** Paid gifts for newcomers, and a free box on each of the server's first days. What was bought stands in 13201. */
export default defineFeature({
  messages: {
    13202(player, ask) {
      const activity = openGifts(player, ask.activityId)
      const gift = row('newBagDB', ask.id)
      // Ties the gift to the activity that was opened, so an open activity can't be used to order
      // gifts of another type.
      ensure(gift.type === activity.activityType, '礼包已下架')
      return placeOrder(player, gift.price1, { kind: 'newbieGift', details: { id: gift.id } })
    },

    13203(player, ask) {
      const activity = openGifts(player, ask.activityId)
      ensure(serverDay(player) <= FREE_BOX_DAYS, '活动已结束')
      // This is the stored list itself, not a copy, so the reply below already contains the
      // activity that `claimOnce` has just noted.
      const { freeGiftActivityIdList } = player.replies[13201]
      claimOnce(freeGiftActivityIdList, activity.id)
      const { rewardMap, shareResult } = grant(player, FREE_BOX)
      return { freeGiftActivityIdList, awardItemMap: rewardMap, shareResult }
    },
  },
  goods: {
    newbieGift: {
      isOnSale: (player, { id }) => isOnSale(player, row('newBagDB', id)),
      deliver(player, { id }) {
        const gift = row('newBagDB', id)
        // The count rises on delivery. An order that is never paid uses up none of the gift's
        // limit.
        player.replies[13201].buyNumMap[id] = boughtOf(player, gift) + 1
        return { items: gift.commodity }
      },
    },
  },
  newDay({ replies }) {
    // Emptying the list lets the box be opened again the next day, while the purchase counts stay
    // and limit the gifts for good.
    replies[13201].freeGiftActivityIdList = []
  },
  badges(player) {
    const activity = runningActivity(player, TEMPLATE)
    if (!activity) return {}
    const isOpened = player.replies[13201].freeGiftActivityIdList.includes(activity.id)
    return { [activity.id]: serverDay(player) <= FREE_BOX_DAYS && !isOpened }
  },
})
