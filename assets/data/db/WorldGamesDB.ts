import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A game of the world map. */
export type WorldGamesRow = OpenRow

export const rows: Rows<WorldGamesRow> = {}
