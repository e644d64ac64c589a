import { byId } from '../byId.ts'
import { layoutRows } from '../features/worldMap/linkGames.ts'

/** A board of the link game. */
export interface WorldGameLayoutRow {
  id: number
  /** 8 rows of 12 cells; 1 for a tile. */
  parameters: number[][]
  /** Seconds. */
  time: number
  /** Picture under "others/". */
  background: string
}

export const rows = byId<WorldGameLayoutRow>(layoutRows)
