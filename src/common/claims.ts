import type { Node } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import type { ItemView } from './ItemView.ts'

/** Where a reward stands that has to be earned and then claimed; in the order in which most lists show them. */
export const Stage = { CLAIMABLE: 1, UNDER_WAY: 2, CLAIMED: 3 } as const
export type Stage = (typeof Stage)[keyof typeof Stage]

const USUAL_ORDER = [Stage.CLAIMABLE, Stage.UNDER_WAY, Stage.CLAIMED]

/** The same stages as `rewardEnum` names them. */
export const REWARD_STATES = {
  [Stage.UNDER_WAY]: GameEnum.rewardEnum.cannot,
  [Stage.CLAIMABLE]: GameEnum.rewardEnum.can,
  [Stage.CLAIMED]: GameEnum.rewardEnum.has,
} as const

export function stageOf(isReached: boolean, isClaimed: boolean | number | null | undefined): Stage {
  if (isClaimed) return Stage.CLAIMED
  return isReached ? Stage.CLAIMABLE : Stage.UNDER_WAY
}

/** A sorted copy; entries of one stage keep their order. */
export function sortByStage<T>(
  entries: readonly T[],
  stage: (entry: T) => Stage,
  order: readonly Stage[] = USUAL_ORDER,
): T[] {
  return entries.toSorted((a, b) => order.indexOf(stage(a)) - order.indexOf(stage(b)))
}

/** The paths of a row's three nodes of which one shows. */
export type StageNodes = readonly [underWay: string, claimable: string, claimed: string]

/** Shows one of a row's go button, claim button and stamp. */
export function showStage(row: Node, [underWay, claimable, claimed]: StageNodes, stage: Stage): void {
  row.need(underWay).active = stage === Stage.UNDER_WAY
  row.need(claimable).active = stage === Stage.CLAIMABLE
  row.need(claimed).active = stage === Stage.CLAIMED
}

/** An item cell glows while it can be claimed, and is ticked afterwards. */
export const marksOf = (stage: Stage | undefined): Partial<ItemView> => ({
  canGetEffect: stage === Stage.CLAIMABLE,
  geted: stage === Stage.CLAIMED,
})

export function markCell(cell: ItemView, stage: Stage): void {
  Object.assign(cell, marksOf(stage))
}
