import type { Links, Pair, Rows } from '#model/db.ts'

/** A goal of the chapter-clearance activity. */
export interface ActivityClearanceRow {
  id: number
  name: string
  /** Checkpoint that it needs. */
  parameter: number
  reward: Pair[]
}

export const links: Links<ActivityClearanceRow> = { reward: 'pairs' }

export const rows: Rows<ActivityClearanceRow> = {
  1: { id: 1, name: '通关1-5', parameter: 105, reward: [[4, '100'], [5, '1']] },
  2: { id: 2, name: '通关1-10', parameter: 110, reward: [[4, '200'], [5, '2']] },
  3: { id: 3, name: '通关2-5', parameter: 205, reward: [[4, '300'], [5, '3']] },
  4: { id: 4, name: '通关2-10', parameter: 210, reward: [[4, '400'], [5, '4']] },
}
