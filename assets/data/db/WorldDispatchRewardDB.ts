import { byId } from '../byId.ts'
import { dispatchRewardRows } from '../features/worldMap/missions.ts'

/** What a mission pays, by its kind and the quality of who was sent. */
export interface WorldDispatchRewardRow {
  id: number
  type: number
  quality: number
  num: number
  /** For missions of kind 4; the others pay with an item of who was sent. */
  itemId: number
}

export const rows = byId<WorldDispatchRewardRow>(dispatchRewardRows)
