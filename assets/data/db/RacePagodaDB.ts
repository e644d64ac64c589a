import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { racePagodas } from '../features/towers/races.ts'

/** A tower of one race; the first row is the way into the Guixu tower. */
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

export const rows = byId(racePagodas)
