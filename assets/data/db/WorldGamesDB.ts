import type { OpenRow, Rows } from '#model/db.ts'

/** A game of the world map. */
export type WorldGamesRow = OpenRow

export const rows: Rows<WorldGamesRow> = {}
