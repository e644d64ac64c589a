import type { Row } from '#model/db.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'

/** The first bracket that ends at or after the rank. */
function reached<R extends { ranking: Num[] }>(rows: R[], rank: number | undefined): R | undefined {
  return rank ? rows.find(({ ranking }) => num(ranking[1]) >= rank) : undefined
}

export function getGuildRankReward(rank: number | undefined): Row<'GuildCopyRankingDB'> | undefined {
  return reached(Object.values(DBMgr.data.GuildCopyRankingDB), rank)
}

export function getStoreRankingReward(
  rank: number | undefined,
  activity: Num,
): Row<'StoreRankingRewardsDB'> | undefined {
  return reached(DBMgr.StoreRankingRewardsActMap[activity] ?? [], rank)
}

/** The bracket that holds the rank. */
export function getEscortRankingData(rank: number): Row<'EscortrankingDB'> | undefined {
  return DBMgr.escortRankRewardArr.find(({ ranking: [first, last] }) => num(first) <= rank && rank <= num(last))
}

/** The stage that an activity is in, by its row. */
export function activityToStageValue(activity: Num): number | undefined {
  return DBMgr.data.activityDB[activity]?.stage
}
