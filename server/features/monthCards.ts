/*
 * Sells cards that run for a time and pay a reward each day. A card runs while `monthCards` has an
 * entry under its id: delivery creates it, a claim moves its `nextDay` on, and the day's turn
 * deletes it when the card has ended. That entry also blocks a second purchase, so a card can be
 * ordered again only after its deletion.
 */
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Order } from '#model/orders.ts'
import { COMMON_CARD, MONTH_CARDS } from '#modules/welfare/cards.ts'
import { beginCard, type CardRun, isDayDue, markPaidOffer, nextPeriod, turnCardDay } from '#server/cards.ts'
import {
  canPay,
  defineFeature,
  ensure,
  grant,
  openActivity,
  type Player,
  pay,
  placeOrder,
  row,
  whole,
} from '#server/kit.ts'
import { sameId } from '#utils/num.ts'

type MonthCard = Row<'ActivityMonthlyCardDB'>

declare module '#server/types.ts' {
  interface Notes {
    /** The cards that run, by their rows. */
    monthCards: ById<CardRun>
  }
  interface Sales {
    /** `coupon` is the item that makes it cheaper, or 0. */
    monthCard: { id: number; coupon: number }
  }
}

export const MONTH_CARD_TEMPLATE = 10
const cardRows = () => Object.values(DBMgr.data.ActivityMonthlyCardDB)
const runOf = ({ notes }: Player, { id }: MonthCard) => notes.monthCards[id]
const isDue = (player: Player, card: MonthCard) => isDayDue(player, runOf(player, card))

/** Orders a card, with a coupon at its lower price. */
export function orderMonthCard(player: Player, { id, condition }: MonthCard, coupon: number): Order {
  ensure(!player.notes.monthCards[id], '月卡尚未到期')
  const details = { id, coupon }
  // Without a coupon the order uses the card's own `condition`; with one, it uses the id of the
  // discount row that matches both that `condition` and the coupon.
  if (!coupon) return placeOrder(player, condition, { kind: 'monthCard', details })
  const discount = Object.values(DBMgr.data.RechargeDiscountDB).find(
    ({ realId, itemId }) => sameId(realId, condition) && itemId === coupon,
  )
  // The coupon is only checked here. It is taken at delivery, so an order left unpaid does not
  // cost it.
  ensure(discount && canPay(player, [[coupon, 1]]), '没有可用的折扣券')
  return placeOrder(player, discount.id, { kind: 'monthCard', details })
}

function dropEndedCards(player: Player): void {
  for (const card of cardRows()) {
    const run = runOf(player, card)
    if (!run) continue
    const { productName = '' } = DBMgr.data.RechargeDB[card.condition] ?? {}
    // A false result means that the run is over. Deleting the entry puts the card on sale again.
    if (!turnCardDay(player, run, productName, card.reward)) delete player.notes.monthCards[card.id]
  }
}

export default defineFeature({
  notes: { monthCards: {} },
  messages: {
    13625(player, ask) {
      openActivity(player, ask.activityId, MONTH_CARD_TEMPLATE)
      const states = cardRows().flatMap(card => {
        const run = runOf(player, card)
        const dailyReceive = isDue(player, card) ? 0 : 1
        // Cards that do not run are left out of the map, so the 1 computed above for them is not
        // sent.
        return run ? [[card.id, { chargeState: 1, beginTime: run.begin, endTime: run.end, dailyReceive }]] : []
      })
      return { monthCardResultMap: Object.fromEntries(states) }
    },

    13626(player, ask) {
      const card = row('ActivityMonthlyCardDB', ask.cardId)
      const run = runOf(player, card)
      ensure(run, '尚未拥有月卡')
      ensure(isDue(player, card), '今日奖励已领取')
      // Moving `nextDay` on is what makes a second claim on the same day fail the check above.
      run.nextDay = nextPeriod(player, 'day')
      return grant(player, card.reward)
    },

    13627(player, ask) {
      openActivity(player, ask.activityId, MONTH_CARD_TEMPLATE)
      return orderMonthCard(player, row('ActivityMonthlyCardDB', ask.cardId), whole(ask.itemId))
    },
  },
  goods: {
    monthCard: {
      // The coupon is checked again here, since it may have been spent after the order was placed.
      isOnSale: (player, { id, coupon }) => !player.notes.monthCards[id] && (!coupon || canPay(player, [[coupon, 1]])),
      deliver(player, { id, coupon }) {
        // The coupon is paid before the run begins, so if that throws, no card starts.
        if (coupon) pay(player, [[coupon, 1]])
        const { purchaseReward, time } = row('ActivityMonthlyCardDB', id)
        player.notes.monthCards[id] = beginCard(player, time)
        return { items: purchaseReward }
      },
    },
  },
  newDay: dropEndedCards,

  afterRequest(player) {
    const common = cardRows().find(({ type }) => type === COMMON_CARD)
    const end = common && runOf(player, common)?.end
    // A part of a day counts as a whole one: 36 hours left give 2. Without a run, or for a card
    // whose `time` is not above 0, the value is 0.
    player.info.monthResidueDay = end && common.time > 0 ? Math.ceil((end - player.now) / DAY_MS) : 0
    // The offer counts as paid only while every card runs; one that ended is enough to change
    // that.
    markPaidOffer(
      player,
      MONTH_CARDS,
      cardRows().every(card => runOf(player, card)),
    )
  },
  badges: player => ({ [MONTH_CARDS]: cardRows().some(card => isDue(player, card)) }),
})
