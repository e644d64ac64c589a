import { type Stage, stageOf } from '#common/claims.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById, HeroResult } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

// The events that reward targets on a way: the storeys of the Guixu tower, and the player's combat power.

export type Target = Row<'ActivityGuixuLevelDB'>

export const TOWER_EVENT = 3
export const POWER_EVENT = 17
/** `type` of the targets in the list; all others are on the bar. */
const LIST = 1

declare module '#types' {
  interface Messages {
    13206: { ask: { aId: number }; answer: { maxStorey: number; awardIdList: number[] | null } }
    /** Claims a target. */
    13207: {
      ask: { aId: number; id: number }
      answer: { addHeroRetList?: HeroResult[]; itemNumMap: ById<number> }
    }
    14060: { ask: { aId: number }; answer: { maxThreeFight: number; awardIdList: number[] | null } }
    /** Claims a target. */
    14061: { ask: { aId: number; id: number }; answer: { shareResult?: GainResult } }
  }
}

export const listed = (targets: readonly Target[]): Target[] => targets.filter(({ type }) => type === LIST)
export const onBar = (targets: readonly Target[]): Target[] => targets.filter(({ type }) => type !== LIST)

export const towerTargets = (stage: number): readonly Target[] => DBMgr.activityGuixuLevelMap[stage] ?? []
export const powerTargets = (stage: number): readonly Target[] =>
  Object.values(DBMgr.data.CombatpoweractivityDB).filter(({ activityId }) => activityId === stage)

export function stageOfTarget({ id, condition }: Target, value: number, claimed: readonly number[]): Stage {
  return stageOf(value >= condition, claimed.includes(id))
}

/** The place of a storey in the whole tower, from 1 on; 0 for none. */
export const storeyPlace = (storey: number): number => DBMgr.guixuChapterIds.indexOf(storey) + 1

/** How many floors of a storey's pagoda are cleared, up to that storey. */
export function clearedFloors(storey: number, highest: number): number {
  const [target, reached] = [DBMgr.data.GuixuChapterDB[storey], DBMgr.data.GuixuChapterDB[highest]]
  if (!target || !reached || reached.pagodaId < target.pagodaId) return 0
  return reached.pagodaId > target.pagodaId ? target.layer : Math.min(reached.layer, target.layer)
}
