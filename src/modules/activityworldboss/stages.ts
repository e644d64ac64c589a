import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { StageRankings } from './events.ts'
import type { WorldBossInfo } from './messages.ts'
import { WORLD_BOSS_TEMPLATE } from './rules.ts'

const EMPTY_INFO: Required<Omit<WorldBossInfo, 'activityID'>> = {
  sortNum: 0,
  groupSortNum: 0,
  buffId: 0,
  harm: 0,
  rewardList: [],
  maxDamage: 0,
  maxDamageUser: null,
  topHarmRewardList: [],
}

/** The stage of the world boss that is on now. */
export function currentStage(): number {
  return DBMgr.activityToStageValue(ActivityModel.getTemplateCurActivity(WORLD_BOSS_TEMPLATE) ?? 0) ?? 1
}

/** Brings the record that the event's windows share up to date. What the reply leaves out, the player has none of. */
export function renewInfo(record: WorldBossInfo, reply: WorldBossInfo): WorldBossInfo {
  return Object.assign(record, EMPTY_INFO, reply)
}

/** Asks for both rankings of a stage. */
export function askRankings(stage: number, show: (rankings: StageRankings) => void): void {
  const term = { term: stage }
  Http.mergeSend([13660, 13651], [term, term], ({ 3660: subRank, 3651: severRank }) => show({ subRank, severRank }))
}
