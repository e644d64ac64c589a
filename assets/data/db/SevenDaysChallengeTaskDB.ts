import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A day of challenges of the opening weeks. */
export type SevenDaysChallengeTaskRow = OpenRow

export const rows: Rows<SevenDaysChallengeTaskRow> = {}
