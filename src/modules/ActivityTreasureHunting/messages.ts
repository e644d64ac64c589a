import type { Row } from '#model/db.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

/** Where a player stands on the board. */
export interface HuntBoard {
  /** The layer, from 1 on, and the ring that his piece is in. */
  layerId: number
  circleId: number
  /** The tiles that are open on this layer. */
  openIdList: number[]
  /** Calls in this run of the event. */
  totalRunNum: number
}

/** What a call has brought. All but `cellId` is as it stands after the call. */
export interface HuntCall extends Omit<HuntBoard, 'totalRunNum'> {
  /** The tile on which the piece has landed. */
  cellId: number
  /** What lay under each tile that was opened. */
  cellToRewardMap: ById<ById<number>>
  /** The reward of the layer, if this call has completed it. */
  layerToRewardMap?: ById<ById<number>>
  shareResult?: GainResult
}

/** A layer as the preview of the rewards shows it. */
export interface LayerEntry {
  curLayerId: number
  thStoreyBase: Row<'TreasureHuntingStoreyDB'>
}

export type HuntTasks = ById<TaskRecord>

declare module '#types' {
  interface Messages {
    13208: { ask: object; answer: HuntBoard }
    13209: { ask: object; answer: HuntCall }
    /** The tasks of the day, and the claim of one. */
    10813: { ask: object; answer: { taskMap: HuntTasks } }
    10814: { ask: { id: number }; answer: { shareResult?: GainResult } }
    /** The tasks beside the board, and the claim of one. */
    10815: { ask: object; answer: { taskMap: HuntTasks } }
    10816: { ask: { id: number }; answer: { updateTaskList: TaskRecord[]; shareResult?: GainResult } }
  }
  interface Events {
    /** A purchase or a claim may have changed how many shovels there are. */
    UPDATEHUANGCHAN: []
    /** The board is here, or a new one, for the windows that the board's page has opened. */
    HUNTBOARDLOADED: [board: HuntBoard]
    ACTICITYTREASUREHUNTINGSHOP: [board: HuntBoard]
    ACTICITYTREASUREHUNTINGLAYERREWARD: [board: HuntBoard]
    /** A grand prize was tapped. */
    ACTTREASUREHUNTINGLAYERREWARDJUMP: [layer: LayerEntry]
  }
}
