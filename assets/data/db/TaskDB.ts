import type { Links, Pair } from '#model/db.ts'
import type { Num } from '#types'
import { otherTasks } from '../dailyTasks.ts'
import { mainLineTasks } from '../mainTasks.ts'
import { monumentTasks } from '../monumentTasks.ts'
import { type RowList, table } from '../table.ts'
import { titleTasks } from '../titles.ts'

/** Something to do, its goal and its reward. */
export interface TaskRow {
  id: number
  /** A `TaskKind`. */
  typeTask: number
  /** What belongs together within a kind; 0 for none. */
  largeGroup: number
  groupName: string
  /**
   * How progress is counted: 301 level, 302 checkpoint, 303 Guixu floor, 304 summons, 305 hero levels, 306 heroes of
   * an order, 307 heroes, 310 daily points, 311 log-ins, 312 idle claims, 313 main-line fights, 314 quick battles,
   * 321 guild gifts, 335 and 336 ranks, 341 daily dungeon.
   */
  type: number
  parameter: Num[]
  name: string
  rewardItemsId: Pair[]
  /** Row of `ItemsGetWayDB`; 0 for none. */
  getWayID: number
  /** When a daily task is offered: 1 level, 2 checkpoint, else always. */
  typeUnlocking: number
  parameterUnlocking: number
}

export const links: Links<TaskRow> = { rewardItemsId: 'pairs', getWayID: 'ItemsGetWayDB' }

const ofFeatures = import.meta.glob<RowList<TaskRow>>('../features/*/TaskDB.ts', { eager: true, import: 'rows' })

export const rows = table<TaskRow>(
  'TaskDB',
  mainLineTasks,
  monumentTasks,
  [...otherTasks, ...titleTasks],
  ...Object.values(ofFeatures),
)
