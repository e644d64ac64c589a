/*
 * Sells a card that pays a reward for each day it runs. The purchase goes through an order, whose
 * delivery creates the notes.privilegeCard record. Everything else hangs on that record: while it
 * exists the card is not for sale, its nextDay governs the daily claim, and newDay removes it when
 * it has run out.
 */
import { PRIVILEGE_CARD } from '#modules/welfare/cards.ts'
import { beginCard, type CardRun, isDayDue, markPaidOffer, nextPeriod, turnCardDay } from '#server/cards.ts'
import { defineFeature, ensure, grant, openActivity, type Player, placeActivityOrder, row } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    privilegeCard?: CardRun
  }
  interface Sales {
    privilegeCard: object
  }
}

const TEMPLATE = 12
const config = () => row('PrivilegeCardDB', 1)
const isDue = (player: Player) => isDayDue(player, player.notes.privilegeCard)

export default defineFeature({
  messages: {
    13628(player, ask) {
      openActivity(player, ask.activityId, TEMPLATE)
      const { privilegeCard } = player.notes
      return {
        chargeState: privilegeCard ? 1 : 0,
        dailyReceive: privilegeCard && !isDue(player) ? 1 : 0,
        endTime: privilegeCard?.end ?? 0,
      }
    },

    13629(player) {
      const { privilegeCard } = player.notes
      ensure(privilegeCard, '尚未拥有特权卡')
      ensure(isDue(player), '今日奖励已领取')
      // Moved on before the grant, so another request within the same day fails the check above.
      privilegeCard.nextDay = nextPeriod(player, 'day')
      return grant(player, config().dailyReward)
    },

    13630(player, ask) {
      const activity = openActivity(player, ask.activityId, TEMPLATE)
      return placeActivityOrder(player, activity, { kind: 'privilegeCard', details: {} })
    },
  },
  goods: {
    privilegeCard: {
      isOnSale: player => !player.notes.privilegeCard,
      deliver(player) {
        const { Reward, Reward_gubao, time } = config()
        // The card starts at delivery and not when the order is placed, so time spent on paying
        // does not shorten it.
        player.notes.privilegeCard = beginCard(player, time)
        return { items: [...Reward, ...Reward_gubao] }
      },
    },
  },

  newDay(player) {
    const { privilegeCard } = player.notes
    // A false result from turnCardDay means that the card is over. Deleting the record puts it
    // back on sale and turns chargeState to 0.
    if (privilegeCard && !turnCardDay(player, privilegeCard, '特权卡', config().dailyReward)) {
      delete player.notes.privilegeCard
    }
  },
  afterRequest: player => markPaidOffer(player, PRIVILEGE_CARD, player.notes.privilegeCard !== undefined),
  badges: player => ({ [PRIVILEGE_CARD]: isDue(player) }),
})
