import type { OpenRow, Rows } from '#model/db.ts'

/** A part of the labyrinth. */
export type ChaosLabyrinthCopyRow = OpenRow

export const rows: Rows<ChaosLabyrinthCopyRow> = {}
