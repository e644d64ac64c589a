import type { Links, Pair } from '#model/db.ts'
import type { Num } from '#types'
import { byId } from '../byId.ts'
import { wheelTasks } from '../features/events/store.ts'

/** A task on a wheel of the store rotation: so many draws since its turn began. */
export interface StoreGradesRow {
  id: number
  getActivityId: number
  /** From 1 on; the next one comes once this one's reward is claimed. */
  wheel: number
  parameter: number
  /** Texts with the target: on the event's page, and on the summon screen. */
  describe: Num
  describe2: Num
  reward: Pair[]
}

export const links: Links<StoreGradesRow> = { reward: 'pairs', describe: 'langDB', describe2: 'langDB' }

export const rows = byId(wheelTasks)
