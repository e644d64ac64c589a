import { DBMgr } from '#managers/DBMgr.ts'
import type { Setting } from '#managers/db/settings.ts'
import type { Pair, Row } from '#model/db.ts'
import { int, WHOLE } from '#utils/num.ts'
import { StoreyType } from './StoreyType.ts'

// The rules of the Guixu tower, for its windows and the server alike.

export type Storey = Row<'GuixuChapterDB'>

/** A storey's id is so many times its pagoda, and its layer. The floors of the races' towers are numbered alike. */
export const IDS_PER_PAGODA = 1000
/** A storey's idle reward comes so often in an hour. */
export const IDLE_TICKS_PER_HOUR = 6

export const storeyOf = (id: number): Storey | undefined => DBMgr.data.GuixuChapterDB[id]

/** The storey to play after this one, which is 0 for none; 0 where the tower ends. */
export function storeyAfter(id: number): number {
  return (id ? storeyOf(id)?.postpositionId : DBMgr.guixuChapterIds[0]) ?? 0
}

/** Whether a power is clearly above a recommended one. */
export function outmatches(power: number, recommended: number, ratio: Setting = 'GUIXU_POWER_VERITY'): boolean {
  return power * WHOLE > recommended * int(DBMgr.setting(ratio))
}

/** The first bosses and made-up teams have to be fought by everybody. */
export function canSkip(power: number, { id, type, BattlePower }: Storey): boolean {
  if (type === StoreyType.PLAIN) return outmatches(power, BattlePower)
  return id > int(DBMgr.setting('GUIXU_BOSS_SKIP_START')) && outmatches(power, BattlePower, 'GUIXU_POWER_VERITY_BOSS')
}

export const idleAmountPerHour = (id: number): number => IDLE_TICKS_PER_HOUR * int(storeyOf(id)?.timeReward[0]?.[1])

export function dueBossRewards(maxStorey: number, claimed: readonly number[]): Row<'GuixuBossRewardDB'>[] {
  return Object.values(DBMgr.data.GuixuBossRewardDB).filter(
    row => row.GuixuChapterId <= maxStorey && !claimed.includes(row.id),
  )
}

/** What a pagoda pays today, by yesterday's best storey: twice as much once its summit is cleared. */
export function dailyReward(pagodaId: number, yesterday: number): Pair[] {
  const summit = storeyOf(IDS_PER_PAGODA * pagodaId + (DBMgr.data.GuixuPagodaDB[pagodaId]?.layer ?? 0))
  if (summit && summit.id <= yesterday) return summit.everydayReward.map(([item, count]) => [item, 2 * int(count)])
  const reached = storeyOf(yesterday)
  return reached?.pagodaId === pagodaId ? reached.everydayReward : []
}

/** "(4/10)": how near the highest floor is to the one that a boss reward asks for. */
export function progressText(highest: number, target: number): string {
  const needed = target % IDS_PER_PAGODA
  const done = Math.min(needed, Math.max(0, highest - (target - needed)))
  return `(${done}/${needed})`
}
