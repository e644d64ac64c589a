import type { Links, Pair, Rows } from '#model/db.ts'

/** A tower of one race. */
export interface RacePagodaRow {
  id: number
  pagodaId: number
  name: string
  /** Weekdays on which it is open, 1 to 7. */
  condition: number[]
  conditionTxt: string
  layer: number
  sceneImage: string[]
  rewardPreview: Pair[]
}

export const links: Links<RacePagodaRow> = { rewardPreview: 'pairs' }

export const rows: Rows<RacePagodaRow> = {}
