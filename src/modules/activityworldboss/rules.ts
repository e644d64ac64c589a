import { Goal } from '#enums/Goal.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { diffDay } from '#model/scene/days.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { bandOf } from '#utils/rankBands.ts'

// What the world boss's windows and the server share. Times are milliseconds.

export type BossDay = Row<'WorldBOSSDB'>
export type Tier = Row<'WorldBossDamageRewardsDB'>

export const WORLD_BOSS_TEMPLATE = 11
/** Tasks with these goals can only be done while he is there. */
export const WORLD_BOSS_GOALS: readonly number[] = [Goal.WORLD_BOSS_FIGHT, Goal.WORLD_BOSS_DAMAGE]
/** The boss's days begin at midnight, and not with the game's. */
export const BOSS_DAY_HOUR = 0
const FIRST_STAGE = 1

/** The boss of a day; one that lies beyond the last has the last one's. */
export function bossOfDay(activityId: Num, openTime: number, now: number): BossDay | undefined {
  const days = DBMgr.worldBossList(activityId) ?? []
  return days[diffDay(openTime, now, BOSS_DAY_HOUR) - 1] ?? days.at(-1)
}

/** From this damage on a second team may fight too. */
export function secondTeamTier(): Tier | undefined {
  return DBMgr.data.WorldBossDamageRewardsDB[num(DBMgr.setting('WORLDBOSS_TEAM'))]
}

export function hasSecondTeam(stage: number, damage: number): boolean {
  return stage > FIRST_STAGE && damage >= (secondTeamTier()?.damage ?? 0)
}

/** How far damage has come on the way through rising tiers: the first that lies ahead, or the last; and the share of its step. */
export function tierProgress(damage: number, tiers: readonly { damage: number }[]): { next: number; share: number } {
  const ahead = tiers.findIndex(tier => tier.damage > damage)
  const next = ahead < 0 ? tiers.length - 1 : ahead
  const from = tiers[next - 1]?.damage ?? 0
  return { next, share: (damage - from) / ((tiers[next]?.damage ?? 0) - from || 1) }
}

/** The two rankings of a stage, in the order of their tabs. */
export const RankKind = { GROUP: 0, SERVER: 1 } as const
export type RankKind = (typeof RankKind)[keyof typeof RankKind]

export function rankRewardRows(stage: number, kind: RankKind) {
  const activity = DBMgr.activityTemplateMap[WORLD_BOSS_TEMPLATE]?.find(one => one.stage === stage)?.id ?? 0
  const list = kind === RankKind.GROUP ? DBMgr.worldBossGroupRankingRewardList : DBMgr.worldBossRankRewardActList
  return list(activity) ?? []
}

export const rewardOfRank = (rows: ReturnType<typeof rankRewardRows>, rank: number) => bandOf(rows, rank)?.Reward ?? []
