/*
 * Sells a card that pays a reward at once and a daily one for seven days. The note `weekCard` is
 * the whole state: without it there is no card, and the offer is on sale. A claim moves `nextDay`
 * on, and `newDay` removes a card that has come to its end.
 */
import { WEEKLY_CARD } from '#modules/activity/weeklyCard.ts'
import { beginCard, type CardRun, isDayDue, markPaidOffer, nextPeriod, turnCardDay } from '#server/cards.ts'
import { defineFeature, ensure, grant, openActivity, type Player, placeActivityOrder, row } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    weekCard?: CardRun
  }
  interface Sales {
    weeklyCard: object
  }
}

const CARD_DAYS = 7
const TEMPLATE = 9
const config = () => row('WeeklyCardDB', 1)
/**
 * Also asked for players without a card, as the badge does, so the note may be undefined here.
 */
const isDue = (player: Player) => isDayDue(player, player.notes.weekCard)

/** The week card: a reward at once, and one on each of seven game days. */
export default defineFeature({
  messages: {
    13620(player, ask) {
      openActivity(player, ask.activityId, TEMPLATE)
      const { weekCard } = player.notes
      if (!weekCard) return { chargeState: 0, dailyReceive: false }
      return { chargeState: 1, dailyReceive: !isDue(player), beginTime: weekCard.begin, endTime: weekCard.end }
    },

    13621(player, ask) {
      openActivity(player, ask.activityId, TEMPLATE)
      const { weekCard } = player.notes
      ensure(weekCard, '尚未拥有周卡')
      ensure(isDue(player), '今日奖励已领取')
      // Moved to the next game day, so a second claim on the same day fails at the check above.
      weekCard.nextDay = nextPeriod(player, 'day')
      return { rewardMap: grant(player, config().dailyReward).rewardMap }
    },

    13622(player, ask) {
      const activity = openActivity(player, ask.activityId, TEMPLATE)
      return placeActivityOrder(player, activity, { kind: 'weeklyCard', details: {} })
    },
  },
  goods: {
    weeklyCard: {
      isOnSale: player => !player.notes.weekCard,
      deliver(player) {
        player.notes.weekCard = beginCard(player, CARD_DAYS)
        return { items: config().Reward }
      },
    },
  },

  newDay(player) {
    const { weekCard } = player.notes
    // A false result from `turnCardDay` ends the card. Deleting the note puts the offer on sale
    // again.
    if (weekCard && !turnCardDay(player, weekCard, '周卡', config().dailyReward)) delete player.notes.weekCard
  },
  // Derived from the note after requests, so that a purchase and an ended card both show without
  // marks of their own.
  afterRequest: player => markPaidOffer(player, WEEKLY_CARD, player.notes.weekCard !== undefined),
  badges: player => ({ [WEEKLY_CARD]: isDue(player) }),
})
