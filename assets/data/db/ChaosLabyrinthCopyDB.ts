import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A part of the labyrinth. */
export type ChaosLabyrinthCopyRow = OpenRow

export const rows: Rows<ChaosLabyrinthCopyRow> = {}
