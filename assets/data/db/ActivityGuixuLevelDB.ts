import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { towerTargets } from '../features/hallPages/targets.ts'

/** A target of the tower's event, or of the combat power's. */
export interface ActivityTargetRow {
  id: number
  /** The `stage` of the activities that use it. */
  activityId: number
  /** 1: in the list; any other: on the bar. */
  type: number
  /** A storey of the Guixu tower, or a combat power. */
  condition: number
  /** A cell of the bar shows only the first pair. */
  reward: Pair[]
  name: string
  getWayID: number
}

export const links: Links<ActivityTargetRow> = { condition: 'GuixuChapterDB', reward: 'pairs', getWayID: 'ItemsGetWayDB' }

export const rows = byId(towerTargets)
