/*
 * Sells a card that can be bought once, and pays a daily and a weekly reward for it. The whole
 * state is the `lifetimeCard` note: without it the card is not owned, and its two times tell when
 * each reward is next due. Delivery creates the note, a claim moves the times on, and the day and
 * week turns mail what was missed and store the time they get back.
 */
import { LIFETIME_CARD } from '#modules/welfare/cards.ts'
import { isDayDue, mailMissedRewards, markPaidOffer, nextPeriod } from '#server/cards.ts'
import {
  defineFeature,
  ensure,
  grant,
  openActivity,
  type Player,
  periodStart,
  placeActivityOrder,
  row,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** From when on its next rewards can be claimed, in milliseconds. */
    lifetimeCard?: { nextDay: number; nextWeek: number }
  }
  interface Sales {
    lifetimeCard: object
  }
}

const TEMPLATE = 7
const config = () => row('LifetimeCardDB', 1)

/**
 * Without a card the week part is false. A `nextWeek` equal to `now` already counts as due.
 */
function claimableParts(player: Player) {
  const { lifetimeCard } = player.notes
  return {
    day: isDayDue(player, lifetimeCard),
    week: lifetimeCard !== undefined && lifetimeCard.nextWeek <= player.now,
  }
}

export default defineFeature({
  messages: {
    13610(player) {
      const isBought = player.notes.lifetimeCard !== undefined
      const { day, week } = claimableParts(player)
      // The receive flags are 1 only when the card is owned and that reward is not due now;
      // without a card all three are 0.
      return {
        chargeState: isBought ? 1 : 0,
        dailyReceive: isBought && !day ? 1 : 0,
        weekReceive: isBought && !week ? 1 : 0,
      }
    },

    13611(player) {
      const { lifetimeCard } = player.notes
      ensure(lifetimeCard, '尚未拥有终身卡')
      const { day, week } = claimableParts(player)
      ensure(day || week, '暂无可领取的奖励')
      const { dailyReward, weeklyReward } = config()
      // Only the parts that are due move on, so claiming the day alone leaves the weekly time
      // untouched.
      if (day) lifetimeCard.nextDay = nextPeriod(player, 'day')
      if (week) lifetimeCard.nextWeek = nextPeriod(player, 'week')
      return grant(player, [...(day ? dailyReward : []), ...(week ? weeklyReward : [])])
    },

    13613(player, ask) {
      const activity = openActivity(player, ask.activityId, TEMPLATE)
      return placeActivityOrder(player, activity, { kind: 'lifetimeCard', details: {} })
    },
  },
  goods: {
    lifetimeCard: {
      isOnSale: player => !player.notes.lifetimeCard,
      deliver(player) {
        const { Reward, Reward_gubao } = config()
        // `periodStart` is used here, where a claim stores `nextPeriod`: a start that is not after
        // `now` makes the weekly reward due right after the purchase.
        player.notes.lifetimeCard = { nextDay: periodStart(player, 'day'), nextWeek: periodStart(player, 'week') }
        return { items: [...Reward, ...Reward_gubao] }
      },
    },
  },

  newDay(player) {
    const { lifetimeCard } = player.notes
    if (!lifetimeCard) return
    const { dailyReward: reward } = config()
    // `since` is the old due time and must be read before the result replaces it.
    lifetimeCard.nextDay = mailMissedRewards(player, 'day', { card: '终身卡', reward, since: lifetimeCard.nextDay })
  },
  newWeek(player) {
    const { lifetimeCard } = player.notes
    if (!lifetimeCard) return
    const { weeklyReward: reward } = config()
    lifetimeCard.nextWeek = mailMissedRewards(player, 'week', { card: '终身卡', reward, since: lifetimeCard.nextWeek })
  },
  afterRequest: player => markPaidOffer(player, LIFETIME_CARD, player.notes.lifetimeCard !== undefined),
  badges(player) {
    const { day, week } = claimableParts(player)
    return { [LIFETIME_CARD]: day || week }
  },
})
