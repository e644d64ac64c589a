/*
 * Hands out the sign-in rewards of an activity run, one day per request and in order. The claimed
 * days in `signedDays` are the only state: the record sent to the client and the next day to sign
 * are both worked out from them, so a claim needs no further bookkeeping.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import {
  activityDay,
  defineFeature,
  ensure,
  grant,
  openActivity,
  type Player,
  RunClaims,
  runningActivity,
} from '#server/kit.ts'

type Activity = Row<'activityDB'>

const TEMPLATE = 32
const signedDays = new RunClaims('newHero.signIn')

/**
 * The 0 is the answer while no day is claimed, where `Math.max` of nothing would be -Infinity.
 */
const recordOf = (player: Player, activity: Activity) => ({
  maxSignId: Math.max(0, ...signedDays.claimed(player, activity)),
})

/** Missed days can be made up, one after the other. */
function nextDay(player: Player, activity: Activity): Row<'newHeroActivitySignDB'> | undefined {
  const { maxSignId } = recordOf(player, activity)
  const today = activityDay(player, activity)
  // The first match wins, so the order of the rows decides. With day 2 signed and today day 5,
  // days 3 to 5 qualify, and ascending rows give day 3.
  return DBMgr.newHeroActySignMap[activity.id]?.find(({ day }) => maxSignId < day && day <= today)
}

export default defineFeature({
  messages: {
    15001(player) {
      const activity = runningActivity(player, TEMPLATE)
      return { activitySignList: activity ? [recordOf(player, activity)] : [] }
    },

    15002(player, ask) {
      const activity = openActivity(player, ask.aId, TEMPLATE)
      const next = nextDay(player, activity)
      ensure(next, '今日已签到')
      signedDays.claim(player, activity, next.day, true)
      return { activitySign: recordOf(player, activity), ...grant(player, next.reward) }
    },
  },

  badges(player) {
    const activity = runningActivity(player, TEMPLATE)
    return activity ? { [activity.id]: nextDay(player, activity) !== undefined } : {}
  },
})
