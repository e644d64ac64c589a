import type { Links } from '#model/db.ts'
import { byId } from '../byId.ts'
import { taleRows } from '../features/worldMap/encounters.ts'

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

export const links: Links<WorldRepeatEventsRow> = { option: 'WorldRepeatEventsRewardDB' }

export const rows = byId<WorldRepeatEventsRow>(taleRows)
