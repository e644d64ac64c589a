import type { Pair } from '#model/db.ts'
import { addDays } from '#model/scene/days.ts'
import { int } from '#utils/num.ts'
import { daysBetween, periodStart } from './clock.ts'
import { sendMail } from './mail.ts'
import type { Player } from './Player.ts'

// Paid cards give a reward for each day, or week, of their run. Times are milliseconds.

const DAYS = { day: 1, week: 7 } as const
type Rhythm = keyof typeof DAYS

/** Whoever stays away for longer finds no more rewards than these in his mail. */
const MAX_MISSED = 30

export interface CardRun {
  begin: number
  end: number
  /** From when on the next daily reward can be claimed. */
  nextDay: number
}

/** The day of the purchase is the first of so many. */
export function beginCard(player: Player, days: number): CardRun {
  const today = periodStart(player, 'day')
  return { begin: player.now, end: days > 0 ? addDays(today, days) : Number.MAX_SAFE_INTEGER, nextDay: today }
}

/** Whether today's reward can be claimed. */
export const isDayDue = ({ now }: Player, card?: Pick<CardRun, 'nextDay'>) => card !== undefined && card.nextDay <= now

/** When the period after the current one begins. */
export function nextPeriod(player: Player, rhythm: Rhythm): number {
  return addDays(periodStart(player, rhythm), DAYS[rhythm])
}

interface Allowance {
  card: string
  reward: readonly Pair[]
  /** From when on it was not claimed. */
  since: number
  /** The card's. */
  end?: number
}

/** Sends what was paid for and not claimed in the periods that are over. Answers when the next claim is due. */
export function mailMissedRewards(player: Player, rhythm: Rhythm, allowance: Allowance): number {
  const { card, reward, since, end = Number.MAX_SAFE_INTEGER } = allowance
  const until = Math.min(periodStart(player, rhythm), end)
  const missed = Math.min(MAX_MISSED, Math.floor(daysBetween(since, until) / DAYS[rhythm]))
  if (missed <= 0) return since
  const unit = rhythm === 'day' ? '天' : '周'
  sendMail(player, {
    title: `${card}奖励`,
    text: `${card}有${missed}${unit}的奖励尚未领取，现随信附上。`,
    reward: reward.map(([item, count]) => [item, int(count) * missed]),
  })
  return until
}

/** For a new day: sends what was missed. Answers whether the card still runs. */
export function turnCardDay(player: Player, run: CardRun, card: string, reward: readonly Pair[]): boolean {
  run.nextDay = mailMissedRewards(player, 'day', { card, reward, since: run.nextDay, end: run.end })
  return player.now < run.end
}

/** Windows that lead to paid offers pass over those that the player has. */
export function markPaidOffer({ info }: Player, activity: number, isPaid: boolean): void {
  if (isPaid) info.rechargeMap[activity] = 1
  else delete info.rechargeMap[activity]
}
