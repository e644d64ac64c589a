/*
 * Pays a fixed reward for each day of login while the activity runs. Nothing is stored per day:
 * the total of login days minus `loginDaysClaimed` gives what is due, so one claim settles all
 * waiting days.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import {
  defineFeature,
  ensure,
  ensureUnlocked,
  Goal,
  grant,
  type Player,
  runningActivity,
  totalOf,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** Days of logins whose reward was claimed. */
    loginDaysClaimed: number
  }
}

const TEMPLATE = 18

/**
 * With 10 login days and 7 claimed, 3 are due.
 */
const daysDue = (player: Player) => totalOf(player, Goal.LOGIN_DAY) - player.notes.loginDaysClaimed

/** The same reward for every day on which the player logs in; unclaimed days wait. */
export default defineFeature({
  notes: { loginDaysClaimed: 0 },
  messages: {
    14077(player) {
      ensure(runningActivity(player, TEMPLATE), '活动未开放')
      return { registerDayNum: totalOf(player, Goal.LOGIN_DAY), receiveDayNum: player.notes.loginDaysClaimed }
    },

    14078(player) {
      ensure(runningActivity(player, TEMPLATE), '活动未开放')
      ensureUnlocked(player, Feature.LOGIN_DRAWS)
      const days = daysDue(player)
      ensure(days > 0, '暂无可领取的奖励')
      // `days` has to be read before this line, because `daysDue` gives 0 once the count is
      // raised.
      player.notes.loginDaysClaimed += days
      const reward = DBMgr.setting('TENTHOUSANDLOTTERYACTIVITE_REWARD').split('|')
      return grant(player, [reward], days)
    },
  },

  badges(player) {
    const activity = runningActivity(player, TEMPLATE)
    // The badge is keyed by the running activity's id, so without one there is no key at all.
    return activity ? { [activity.id]: daysDue(player) > 0 } : {}
  },
})
