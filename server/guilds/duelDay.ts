import { HOUR_MS } from '#koru/utils/time.ts'
import { addDays } from '#model/scene/days.ts'
import { nextMatchTime, Phase, teamLockTime } from '#modules/guild/guiildDuel/rules.ts'

/** Half an hour each for pairing the guilds and for their defences, and then most of the day for the fights. */
const LENGTHS = { matching: HOUR_MS / 2, preparing: HOUR_MS / 2, fighting: 15 * HOUR_MS }

/** The moments of one duel, in milliseconds. */
export interface DuelDay {
  matchTime: number
  showTime: number
  battleTime: number
  /** From then on until the next match the auctions are on. */
  endTime: number
}

/** The duel to which a moment belongs. */
export function duelDay(now: number): DuelDay {
  const matchTime = addDays(nextMatchTime(now), -1)
  const showTime = matchTime + LENGTHS.matching
  const battleTime = showTime + LENGTHS.preparing
  return { matchTime, showTime, battleTime, endTime: battleTime + LENGTHS.fighting }
}

export function phaseOf(now: number, { showTime, battleTime, endTime }: DuelDay): number {
  if (now < showTime) return Phase.MATCHING
  if (now < battleTime) return Phase.PREPARING
  return now < endTime ? Phase.FIGHTING : Phase.SETTLING
}

/** Defences are locked from shortly before the fights until the next match. */
export const mayChangeDefence = (now: number): boolean => now < teamLockTime(duelDay(now).battleTime)
