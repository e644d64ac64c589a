/*
 * Counts one sign-in per game day and hands out the calendar rewards earned so far. The count
 * moves in `beforeRequest`, so a request that asks for the state already sees today included.
 * Everything works on one record in the player's notes, and `dueDays` decides for the claim, the
 * badge and the mail what is still open.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { SignInRecord } from '#modules/signInDaily/messages.ts'
import {
  defineFeature,
  ensure,
  ensureUnlocked,
  grant,
  isUnlocked,
  type Player,
  periodStart,
  sendMail,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** With the game day that was counted last. */
    dailySignIn: SignInRecord & { day: number }
  }
}

const BADGE = 103

/**
 * With signNum 3 and rewardList [1], the entries with ids 2 and 3 are due.
 */
const dueDays = ({ signNum, rewardList }: SignInRecord) =>
  DBMgr.signLnDailyArr.filter(({ id }) => id <= signNum && !rewardList.includes(id))

/** Counts a game day once. The day after the last one begins a new round; what was left unclaimed comes by mail. */
function signIn(player: Player): void {
  const record = player.notes.dailySignIn
  const today = periodStart(player, 'day')
  if (record.day === today || !isUnlocked(player, Feature.DAILY_SIGN_IN)) return
  // A full calendar is closed on the next counted day, so its last reward can still be claimed
  // until then. The reset to 0 is followed by the increment below, which makes that next day
  // number 1.
  if (record.signNum >= DBMgr.signLnDailyArr.length) {
    const reward = dueDays(record).flatMap(day => day.reward)
    if (reward.length) sendMail(player, { title: '签到奖励', text: '上一轮签到中尚未领取的奖励，请查收。', reward })
    Object.assign(record, { signNum: 0, rewardList: [] })
  }
  record.signNum++
  record.day = today
}

/** The calendar of daily sign-ins. */
export default defineFeature({
  notes: { dailySignIn: { signNum: 0, rewardList: [], day: 0 } },
  messages: {
    14075(player) {
      ensureUnlocked(player, Feature.DAILY_SIGN_IN)
      const { signNum, rewardList } = player.notes.dailySignIn
      return { signNum, rewardList }
    },
    14076(player) {
      const record = player.notes.dailySignIn
      const due = dueDays(record)
      ensure(due.length > 0, '暂无可领取的奖励')
      record.rewardList.push(...due.map(({ id }) => id))
      const rewards = due.flatMap(({ reward }) => reward)
      return { rewardMap: grant(player, rewards).rewardMap }
    },
  },
  beforeRequest: signIn,
  badges: player => ({ [BADGE]: dueDays(player.notes.dailySignIn).length > 0 }),
})
