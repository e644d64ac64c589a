/*
 * Offers timed gifts whose products are taken one after the other, some for payment orders and
 * some for items. Gifts with a login trigger first come on `enter`, the others after a request.
 * The `limitedGifts` note remembers when each set last came, while `info.tlgMap` holds the gifts
 * now open with the number of products taken; both are keyed by the id of the set, not by its
 * `giftId`.
 */
import { HOUR_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { contentsOf, productsOf } from '#modules/limitGift/chain.ts'
import { GiftTrigger } from '#modules/limitGift/GiftTrigger.ts'
import {
  dayStart,
  daysBetween,
  defineFeature,
  ensure,
  grant,
  type Player,
  pay,
  placeOrder,
  row,
  serverDay,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** When each gift last came, in milliseconds. */
    limitedGifts: ById<number>
  }
  interface Sales {
    limitedGift: { giftId: number; productId: number }
  }
}

type GiftSet = Row<'TimeLimitedGiftSetDB'>

const triggers: Readonly<Record<number, (player: Player) => number>> = {
  [GiftTrigger.CHECKPOINT]: ({ info }) => info.mainLineInfoResult.maxCheckpointId,
  [GiftTrigger.SUMMONS]: ({ info }) => info.callTotalNum,
  [GiftTrigger.LOGIN]: serverDay,
}

/**
 * A set that came before returns only if `restDays` is above 0 and that many days have passed;
 * with 0 it comes once. All its triggers must reach their parameters, and a trigger or parameter
 * that is missing counts as 0.
 */
function isDue(player: Player, { id, triggerType, parameter, restDays }: GiftSet): boolean {
  const lastTime = player.notes.limitedGifts[id]
  const hasRested = lastTime === undefined || (restDays > 0 && daysBetween(lastTime, player.now) >= restDays)
  return hasRested && triggerType.every((kind, index) => (triggers[kind]?.(player) ?? 0) >= (parameter[index] ?? 0))
}

/** Brings the next gift that is due, at most one a day. */
function bringGift(player: Player, atLogin: boolean): void {
  const { info, notes, now } = player
  // One gift from today, of whichever set, blocks all others, so the login and the request path
  // share the daily limit.
  if (Object.values(notes.limitedGifts).some(time => time >= dayStart(now))) return
  const sets = Object.values(DBMgr.data.TimeLimitedGiftSetDB)
  // The first trigger alone decides which path brings the set. Among several that are due, the
  // first in the table wins.
  const set = sets.find(one => (one.triggerType[0] === GiftTrigger.LOGIN) === atLogin && isDue(player, one))
  if (!set) return
  const { id, giftId, hours } = set
  notes.limitedGifts[id] = now
  // This replaces an older entry of the same set, so its count starts at 0 again.
  info.tlgMap[id] = { id, giftId, buyNum: 0, endTime: now + hours * HOUR_MS }
}

function dropEndedGifts({ info: { tlgMap }, now }: Player): void {
  for (const id in tlgMap) {
    const gift = tlgMap[id]
    // A gift goes when its time is over or all its products are taken: with 3 products, at
    // `buyNum` 3.
    if (gift && (gift.endTime < now || gift.buyNum >= productsOf(gift.giftId).length)) delete tlgMap[id]
  }
}

/** Whether a product is the next one of a gift that the player still has. */
function isNext({ info, now }: Player, giftId: number, productId: number): boolean {
  const gift = info.tlgMap[giftId]
  const product = DBMgr.data.TimeLimitedGiftDB[productId]
  if (!gift || !product || gift.endTime < now) return false
  // Products go strictly in the order of `sort`: after two taken, only the one with `sort` 3 fits.
  return product.giftId === gift.giftId && product.sort === gift.buyNum + 1
}

/** Marks a product as taken, and answers what it brings. */
function takeProduct({ info }: Player, giftId: number, productId: number) {
  const gift = info.tlgMap[giftId]
  // A paid product may be delivered after its gift was dropped. It still brings its contents, and
  // there is no count left to raise.
  if (gift) gift.buyNum++
  return contentsOf(row('TimeLimitedGiftDB', productId), giftId)
}

export default defineFeature({
  notes: { limitedGifts: {} },
  messages: {
    14501(player, ask) {
      const giftId = whole(ask.giftId)
      const product = row('TimeLimitedGiftDB', ask.productId)
      ensure(isNext(player, giftId, product.id), '礼包已结束')
      if (product.pay) {
        return placeOrder(player, product.pay, { kind: 'limitedGift', details: { giftId, productId: product.id } })
      }
      // Payment comes before `takeProduct` raises the count, so a payment that throws does not use
      // up the product.
      pay(player, product.nonPay)
      const { rewardMap, shareResult } = grant(player, takeProduct(player, giftId, product.id))
      return { rewardItemMap: rewardMap, shareResult }
    },
  },
  goods: {
    limitedGift: {
      isOnSale: (player, { giftId, productId }) => isNext(player, giftId, productId),
      deliver: (player, { giftId, productId }) => ({ items: takeProduct(player, giftId, productId) }),
    },
  },
  enter: player => bringGift(player, true),
  afterRequest(player) {
    dropEndedGifts(player)
    bringGift(player, false)
  },
})
