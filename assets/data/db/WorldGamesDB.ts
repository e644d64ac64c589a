import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { gameRows } from '../features/worldMap/encounters.ts'

/** An event with the link game. */
export interface WorldGamesRow {
  id: number
  /** Pages before and after the game, and the picture under "imgs/". */
  description1: string[]
  description2: string[]
  illustration1: string
  /** One entry for each find. */
  reward: Pair[]
  /** Boards with their weights. */
  layout: Pair[]
}

export const links: Links<WorldGamesRow> = { reward: 'pairs' }

export const rows = byId<WorldGamesRow>(gameRows)
