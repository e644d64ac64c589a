import type { Pair, Rows } from '#model/db.ts'

/** An answer in such an event. */
export interface WorldRepeatEventsRewardRow {
  id: number
  copy: string
  reward: Pair[]
}

export const rows: Rows<WorldRepeatEventsRewardRow> = {}
