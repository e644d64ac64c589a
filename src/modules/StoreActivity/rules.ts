import { Goal } from '#enums/Goal.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'

// What the windows of the store rotation and the server agree on.

/** The three events: what counts as a draw, and the `typeTask` of their tasks and milestones. */
export const storeEvents: Readonly<ById<{ goal: number; tasks: number; milestones: number }>> = {
  24001: { goal: Goal.SUMMON, tasks: 23, milestones: 26 },
  24002: { goal: Goal.TREASURE_DRAW, tasks: 24, milestones: 27 },
  24003: { goal: Goal.ARTIFACT_SUMMON, tasks: 25, milestones: 28 },
}

export const POINTS_PER_DRAW = 10

/** A tier of the redemption opens once something of the one before it was redeemed. */
export function isTierOpen(
  tier: number,
  goods: readonly Row<'activityShopDB'>[],
  redeemed: ById<{ buyNum: number }>,
): boolean {
  return tier <= 1 || goods.some(({ id, grade }) => grade === tier - 1 && (redeemed[id]?.buyNum ?? 0) > 0)
}

/** How many wheels an event has. */
export function wheelCount(activity: number): number {
  return Object.keys(DBMgr.storeGradesActMap[activity] ?? {}).length
}
