import { DBMgr } from '#managers/DBMgr.ts'
import { getRobotBaseID } from '#managers/db/robots.ts'
import { int } from '#utils/num.ts'
import type { ArenaInfo, ArenaRival } from './messages.ts'

export const freeChallengesPerDay = (): number => int(DBMgr.setting('ARENA_FREE_CHALLEENGE_FREQUENCY'))
export const ticketItem = (): number => int(DBMgr.setting('ARENA_CHALLEENGE_BOOK_PRICE').split('|')[0])

/** The row of a made-up rival; none for a player. */
export const robotOf = ({ rivalId }: Pick<ArenaRival, 'rivalId'>) =>
  rivalId < 0 ? DBMgr.row('RobotRanksDB', getRobotBaseID(rivalId)) : undefined

/** Whoever ranks lower is beaten without a fight; so is a made-up rival who is no match for a seasoned player. */
export function maySweep(
  rival: Pick<ArenaRival, 'rivalId' | 'rank'>,
  own: Pick<ArenaInfo, 'currRank' | 'seasonWinNum' | 'atkFightValue'>,
): boolean {
  if (rival.rank > own.currRank) return true
  const robot = robotOf(rival)
  if (!robot || own.seasonWinNum < DBMgr.arenaCofingRobotChallengeCount) return false
  return own.atkFightValue >= robot.fightingCapacity * DBMgr.arenaCofingRobotPowerRate
}
