import type { OpenRow, Rows } from '#model/db.ts'

/** A day of challenges of the opening weeks. */
export type SevenDaysChallengeTaskRow = OpenRow

export const rows: Rows<SevenDaysChallengeTaskRow> = {}
