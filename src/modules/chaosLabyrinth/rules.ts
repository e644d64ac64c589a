import { type Stage, stageOf } from '#common/claims.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { int } from '#utils/num.ts'

// The rules of the labyrinth, for windows and server alike.

export type LabyrinthStage = Row<'ChaosLabyrinthCopyRewardDB'>

export interface CopyRecord {
  /** The highest difficulty that is cleared. */
  maxHarder: number
  totalStar: number
  /** The last star box that is claimed, counted from 0; -1 for none. */
  rewardNum: number
}

export const MAX_SWEEP_RUNS = 10

/** The stamina item, and how much of it one run takes. */
export function runCost(): [item: number, count: number] {
  const [item = 0, count = 0] = Tool.str2Array(DBMgr.setting('CHAOSLABYRINTH_PHYSICAL'))[0] ?? []
  return [int(item), int(count)]
}

/** Stamina comes back up to this count. */
export const staminaCeiling = (): number => int(DBMgr.setting('CHAOSLABYRINTH_PHYSICAL_RECOBVERYMAX'))

export const stagesOf = (copyId: number): LabyrinthStage[] => DBMgr.chaosLabyrinthCopyRewardMap[copyId] ?? []

export function isStageOpen({ frontId }: LabyrinthStage, maxHarder: number): boolean {
  return frontId === 0 || maxHarder >= (DBMgr.row('ChaosLabyrinthCopyRewardDB', frontId)?.harder ?? 0)
}

export function outmatches(power: number, { BattlePower }: LabyrinthStage): boolean {
  return power * 10_000 > BattlePower * DBMgr.chaoslabyrinthPowerVerity
}

/** Where each star box of a part stands. */
export function starBoxes({ starTarget }: Row<'ChaosLabyrinthCopyDB'>, record: CopyRecord | undefined): Stage[] {
  const { totalStar = 0, rewardNum = -1 } = record ?? {}
  return starTarget.map((stars, box) => stageOf(totalStar >= stars, rewardNum >= box))
}

/** The index of the difficulty at which a part opens. `wanted` is -1 for the next one that is to be cleared. */
export function openingIndex(maxHarder: number, stageCount: number, wanted: number | null): number {
  const index = maxHarder <= 0 || wanted === -1 ? maxHarder : (wanted ?? maxHarder - 1)
  return Math.min(index, stageCount - 1)
}
