import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { StageRankings } from './events.ts'
import { WORLD_BOSS_TEMPLATE } from './rules.ts'

/** The stage of the world boss that is on now. */
export function currentStage(): number {
  return DBMgr.activityToStageValue(ActivityModel.getTemplateCurActivity(WORLD_BOSS_TEMPLATE) ?? 0) ?? 1
}

/** Asks for both rankings of a stage. */
export function askRankings(stage: number, show: (rankings: StageRankings) => void): void {
  const term = { term: stage }
  Http.mergeSend([13660, 13651], [term, term], ({ 3660: subRank, 3651: severRank }) => show({ subRank, severRank }))
}
