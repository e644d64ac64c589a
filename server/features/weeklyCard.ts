import { DBMgr } from '#managers/DBMgr.ts'
import { addDays } from '#model/scene/days.ts'
import { WEEKLY_CARD, type WeeklyCardRecord } from '#modules/activity/weeklyCard.ts'
import {
  dayStart,
  defineFeature,
  ensure,
  grant,
  isActivityRunning,
  openActivity,
  type Player,
  placeActivityOrder,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The last card that was bought, and the game day of its last reward. */
    weeklyCard: { begin: number; end: number; claimedDay: number }
  }
  interface Sales {
    weeklyCard: object
  }
}

const CARD_DAYS = 7
const TEMPLATE = 9

const cardRow = () => DBMgr.data.WeeklyCardDB[1]

function cardOf({ now, notes }: Player): WeeklyCardRecord {
  const { begin, end, claimedDay } = notes.weeklyCard
  if (now >= end) return { chargeState: 0, dailyReceive: false }
  return { chargeState: 1, dailyReceive: claimedDay === dayStart(now), beginTime: begin, endTime: end }
}

const isRewardDue = (player: Player) => {
  const { chargeState, dailyReceive } = cardOf(player)
  return chargeState > 0 && !dailyReceive
}

const isRunning = (player: Player) => {
  const activity = DBMgr.data.activityDB[WEEKLY_CARD]
  return !!activity && isActivityRunning(player, activity)
}

/** The week card: a reward at once, and one on each of seven game days. */
export default defineFeature({
  notes: { weeklyCard: { begin: 0, end: 0, claimedDay: 0 } },
  messages: {
    13620(player, ask) {
      openActivity(player, ask.activityId, TEMPLATE)
      return cardOf(player)
    },
    13621(player, ask) {
      openActivity(player, ask.activityId, TEMPLATE)
      ensure(isRewardDue(player), '今日奖励已领取')
      player.notes.weeklyCard.claimedDay = dayStart(player.now)
      return { rewardMap: grant(player, cardRow()?.dailyReward ?? []).rewardMap }
    },
    13622(player, ask) {
      return placeActivityOrder(player, openActivity(player, ask.activityId, TEMPLATE), {
        kind: 'weeklyCard',
        details: {},
      })
    },
  },
  goods: {
    weeklyCard: {
      isOnSale: player => isRunning(player) && !cardOf(player).chargeState,
      deliver(player) {
        const begin = player.now
        player.notes.weeklyCard = { begin, end: addDays(dayStart(begin), CARD_DAYS), claimedDay: 0 }
        return { items: cardRow()?.Reward }
      },
    },
  },
  badges: player => ({ [WEEKLY_CARD]: isRunning(player) && isRewardDue(player) }),
})
