/*
 * Stamps each row of `activityDB` with the bounds of the run that `now` falls in, and puts the
 * list into both the player's info and the reply to 13201. Entering the game and asking for 13201
 * share this path, so both see the same times.
 */
import { activityDB } from '#db/index.ts'
import type { CommonActivities } from '#model/user/PlayerCache.ts'
import { currentRun } from './clock.ts'
import { handlers } from './handlers.ts'
import type { Player } from './Player.ts'

declare module './Player.ts' {
  interface Replies {
    13201?: CommonActivities
  }
}

export const activities = handlers(
  { 13201: (player, _, { now }) => current(player, now) },
  { enter: (player, { now }) => void current(player, now) },
)

/** Every activity runs from the player's first day on. */
function current({ info, replies }: Player, now: number): CommonActivities {
  const { begin, end } = currentRun(info.openServerTime, now)
  const times = { openTime: begin, endTime: end, closeTime: end, clearTime: end }
  info.activityInfoList = Object.values(activityDB).map(({ id }) => ({ id, ...times }))
  replies[13201] ??= {
    activityInfoList: [],
    buyNumMap: {},
    freeGiftActivityIdList: [],
    surveyList: [],
    surveyRewardMap: {},
  }
  // Only the list is replaced; purchases, claimed gifts and surveys already in the reply stay.
  replies[13201].activityInfoList = info.activityInfoList
  return replies[13201]
}
