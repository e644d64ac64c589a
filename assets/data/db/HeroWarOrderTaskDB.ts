import type { Links } from '#model/db.ts'
import { byId } from '../byId.ts'
import { passTasks } from '../features/heroPass/tasks.ts'

/** Which tasks raise the level of the hero pass. */
export interface HeroWarOrderTaskRow {
  /** The task's row of `TaskDB`. */
  id: number
  /** Group of tasks. */
  activity: number
  /** 1: of the day, 2: of the week, 3: of the whole pass. */
  type: number
}

export const links: Links<HeroWarOrderTaskRow> = { id: 'TaskDB' }

export const rows = byId(passTasks)
