import type { Pair, Rows } from '#model/db.ts'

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

export const rows: Rows<WorldGamesRow> = {}
