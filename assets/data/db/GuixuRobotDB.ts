import type { OpenRow, Rows } from '#model/db.ts'

/** A made-up opponent in the Guixu tower. */
export type GuixuRobotRow = OpenRow

export const rows: Rows<GuixuRobotRow> = {}
