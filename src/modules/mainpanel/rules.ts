import { MINUTE } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { int, num, WHOLE } from '#utils/num.ts'

// What the windows of the main line and the server must agree on.

/** Seconds after which the idle income grows no more. */
export const idleLimit = (extra = 0): number => num(DBMgr.setting('HANG_UP_TIME_LIMIT')) + extra

/** The most clues that a player can hold. */
export const clueLimit = (): number => int(DBMgr.setting('TASK_DISPATCH_INTEGRAL_LIMIT'))

/** The minutes of idle income that a quick battle brings. */
export const quickBattleMinutes = (): number => num(DBMgr.setting('QUICK_RETURN_TIME')) / MINUTE

/** In gold, after so many paid ones today. */
export function quickBattlePrice(paidToday: number): number {
  const step = int(DBMgr.setting('FAST_BATTLE_CONSUMUE_PARAMETER'))
  return Math.min(step * (paidToday + 1), int(DBMgr.setting('FAST_BATTLE_CONSUMUE_LIMIT')))
}

/** Whether this combat power passes a checkpoint without a fight. */
export function canCrush(power: number, { BattlePower }: Row<'ThreadCheckpointsDB'>): boolean {
  return power > (BattlePower * num(DBMgr.setting('THREAD_POWER_VERITY'))) / WHOLE
}
