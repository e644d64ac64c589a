import { type Stage, stageOf } from '#common/claims.ts'
import type { FundRow } from '#db/ActivityFundDB.ts'
import type { ById } from '#model/LoginSnapshot.ts'

// What the pages of the growth funds and the server agree on. `progress` is the player's level, or his highest storey.

/** Only the rows of this one are in use. */
export const FUND_PERIOD = 1

/** What a player has of one stage of a fund. */
export interface FundStageRecord {
  stageId: number
  /** 1 once it is bought. */
  activeState: number
  /** Rows whose free reward is claimed, and those whose paid one is. */
  commonInfoMap: ById<boolean>
  vipInfoMap: ById<boolean>
}

/** The first stage is open from the start, any other with its first row. */
export function isStageOpen([first]: readonly FundRow[], progress: number): boolean {
  return first !== undefined && (first.stage === 1 || progress >= first.parameter)
}

export function freeRewardStage(row: FundRow, record: FundStageRecord | undefined, progress: number): Stage {
  return stageOf(progress >= row.parameter, record?.commonInfoMap[row.id])
}

/** Nothing while the fund's stage is not bought. */
export function paidRewardStage(
  row: FundRow,
  record: FundStageRecord | undefined,
  progress: number,
): Stage | undefined {
  return record?.activeState ? stageOf(progress >= row.parameter, record.vipInfoMap[row.id]) : undefined
}
