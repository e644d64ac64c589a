import { DBMgr } from '#managers/DBMgr.ts'
import { int } from '#utils/num.ts'
import type { CompetitionMainInfo } from './messages.ts'

// The rules of the competition, for windows and server alike.

export const FREE_SERIES_PER_DAY = 5
/** Victories that decide a series. */
export const WINS_NEEDED = 2
export const TEAMS = 3

/** Whether a seasoned player's defence is so strong that he needn't fight a rival of this power. */
export function maySweep(
  { totalNum, defFightValue }: Pick<CompetitionMainInfo, 'totalNum' | 'defFightValue'>,
  rivalPower: number,
): boolean {
  if (totalNum < DBMgr.qunxianCofingRobotChallengeCount) return false
  return defFightValue >= rivalPower * DBMgr.qunxianCofingRobotPowerRate
}

/** The last rank at which each of a rival's teams stays hidden. */
const hideLimits = (): number[] =>
  DBMgr.setting('ARENAMULTI_HIDE_CONDITION')
    .split('|')
    .map(limit => int(limit))

export const isHidden = (rank: number, team: number): boolean => rank <= (hideLimits()[team] ?? 0)

export const cardPrice = (): [item: number, count: number] => DBMgr.priceSetting('ARENAMULTI_REWARD_CONSUME')

/** Where the five chests stand on their bar, from 0 to 1. */
export const CHEST_ANCHORS = [0.22, 0.42, 0.61, 0.81, 1] as const

/** How far that bar is filled. */
export function chestBarFill(wins: number, targets: readonly number[]): number {
  const next = targets.findIndex(target => wins <= target)
  if (next < 0) return 1
  const [from, to] = [CHEST_ANCHORS[next - 1] ?? 0, CHEST_ANCHORS[next] ?? 1]
  const [before, target] = [targets[next - 1] ?? 0, targets[next] ?? 1]
  return from + ((wins - before) / (target - before)) * (to - from)
}
