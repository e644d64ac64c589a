import { Stage } from '#common/claims.ts'
import type { FundRow } from '#db/ActivityFundDB.ts'
import type { Rows } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { FUND_PERIOD, type FundStageRecord, freeRewardStage, isStageOpen, paidRewardStage } from './rules.ts'
import './messages.ts'

/** What tells one fund from the other. */
interface FundOptions {
  /** Row of `activityDB`. */
  activityId: number
  /** The rows of a period, by their stages. */
  stages(period: number): Rows<FundRow[]>
  /** How far the player is, as the rows' `parameter` counts it. */
  progress(): number
  messages: { state: 13615 | 14086; claim: 13616 | 14087; order: 13617 | 14088 }
  events: {
    changed: 'UPDATEGRADEFUNDREWARD' | 'UPDATEGUIXUFUNDREWARD'
    chosen: 'GRADEFUNDACTYTABITEMTAP' | 'GUIXUFUNDACTYTABITEMTAP'
    offer: 'GRADEFUNDVIPBUY' | 'GUIXUFUNDVIPBUY'
  }
}

export type FundModel = ReturnType<typeof fundModel>

/** The model of one growth fund: what the server said last, and which stage shows. */
export function fundModel({ activityId, stages, progress, messages, events }: FundOptions) {
  return class Fund {
    static readonly activityId = activityId
    static readonly actyPeriod = FUND_PERIOD
    static readonly messages = messages
    static readonly events = events
    /** The stage that shows. */
    static stageTabIdx = 1
    static rspdData: ById<FundStageRecord> | undefined

    static rowsOf(stage: number): readonly FundRow[] {
      return stages(Fund.actyPeriod)[stage] ?? []
    }

    static get shownRows(): readonly FundRow[] {
      return Fund.rowsOf(Fund.stageTabIdx)
    }

    static isReached({ parameter }: FundRow): boolean {
      return progress() >= parameter
    }

    static isBought(stage: number): boolean {
      return Fund.rspdData?.[stage]?.activeState === 1
    }

    static freeStage(row: FundRow): Stage {
      return freeRewardStage(row, Fund.rspdData?.[row.stage], progress())
    }

    static paidStage(row: FundRow): Stage | undefined {
      return paidRewardStage(row, Fund.rspdData?.[row.stage], progress())
    }

    static isUnlocStage(stage: number): boolean {
      return isStageOpen(Fund.rowsOf(stage), progress())
    }

    /** Index of the first row with something to claim; -1 without one, or while the stage is not open. */
    static canGetIdex(stage: number): number {
      if (!Fund.isUnlocStage(stage)) return -1
      return Fund.rowsOf(stage).findIndex(row => Fund.stagesOf(row).includes(Stage.CLAIMABLE))
    }

    /** Index of the first row that is not done with, or else of the last one. */
    static getCanOperateIdx(stage: number): number {
      const rows = Fund.rowsOf(stage)
      const next = rows.findIndex(row => Fund.stagesOf(row).some(one => one !== Stage.CLAIMED))
      return next < 0 ? rows.length - 1 : next
    }

    /** Without other open stages there is nothing to choose from. */
    static isOnlyUnlock1(): boolean {
      return !Object.values(Fund.rspdData ?? {}).some(({ stageId }) => stageId !== 1 && Fund.isUnlocStage(stageId))
    }

    /** The first stage with something to claim, or else the last open one. */
    static getSelectIdx(): number {
      const all = Object.keys(stages(Fund.actyPeriod)).map(Number)
      return all.find(stage => Fund.canGetIdex(stage) > -1) ?? all.findLast(Fund.isUnlocStage) ?? 1
    }

    private static stagesOf(row: FundRow): Stage[] {
      const paid = Fund.paidStage(row)
      return paid === undefined ? [Fund.freeStage(row)] : [Fund.freeStage(row), paid]
    }
  }
}
