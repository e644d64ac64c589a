/*
 * Looks up the realm's daily and ranking rewards and tells whether a daily one can be claimed.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { Num } from '#types'
import { bandOf } from '#utils/rankBands.ts'
import { DaoyunModel } from './DaoyunModel.ts'
import { isDayRewardReached, RewardKind } from './rules.ts'

type DayReward = Row<'DaoYunDayRankRewardDB'>
type RankReward = Row<'DaoYunSecretRealmRankRewardDB'>

const dayRewards = (): DayReward[] => Object.values(DBMgr.data.DaoYunDayRankRewardDB)

/** The daily rewards, or those by rank for each copy. */
export function getRewardDB(kind: typeof RewardKind.DAY): DayReward[]
export function getRewardDB(kind: typeof RewardKind.RANK): Partial<Record<string, RankReward[]>>
export function getRewardDB(kind: number): DayReward[] | Partial<Record<string, RankReward[]>> {
  return kind === RewardKind.DAY ? dayRewards() : DBMgr.daoyunRankRewardMap
}

/**
 * A copy without bands gives an empty list, whereas a rank that fits none of a copy's bands gives
 * `undefined`.
 */
export function getRankRewardDB(rank: number, copyId: Num): Pair[] | undefined {
  const bands = getRewardDB(RewardKind.RANK)[copyId]
  return bands ? bandOf(bands, rank)?.reward : []
}

/** Whether a daily reward waits to be claimed. */
export function getIsReceive(): boolean {
  const now = DaoyunModel.currInfo
  if (!now?.fightNumToday) return false
  // `achieve` is the id of the last claimed row, so ids must rise in the order of claiming: with
  // `achieve` at 2, only rows from 3 on are tested. A player without a fight today has been turned
  // away above.
  return dayRewards().some(row => now.achieve < row.id && isDayRewardReached(row, now.hard, DaoyunModel.dayHurt))
}
