/*
 * Keys by id the answers that the `option` lists of `WorldRepeatEventsDB` point to, each with its
 * reward as pairs.
 */
import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { answerRows } from '../features/worldMap/encounters.ts'

/** An answer in such an event. */
export interface WorldRepeatEventsRewardRow {
  id: number
  copy: string
  reward: Pair[]
}

export const links: Links<WorldRepeatEventsRewardRow> = { reward: 'pairs' }

export const rows = byId<WorldRepeatEventsRewardRow>(answerRows)
