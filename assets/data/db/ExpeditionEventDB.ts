import type { Rows } from '#model/db.ts'
import { eventRows } from '../features/towers/penglaiEvents.ts'

/** What waits on a node of the expedition. */
export interface ExpeditionEventRow {
  id: number
  name: string
  /** An effect; its looping animation has the same name. */
  icon: string
  describe: string
  /** `EventKind` of the expedition's rules. */
  type: number
  /**
   * Of a fight 3 if it can't be swept, and the drop of its reward. Of a chest its drop. Otherwise what it gives: health in
   * hundredths, or stamina.
   */
  parameter: number[]
  /** A text that follows the answer; 0 for none. */
  tipsText: number
  sceneImage: string
  powerVerity: number
}

export const rows: Rows<ExpeditionEventRow> = Object.fromEntries(eventRows.map(row => [row.id, row]))
