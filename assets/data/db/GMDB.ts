import type { OpenRow, Rows } from '#model/db.ts'

/** A command of the game masters. */
export type GMRow = OpenRow

export const rows: Rows<GMRow> = {}
