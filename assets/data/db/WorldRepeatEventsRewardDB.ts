import type { OpenRow, Rows } from '#model/db.ts'

/** Its rewards. */
export type WorldRepeatEventsRewardRow = OpenRow

export const rows: Rows<WorldRepeatEventsRewardRow> = {}
