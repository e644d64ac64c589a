/*
 * Runs a pot of nine days in which a player whose payments of the day reach a target claims that
 * day's reward and may draw a grand prize on top. `stateOf` works out the day of the run and the
 * payments, and `isClaimable` judges from them, both for the claim and for the badges. The claimed
 * days are kept in the note `treasurePot`. They raise the luck of the next draw, and `newDay`
 * empties them when another run has begun.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { PackType } from '#modules/pay/packRules.ts'
import type { TreasurePotState } from '#modules/treasurePot/messages.ts'
import { dayTarget, grandPrizesOf, luckOf } from '#modules/treasurePot/rules.ts'
import {
  chance,
  currentRun,
  dayStart,
  daysBetween,
  defineFeature,
  ensure,
  ensureUnlocked,
  grant,
  isUnlocked,
  openingTime,
  type Player,
  paidSince,
  pick,
  whole,
} from '#server/kit.ts'
import { num } from '#utils/num.ts'
import { hasFreePack } from './packs.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The days that were claimed in the pot that began at `since`. */
    treasurePot: { since: number; received: ById<number> }
  }
}

const POT_DAYS = 9
const POT_BADGE = 142
const MUST_BUY_BADGE = 25_001
const CERTAIN_PERCENT = 100

/** The pots take turns, from the server's first day on. */
function currentPot(player: Player): { id: number; days: readonly Row<'TreasurePotDB'>[] } {
  const pots = Object.entries(DBMgr.treasurePotMap)
  // With two pots, 20 days after the opening give floor(20 / 9) = 2, and 2 % 2 = 0 picks the first
  // pot again.
  const turn = Math.floor(daysBetween(openingTime(player), player.now) / POT_DAYS)
  const [id, days] = pots[turn % pots.length]!
  return { id: Number(id), days }
}

function stateOf(player: Player): TreasurePotState {
  const { received } = player.notes.treasurePot
  // Days count from 1: on the day the run begins `daysBetween` gives 0, so this is day 1.
  const receiveDay = daysBetween(currentRun(player, POT_DAYS).begin, player.now) + 1
  return {
    treasurePot: { potId: currentPot(player).id, receivedMap: received },
    receiveDay,
    receiveState: receiveDay in received,
    localPayNum: paidSince(player, dayStart(player.now)),
  }
}

function isClaimable(player: Player): boolean {
  const { receiveState, localPayNum } = stateOf(player)
  return !receiveState && localPayNum >= dayTarget(DBMgr.setting('DAILY_RECHARGE_REBATE').split('|').map(Number))
}

/** The luck that the meter shows is the chance of a grand prize. */
function drawGrandPrize(player: Player, pot: readonly Row<'TreasurePotDB'>[]) {
  const luck = luckOf(Object.keys(player.notes.treasurePot.received).length, num(DBMgr.setting('LUCKY_DAYS')))
  const prizes = grandPrizesOf(pot)
  // A pot without grand prizes ends here before any roll.
  return prizes.length && chance(luck * CERTAIN_PERCENT) ? [pick(prizes)] : undefined
}

export default defineFeature({
  notes: { treasurePot: { since: 0, received: {} } },
  messages: {
    14650: stateOf,

    14651(player, { configId }) {
      ensureUnlocked(player, Feature.NEWBIE_GIFTS)
      const { receiveDay } = stateOf(player)
      // The request must name today's day, so a day that was missed cannot be claimed later.
      ensure(whole(configId) === receiveDay && isClaimable(player), '暂无可领取的奖励')
      const { days } = currentPot(player)
      // Drawn before the day is marked, because the luck counts the marked days: the third claim
      // of a run draws with 2, not 3.
      const prize = drawGrandPrize(player, days)
      player.notes.treasurePot.received[receiveDay] = 1
      // The rows start at index 0, so day 1 reads `days[0]`. Only the first entry of the daily
      // reward is paid, and a day without a row pays nothing.
      const daily = grant(player, days[receiveDay - 1]?.dailyReward.slice(0, 1) ?? [])
      const grandMap = prize && grant(player, prize).rewardMap
      return { dailyMap: daily.rewardMap, ...(grandMap && { grandMap }), shareResult: player.shareResult }
    },
  },
  newDay(player) {
    const since = currentRun(player, POT_DAYS).begin
    // The beginning of the run is the key, so the claims survive the days within a run. The
    // initial 0 matches no real beginning, which makes the first call set it.
    if (player.notes.treasurePot.since !== since) player.notes.treasurePot = { since, received: {} }
  },
  badges(player) {
    const isOpen = isUnlocked(player, Feature.NEWBIE_GIFTS)
    const isPotFull = isOpen && isClaimable(player)
    return {
      [POT_BADGE]: isPotFull,
      [MUST_BUY_BADGE]: isPotFull || hasFreePack(player, DBMgr.payGiftPackTypeMap[PackType.MUST_BUY]),
    }
  },
})
