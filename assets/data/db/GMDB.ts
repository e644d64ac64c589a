import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A command of the game masters. */
export type GMRow = OpenRow

export const rows: Rows<GMRow> = {}
