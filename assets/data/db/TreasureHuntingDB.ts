import { huntTiles } from '../features/treasureHunt/board.ts'
import { table } from '../table.ts'

/** A tile of the treasure hunt's board. */
export interface TreasureHuntingRow {
  id: number
  /** Its ring, 1 for the outermost. */
  circle: number
  /** 1: it opens others with it. */
  type: number
  /** Of the arrow that leads to the next ring: 1 up, 2 right, 3 down, 4 left; 0 without one. */
  direction: number
}

export const rows = table<TreasureHuntingRow>('TreasureHuntingDB', huntTiles)
