import type { Rows } from '#model/db.ts'

/** An event in which the player chooses an answer. */
export interface WorldRepeatEventsRow {
  id: number
  description1: string[]
  /** Rows of `WorldRepeatEventsRewardDB`, and what comes of each. */
  option: number[]
  description2: string[]
  /** Pictures under "imgs/" for the beginning and the outcome. */
  illustration1: string
  illustration2: string
}

export const rows: Rows<WorldRepeatEventsRow> = {}
