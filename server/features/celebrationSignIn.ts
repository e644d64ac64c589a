/*
 * Gives out the rewards of all due sign-in days in one request. dueDays picks them from the
 * server's day and the list of days already signed, and both the claim and the badge rely on it.
 * The closing time is worked out before each request, since isOpen reads it.
 */
import { Stage } from '#common/claims.ts'
import { Feature } from '#enums/Feature.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { addDays } from '#model/scene/days.ts'
import { stageOfDay } from '#modules/OpeningCelebration/signIn.ts'
import { dayStart, defineFeature, ensure, grant, isUnlocked, type Player, serverDay, toSeconds } from '#server/kit.ts'

/** Days of the server after which nothing can be claimed any more. */
const LAST_DAY = 15
const BADGE = 22

/**
 * The closing time is in seconds and the clock in milliseconds. A missing closing time counts as
 * 0, which means closed.
 */
const isOpen = (player: Player) =>
  isUnlocked(player, Feature.EIGHT_DAY_SIGN_IN) && player.now < (player.info.signCloseTime ?? 0) * SECOND_MS

function dueDays(player: Player) {
  const [today, claimed] = [serverDay(player), player.info.signInList]
  if (!isOpen(player)) return []
  return Object.values(DBMgr.data.SignInDB).filter(day => stageOfDay(day, today, claimed) === Stage.CLAIMABLE)
}

/** The sign-in of a server's first days. */
export default defineFeature({
  info: { signCloseTime: 0 },
  messages: {
    13002(player) {
      ensure(isOpen(player), '活动已结束')
      const due = dueDays(player)
      ensure(due.length > 0, '暂无可领取的奖励')
      player.info.signInList.push(...due.map(({ id }) => id))
      const { rewardMap, shareResult } = grant(
        player,
        due.flatMap(({ reward }) => reward),
      )
      return { signInList: player.info.signInList, rItemMap: rewardMap, shareResult }
    },
  },
  beforeRequest({ info }) {
    // Counting starts with the opening day, whatever the hour: with 15 days the sign-in closes as
    // day 16 begins.
    info.signCloseTime = toSeconds(addDays(dayStart(info.openServerTime * SECOND_MS), LAST_DAY))
  },
  badges: player => ({ [BADGE]: dueDays(player).length > 0 }),
})
